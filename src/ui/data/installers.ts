/** The emulator packages that the window can install, with what their dialogs and progress events need. */

import type { Bridge } from "../../contract/bridge.ts";

type Members = keyof Bridge["nebrix"];
export type InstallerId =
  | "gbGbc"
  | "wiiU"
  | "gameCube"
  | "n64"
  | "snes"
  | "nes"
  | "atomiswave"
  | "naomi2"
  | "naomi"
  | "saturn"
  | "ps2";

export interface InstallerRow {
  readonly cancel: Extract<Members, `cancel${string}`>;
  readonly progress: Extract<Members, `on${string}`>;
  /** The title while nothing else is said. */
  readonly name: string;
  /** By phase, in lower case. */
  readonly titles?: ReadonlyMap<string, string>;
  /** Events go only into an open dialog, and the file that the package brings is known beforehand. */
  readonly installedPath?: string;
  /** What the main process answers to a cancel request ends the dialog. */
  readonly endsOnCancel?: true;
}

/** The first that fits a game, a system or a notice installs its emulator. */
export interface InstallerTarget {
  readonly installer: InstallerId | "mame";
  readonly fields: readonly string[];
  readonly equals?: readonly string[];
  readonly contains?: readonly string[];
  readonly never?: readonly string[];
  /** What the install button says. */
  readonly hint: string;
  /** GameCube and Wii share one dialog. */
  readonly dolphinSystem?: "GameCube" | "Wii";
}

const flycast = { downloading: "Descargando Flycast", extracting: "Extrayendo Flycast" };
const dolphin = {
  downloading: "Descargando Dolphin 2606",
  verifying: "Verificando Dolphin",
  extracting: "Extrayendo Dolphin",
  installing: "Instalando Dolphin",
  alreadyinstalled: "Dolphin para GameCube ya está instalado",
  error: "No se pudo instalar Dolphin para GameCube",
};

export const installerTable: Readonly<Record<InstallerId, InstallerRow>> = {
  gbGbc: {
    cancel: "cancelGbGbcGambatteInstallV1",
    progress: "onGbGbcGambatteInstallProgressV1",
    name: "",
    installedPath: "Engine\\RetroArch\\cores\\gambatte_libretro.dll",
    endsOnCancel: true,
  },
  wiiU: {
    cancel: "cancelWiiUCemuInstallV1",
    progress: "onWiiUCemuInstallProgressV1",
    name: "",
    installedPath: "Engine\\Cemu\\Cemu.exe",
    endsOnCancel: true,
  },
  gameCube: {
    cancel: "cancelGameCubeDolphinInstallV1",
    progress: "onGameCubeDolphinInstallProgressV1",
    name: "GameCube",
    titles: titlesOf("GameCube", dolphin),
  },
  n64: {
    cancel: "cancelN64MupenRetroArchInstallV1",
    progress: "onN64MupenRetroArchInstallProgressV1",
    name: "Nintendo 64",
    titles: titlesOf("Nintendo 64", {
      ...componentsOf("Nintendo 64"),
      alreadyinstalled: "Nintendo 64 con Mupen64Plus-Next ya está instalado",
    }),
  },
  snes: {
    cancel: "cancelSnesBsnesRetroArchInstallV1",
    progress: "onSnesBsnesRetroArchInstallProgressV1",
    name: "SNES",
    titles: titlesOf("SNES", {
      ...componentsOf("SNES"),
      alreadyinstalled: "SNES con bsnes-mercury Balanced ya está instalado",
    }),
  },
  nes: {
    cancel: "cancelNesRetroArchInstallV1",
    progress: "onNesRetroArchInstallProgressV1",
    name: "NES",
    titles: titlesOf("NES", {
      downloading: "Descargando RetroArch",
      extracting: "Extrayendo RetroArch",
      alreadyinstalled: "RetroArch para NES ya está instalado",
    }),
  },
  atomiswave: {
    cancel: "cancelAtomiswaveFlycastInstallV1",
    progress: "onAtomiswaveFlycastInstallProgressV1",
    name: "Sammy Atomiswave",
    titles: titlesOf("Sammy Atomiswave", {
      ...flycast,
      alreadyinstalled: "Flycast para Sammy Atomiswave ya está instalado",
    }),
  },
  naomi2: {
    cancel: "cancelNaomi2FlycastInstallV1",
    progress: "onNaomi2FlycastInstallProgressV1",
    name: "Sega Naomi 2",
    titles: titlesOf("Sega Naomi 2", {
      ...flycast,
      alreadyinstalled: "Flycast para Sega Naomi 2 ya está instalado",
    }),
  },
  naomi: {
    cancel: "cancelNaomiFlycastInstallV1",
    progress: "onNaomiFlycastInstallProgressV1",
    name: "Sega Naomi",
    titles: titlesOf("Sega Naomi", {
      ...flycast,
      alreadyinstalled: "Flycast para Sega Naomi ya está instalado",
    }),
  },
  saturn: {
    cancel: "cancelSaturnBeetleRetroArchInstallV1",
    progress: "onSaturnBeetleRetroArchInstallProgressV1",
    name: "Sega Saturn",
    titles: titlesOf("Sega Saturn", {
      ...componentsOf("Sega Saturn"),
      alreadyinstalled: "Sega Saturn con Beetle Saturn ya está instalado",
    }),
  },
  ps2: {
    cancel: "cancelPs2Pcsx2InstallV1",
    progress: "onPs2Pcsx2InstallProgressV1",
    name: "PCSX2 2.6.3",
  },
};

const SYSTEM = ["installSystemId", "systemId", "systemName", "folder"];
const TITLED = [...SYSTEM, "title"];
const ENGINE = [...TITLED, "engineName", "engineFolder"];
const CORE = [...ENGINE, "core", "corePath"];

export const installerTargets: readonly InstallerTarget[] = [
  {
    installer: "saturn",
    fields: CORE,
    equals: [
      "saturn",
      "segasaturn",
      "retroarchsaturn",
      "beetlesaturn",
      "mednafensaturn",
      "mednafensaturnlibretrodll",
    ],
    hint: "Instalar RetroArch 1.22.2 + Beetle Saturn para Sega Saturn.",
  },
  {
    installer: "ps2",
    fields: [...TITLED, "engineName"],
    equals: ["ps2", "playstation2", "sonyplaystation2", "pcsx2"],
    hint: "Instalar PCSX2 2.6.3 para PlayStation 2.",
  },
  {
    installer: "gbGbc",
    fields: SYSTEM,
    equals: ["gbc", "gameboycolor", "nintendogameboycolor"],
    hint: "Instalar RetroArch 1.22.2 + Gambatte para Game Boy Color.",
  },
  {
    installer: "gbGbc",
    fields: SYSTEM,
    equals: ["gb", "gameboy", "nintendogameboy"],
    hint: "Instalar RetroArch 1.22.2 + Gambatte para Game Boy.",
  },
  {
    installer: "wiiU",
    fields: [...TITLED, "engineName", "engine"],
    equals: ["wiiu", "nintendowiiu", "cemu"],
    hint: "Instalar Cemu 2.6 para Wii U.",
  },
  {
    installer: "gameCube",
    fields: TITLED,
    equals: ["wii", "nintendowii", "dolphinwii"],
    hint: "Instalar Dolphin 2606 para Wii.",
    dolphinSystem: "Wii",
  },
  {
    installer: "gameCube",
    fields: TITLED,
    equals: ["gc", "gcn", "gamecube", "nintendogamecube"],
    hint: "Instalar Dolphin 2606 para GameCube.",
    dolphinSystem: "GameCube",
  },
  {
    installer: "n64",
    fields: CORE,
    equals: ["n64", "retroarchn64", "mupen64plus"],
    contains: ["nintendo64", "mupen64plusnext"],
    hint: "Instalar soporte de Nintendo 64 con el core Mupen64Plus-Next de RetroArch.",
  },
  {
    installer: "snes",
    fields: CORE,
    equals: [
      "snes",
      "sneshack",
      "sneshacks",
      "supernintendohack",
      "supernintendohacks",
      "supernintendoentertainmentsystem",
      "retroarchsnes",
      "bsnesmercurybalanced",
      "bsnesmercurybalancedlibretrodll",
    ],
    hint: "Instalar soporte de Super Nintendo con el core bsnes-mercury Balanced de RetroArch.",
  },
  {
    installer: "nes",
    fields: CORE,
    equals: ["nes", "nintendoentertainmentsystem", "retroarchnes", "fceumm", "fceummlibretrodll"],
    hint: "Descargar e instalar RetroArch 1.22.2 + FCEUmm para NES desde la publicación oficial.",
  },
  {
    installer: "atomiswave",
    fields: ENGINE,
    contains: ["atomiswave"],
    hint: "Descargar e instalar Flycast 2.6 para Sammy Atomiswave desde la publicación oficial.",
  },
  {
    installer: "naomi2",
    fields: ENGINE,
    contains: ["naomi2"],
    hint: "Descargar e instalar Flycast 2.6 para Sega Naomi 2 desde la publicación oficial.",
  },
  {
    installer: "naomi",
    fields: ["installSystemId", "systemId", "systemName", "engineName", "engineFolder"],
    equals: ["naomi", "naomi1"],
    contains: ["seganaomi", "flycastnaomi"],
    never: ["naomi2", "atomiswave", "dreamcast"],
    hint: "Descargar e instalar Flycast 2.6 para Sega Naomi desde la publicación oficial.",
  },
  {
    installer: "mame",
    fields: ["installSystemId", "systemName"],
    equals: ["arcade", "arcademame"],
    hint: "Descargar e instalar MAME 0.289 desde la publicación oficial.",
  },
];

function titlesOf(name: string, own: Readonly<Record<string, string>>): ReadonlyMap<string, string> {
  return new Map(
    Object.entries({
      preparing: `Preparando ${name}`,
      verifying: "Verificando la descarga",
      installing: `Instalando ${name}`,
      success: `${name} está listo`,
      cancelled: "Instalación cancelada",
      error: `No se pudo instalar ${name}`,
      ...own,
    }),
  );
}

function componentsOf(name: string) {
  return {
    downloading: `Descargando componentes de ${name}`,
    extracting: `Extrayendo componentes de ${name}`,
  };
}

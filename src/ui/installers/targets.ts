/** Which package a game, a system or a notice lacks: `installerFor(record)` takes the first row that fits. */

import { textOf } from "../../common/read.ts";
import { cleanKey } from "../../common/text.ts";
import { BOTH_MISSING } from "../../contract/status.ts";
import type { InstallerId } from "./packages.ts";

export interface InstallerTarget {
  readonly installer: InstallerId | "mame";
  readonly fields: readonly string[];
  readonly equals?: readonly string[];
  readonly contains?: readonly string[];
  readonly never?: readonly string[];
  /** What the install button says; without it, what the button's own name says. */
  readonly hint?: string;
  /** GameCube and Wii share one dialog. */
  readonly dolphinSystem?: "GameCube" | "Wii";
}

const NO_INSTALLER = "La instalación automática se conectará sistema por sistema.";

export function installerFor(record: object): InstallerTarget | undefined {
  const fields = new Map<string, unknown>(Object.entries(record));
  return installerTargets.find(target => serves(target, fields));
}

/** What the install button of a notice says when it is pointed at. */
export function installerButtonHint(record: object): string {
  const target = installerFor(record);
  if (!target) return NO_INSTALLER;
  const whole = "status" in record && textOf(record.status) === BOTH_MISSING;
  return target.hint ?? (whole ? "Instalar sistema" : "Instalar emulador");
}

function serves(target: InstallerTarget, record: ReadonlyMap<string, unknown>): boolean {
  const { fields, equals = [], contains = [], never = [] } = target;
  const keys = fields.map(field => cleanKey(record.get(field))).filter(Boolean);
  const holds = (words: readonly string[]) => keys.some(key => words.some(word => key.includes(word)));
  return !holds(never) && (holds(contains) || keys.some(key => equals.includes(key)));
}

const SYSTEM = ["installSystemId", "systemId", "systemName", "folder"];
const TITLED = [...SYSTEM, "title"];
const ENGINE = [...TITLED, "engineName", "engineFolder"];
const CORE = [...ENGINE, "core", "corePath"];
const PLACE = [...SYSTEM, "searchSystemId", "system", "platform", "console"];
const EMULATOR = [...TITLED, "system", "platform", "engineName", "engine", "engineId"];
const ANYWHERE = [...PLACE, "engine", "engineName"];

const installerTargets: readonly InstallerTarget[] = [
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
    installer: "wonderswancolor",
    fields: PLACE,
    equals: ["wonderswancolor", "wsc"],
    hint: "Instalar WonderSwan Color con Ares v148.",
  },
  {
    installer: "wonderswan",
    fields: PLACE,
    equals: ["wonderswan", "ws"],
    hint: "Instalar WonderSwan con Ares v148.",
  },
  {
    installer: "ngpc",
    fields: PLACE,
    equals: ["ngpc", "neogeopocketcolor", "neogeopocket"],
    hint: "Instalar Neo Geo Pocket Color con Ares v148.",
  },
  {
    installer: "pcEngine",
    fields: ANYWHERE,
    contains: ["pcengine", "turbografx16", "mednafenpcefast"],
    never: ["supergrafx", "sgfx"],
    hint: "Instalar RetroArch 1.22.2 + Beetle PCE Fast para PC Engine / TurboGrafx-16.",
  },
  {
    installer: "superGrafx",
    fields: ANYWHERE,
    contains: ["supergrafx", "sgfx"],
    hint: "Instalar RetroArch 1.22.2 + Beetle SuperGrafx para PC Engine SuperGrafx.",
  },
  {
    installer: "atari2600",
    fields: ANYWHERE,
    contains: ["atari2600", "a2600", "stella"],
    never: ["atari7800", "a7800", "prosystem"],
    hint: "Instalar RetroArch 1.22.2 + Stella para Atari 2600.",
  },
  {
    installer: "atari7800",
    fields: ANYWHERE,
    contains: ["atari7800", "a7800", "prosystem"],
    hint: "Instalar RetroArch 1.22.2 + ProSystem para Atari 7800.",
  },
  {
    installer: "xbox360",
    fields: EMULATOR,
    equals: ["xbox360", "x360", "xeniamanager", "xenia"],
    hint: "Instalar Xenia Manager v4.3.1 para Xbox 360.",
  },
  {
    installer: "xbox",
    fields: EMULATOR,
    equals: ["xbox", "xboxclasico", "xemu"],
    hint: "Instalar xemu v0.8.136 para Xbox clásico.",
  },
  {
    installer: "psVita",
    fields: EMULATOR,
    equals: ["psvita", "playstationvita", "vita3k"],
    hint: "Instalar Vita3K Build 4067 para PS Vita.",
  },
  {
    installer: "ps3",
    fields: EMULATOR,
    equals: ["ps3", "playstation3", "rpcs3"],
    hint: "Instalar RPCS3 para PlayStation 3.",
  },
  {
    installer: "psp",
    fields: EMULATOR,
    equals: ["psp", "playstationportable", "sonypsp", "ppsspp"],
    hint: "Instalar PPSSPP 1.20.4 para PSP.",
  },
  {
    installer: "ps2",
    fields: [...TITLED, "engineName"],
    equals: ["ps2", "playstation2", "sonyplaystation2", "pcsx2"],
    hint: "Instalar PCSX2 2.6.3 para PlayStation 2.",
  },
  {
    installer: "ps1",
    fields: CORE,
    equals: [
      "ps1",
      "psx",
      "playstation",
      "playstation1",
      "sonyplaystation",
      "sonyplaystation1",
      "swanstation",
      "swanstationlibretrodll",
    ],
    hint: "Instalar PlayStation 1 con RetroArch 1.22.2 + SwanStation.",
  },
  {
    installer: "dreamcast",
    fields: PLACE,
    equals: ["dreamcast", "segadreamcast", "dc"],
    hint: "Descargar e instalar Flycast 2.6 para Dreamcast desde la publicación oficial.",
  },
  {
    installer: "segaCd",
    fields: PLACE,
    equals: ["segacd", "megacd", "segamegacd", "segacdmegacd", "scd"],
    hint: "Instalar Ares v148 para Sega CD / Mega CD.",
  },
  {
    installer: "genesis",
    fields: PLACE,
    equals: [
      "genesis",
      "megadrive",
      "segagenesis",
      "segamegadrive",
      "genesismegadrive",
      "segagenesismegadrive",
    ],
    hint: "Instalar RetroArch 1.22.2 + BlastEm para Genesis / Mega Drive.",
  },
  {
    installer: "gameGear",
    fields: [...PLACE, "tag", "title", "name"],
    equals: ["gamegear", "segagamegear", "gg"],
  },
  {
    installer: "masterSystem",
    fields: [...PLACE, "tag", "title", "name"],
    equals: ["mastersystem", "segamastersystem", "sms"],
  },
  {
    installer: "n3ds",
    fields: [...SYSTEM, "engineName", "engine"],
    equals: ["n3ds", "3ds", "nintendo3ds", "azahar"],
    hint: "Instalar Azahar 2125.1.3 para Nintendo 3DS.",
  },
  {
    installer: "nds",
    fields: SYSTEM,
    equals: ["nds", "nintendods"],
    hint: "Instalar melonDS 1.1 para Nintendo DS.",
  },
  {
    installer: "gba",
    fields: SYSTEM,
    equals: ["gba", "gameboyadvance", "nintendogameboyadvance"],
    hint: "Instalar RetroArch 1.22.2 + mGBA para Game Boy Advance.",
  },
  {
    installer: "gbc",
    fields: SYSTEM,
    equals: ["gbc", "gameboycolor", "nintendogameboycolor"],
    hint: "Instalar RetroArch 1.22.2 + Gambatte para Game Boy Color.",
  },
  {
    installer: "gb",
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
      "supernintendo",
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
    equals: ["arcade", "arcademame", "neogeo"],
    hint: "Descargar e instalar MAME 0.289 desde la publicación oficial.",
  },
];

import { dirname, join } from "node:path";
import { type Fields, firstText } from "../common/read.ts";
import { SYSTEM_FOLDERS } from "../common/system-folders.ts";
import { isRouteOf } from "../detection/identity.ts";
import { readRomPaths } from "../system/route-store.ts";
import { routeFolders } from "../system/routes.ts";
import { activeFolders, existingFolders, internalFolders } from "./active-folders.ts";
import { type DetectedSystem, launchDetected, type Run } from "./detected-game.ts";
import { type Emulator, retroArch } from "./emulators.ts";
import type { Outcome } from "./launcher.ts";
import { gameBoyAdvanceMessages, gameBoyColorMessages, gameBoyMessages, ndsMessages } from "./messages.ts";

/** Starts games of Nintendo's handhelds: those of the DS in melonDS, all others in RetroArch. */
export function launchHandheld(handheld: keyof typeof HANDHELDS, payload: Fields): Outcome {
  return launchDetected(HANDHELDS[handheld], payload);
}

const FILE_FIELDS = "foundFile launchPath romPath filePath absolutePath realPath detectedPath gamePath".split(
  " ",
);
const GAME_SIGNALS = ["systemId", "searchSystemId", "system", "systemName", "platform"];

/** What all handhelds have in common. */
const HANDHELD = {
  signals: [
    { fields: ["systemId", "requestedSystemId", "system", "systemName", "platform"] },
    { in: ["game"], fields: GAME_SIGNALS },
    { in: ["selectedGame"], fields: GAME_SIGNALS },
  ],
  ids: [
    { fields: ["gameId"] },
    { in: ["game"], fields: ["gameId", "id"] },
    { in: ["selectedGame"], fields: ["gameId", "id"] },
    { fields: ["id"] },
  ],
  knownIds: true,
  titleOf: (game, { id }) => firstText(game, ["title", "name"]) || id,
  files: FILE_FIELDS,
} satisfies Partial<DetectedSystem>;

const HANDHELDS = {
  nds: {
    ...HANDHELD,
    kind: "nds",
    files: [...FILE_FIELDS.slice(0, -1), "ndsPath", "gamePath"],
    folders: dsFolders,
    emulator: melonDs,
    answer: answer("melonds", "Nintendo DS"),
    messages: ndsMessages,
    log: {
      file: "last_launch_nds_super_early_melonds_v1.txt",
      header: "NEBRIX NINTENDO DS SUPER EARLY MELONDS V1",
      lines: run => [
        ...placeLines(run),
        `ROM: ${run.file}`,
        `melonDS: ${run.emulator.exe}`,
        `CWD: ${dirname(run.emulator.exe)}`,
      ],
    },
  },
  gba: {
    ...HANDHELD,
    kind: "gba",
    folders: root => gameBoyFolders("gba", root),
    emulator: retroArch("mgba_libretro.dll"),
    answer: answer("retroarch", "Game Boy Advance", { core: "mgba_libretro.dll" }),
    messages: gameBoyAdvanceMessages,
    log: {
      file: "last_launch_gba_super_early_mgba_v1.txt",
      header: "NEBRIX GAME BOY ADVANCE SUPER EARLY MGBA V1",
      lines: run => [
        ...placeLines(run),
        `ROM: ${run.file}`,
        ...coreLines(run),
        "Resultado: lanzamiento exclusivo GBA por estado real",
      ],
    },
  },
  gbc: {
    ...HANDHELD,
    kind: "gbc",
    needsStatus: true,
    folders: root => gameBoyFolders("gbc", root),
    emulator: retroArch("gambatte_libretro.dll"),
    answer: answer("retroarch", "Game Boy Color", { core: "gambatte_libretro.dll" }),
    messages: gameBoyColorMessages,
    log: {
      file: "last_launch_gbc_super_early_v2.txt",
      header: "NEBRIX GAME BOY COLOR SUPER EARLY GAMBATTE V2",
      lines: run => [
        ...placeLines(run),
        `ROM status: ${run.file}`,
        ...coreLines(run),
        "Resultado: lanzamiento exclusivo GBC por estado real",
      ],
    },
  },
  gb: {
    ...HANDHELD,
    kind: "gb",
    unshared: true,
    alsoAvailable: "available",
    needsStatus: true,
    folders: root => gameBoyFolders("gb", root),
    emulator: retroArch("gambatte_libretro.dll"),
    answer: answer("retroarch", "Game Boy", { core: "gambatte_libretro.dll" }),
    messages: gameBoyMessages,
    log: {
      file: "last_launch_gb_super_early_v3.txt",
      header: "NEBRIX GAME BOY SUPER EARLY STATUS REAL V3",
      lines: run => [
        ...placeLines(run),
        `ROM status: ${run.file}`,
        ...coreLines(run),
        "Resultado: capturado inmediatamente después del preflight global",
      ],
      started: pid => ["Proceso creado correctamente", `PID: ${pid}`],
      refused: { file: "last_launch_gb_super_early_v3_error.txt" },
    },
  },
} satisfies Record<string, DetectedSystem>;

function answer(engine: string, system: string, core: Fields = {}) {
  return (romPath: string): Fields => ({
    engine,
    ...core,
    romPath,
    fastLaunch: true,
    superEarlyLaunch: true,
    system,
  });
}

function placeLines({ system, folder }: Run): string[] {
  const source = firstText(system, ["folderSource"]) || "internal";
  return [`Fuente activa: ${source}`, `Ruta activa: ${folder}`];
}

function coreLines({ emulator }: Run): string[] {
  return [`Core: ${emulator.core}`, `Exe: ${emulator.exe}`];
}

function melonDs(root: string): Emulator {
  return { exe: join(root, "Engine", "melonDS", "melonDS.exe"), args: file => [file], root };
}

/** The one folder that the user chose, even when it is gone; the internal ones only without a choice. */
function dsFolders(root: string): string[] {
  const [chosen] = routeFolders(readRomPaths(root), {
    entry: (key, value) => isRouteOf("nds", key, value),
    fields: ["path", "externalPath", "folder", "romPath", "directory", "selectedPath", "activePath"],
  });
  return existingFolders(chosen ? [chosen] : internalFolders(SYSTEM_FOLDERS.nds, root), root);
}

/** All folders that the user chose and the internal ones, as far as they exist. */
function gameBoyFolders(kind: "gba" | "gbc" | "gb", root: string): string[] {
  return activeFolders(
    {
      entry: (key, value) => isRouteOf(kind, key, value),
      fields: ["path", "externalPath", "folder", "romPath", "directory", "dir"],
      skipDisabled: true,
      routes: true,
      internal: SYSTEM_FOLDERS[kind],
    },
    root,
  );
}

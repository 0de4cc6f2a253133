import { dirname, join } from "node:path";
import { type Fields, textOf } from "../common/read.ts";
import { SYSTEM_FOLDERS } from "../common/system-folders.ts";
import { cleanKey } from "../common/text.ts";
import { isRouteOf } from "../detection/identity.ts";
import { readRomPaths } from "../system/route-store.ts";
import { nestedRouteFolders } from "../system/routes.ts";
import { existingFolders, internalFolders } from "./active-folders.ts";
import { type DetectedSystem, launchDetected, type Run } from "./detected-game.ts";
import type { Emulator } from "./emulators.ts";
import type { Outcome } from "./launcher.ts";
import { wiiUMessages } from "./messages.ts";
import { throughout } from "./request.ts";

/** Starts games of the Wii U in Cemu. */
export function launchWiiU(payload: Fields): Outcome {
  return launchDetected(WII_U, payload);
}

const WII_U: DetectedSystem = {
  kind: "wiiu",
  signals: [
    ...throughout(
      ["game", "selectedGame"],
      "systemId requestedSystemId system systemName platform engine engineId engineName defaultEngine".split(
        " ",
      ),
    ),
    { in: ["engine"], fields: ["id", "name"] },
  ],
  files: "foundFile launchPath romPath filePath absolutePath realPath detectedPath gamePath rpxPath".split(
    " ",
  ),
  folders: root => {
    const chosen = nestedRouteFolders(readRomPaths(root), {
      entry: (key, value) => isRouteOf("wiiu", key, value),
      fields: "externalPath path folder romPath directory dir root value".split(" "),
    });
    return existingFolders([...internalFolders(SYSTEM_FOLDERS.wiiu, root), ...chosen], root);
  },
  emulator: (root, payload): Emulator => ({
    exe: join(root, "Engine", "Cemu", "Cemu.exe"),
    args: file => ["-g", file, ...(modeOf(payload) === "fullscreen" ? ["-f"] : [])],
  }),
  answer: { engine: "cemu", superEarlyLaunch: true },
  messages: wiiUMessages,
  log: {
    file: "wiiu_lanzador_super_temprano_v4b_log.txt",
    header: "NEBRIX WII U LANZADOR SUPER TEMPRANO V4",
    lines: run => [
      `ROM: ${run.file}`,
      `Cemu: ${run.emulator.exe}`,
      `Modo: ${modeOf(run.payload) || "window"}`,
      "Metodo real: spawn directo de Cemu.exe (sin cmd.exe ni start)",
      `Argumentos directos: ${JSON.stringify(run.emulator.args(run.file))}`,
      `Referencia CMD previamente comprobada: ${commandFor(run)}`,
      "Resultado: salida inmediata antes de los lanzadores generales",
    ],
    started: pid => [
      "Proceso Cemu creado correctamente",
      `PID: ${pid}`,
      `Fecha de creación: ${new Date().toISOString()}`,
    ],
    refused: {
      file: "wiiu_lanzador_super_temprano_v4b_error.txt",
      lines: ({ emulator, file }) => [
        "NEBRIX WII U V4B - ERROR AL CREAR CEMU",
        `Fecha: ${new Date().toISOString()}`,
        `Cemu: ${emulator.exe}`,
        `ROM: ${file}`,
        `Argumentos: ${JSON.stringify(emulator.args(file))}`,
        "Error:",
      ],
    },
  },
};

const modeOf = (payload: Fields): string => cleanKey(textOf(payload.displayMode));

/** What a user may type to try the same by hand. */
function commandFor({ emulator, file }: Run): string {
  const args = emulator.args(file).map(arg => (arg === file ? `"${file}"` : arg));
  return [`start "" /D "${dirname(emulator.exe)}"`, `"${emulator.exe}"`, ...args].join(" ");
}

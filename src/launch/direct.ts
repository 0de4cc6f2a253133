import { existsSync } from "node:fs";
import { isAbsolute, resolve } from "node:path";
import { errorText, type Fields, firstText, recordOf, recordsOf, textOf } from "../common/read.ts";
import { resolveGame } from "../detection/post-workers/saturn.ts";
import { parseFile } from "../system/json.ts";
import type { Program } from "../system/program.ts";
import { chosenFolders, internalFolders } from "../system/rom-folders.ts";
import { systemsOf } from "../systems/systems.ts";
import { findRetroArch } from "./dedicated.ts";
import { type LaunchResult, refuse, startGame } from "./launcher.ts";
import { directN64Messages, directSaturnMessages, fill } from "./messages.ts";
import { catalogueFile } from "./status-cache.ts";

/** Starts a given game in RetroArch, outside the launch chain and without a look at what detection has found. */
export function registerDirectLaunches({ root, handle }: Pick<Program, "root" | "handle">): void {
  handle(
    "launch-saturn-retroarch-v53d",
    direct(directSaturnMessages.failed, game => startSaturn(game, root)),
  );
  handle(
    "launch-n64-retroarch-v54c",
    direct(directN64Messages.failed, game => startN64(game, root)),
  );
}

function direct(failed: string, start: (game: Fields) => LaunchResult) {
  return (payload: unknown): LaunchResult => {
    try {
      return start(recordOf(payload));
    } catch (error) {
      return refuse(fill(failed, { reason: errorText(error) }));
    }
  };
}

function startSaturn(game: Fields, root: string): LaunchResult {
  const messages = directSaturnMessages;
  const { emulator, missing } = findRetroArch("saturn", root);
  if (missing) return refuse(fill(messages[missing], { exe: emulator.exe, core: emulator.core ?? "" }));
  const gameId = firstText(game, ["id", "gameId"]);
  const { ok, file } = resolveGame({ root, gameId });
  if (!ok) {
    const title = textOf(game.title) || gameId || "juego desconocido";
    const details = { code: "SATURN_ROM_MISSING", systemId: "saturn" };
    return refuse(fill(messages.romMissing, { title }), details);
  }
  return startGame(
    { exe: emulator.exe, args: emulator.args(file) },
    { message: messages.started, romPath: file },
    reason => fill(messages.failed, { reason }),
  );
}

function startN64(game: Fields, root: string): LaunchResult {
  const messages = directN64Messages;
  const folders = [...chosenFolders("n64", root), ...internalFolders("n64", root).slice(0, 1)];
  const { emulator, missing } = findRetroArch("n64", root);
  if (missing) return refuse(fill(messages[missing], { exe: emulator.exe, core: emulator.core ?? "" }));
  const id = firstText(game, ["id", "gameId"]);
  const given = firstText(game, FILE_FIELDS);
  const named = given && existsSync(given) ? given : fileInCatalogue(id, root) || given;
  const places = isAbsolute(named) ? [named] : folders.map(folder => resolve(folder, named));
  const file = named && places.find(existsSync);
  if (!file) {
    const title = textOf(game.title) || id || "N64";
    return refuse(fill(messages.romMissing, { title, folders: folders.join(" | ") }));
  }
  return startGame(
    { exe: emulator.exe, args: emulator.args(file) },
    { message: messages.started, romPath: file },
    reason => fill(messages.failed, { reason }),
  );
}

const FILE_FIELDS = ["romPath", "filePath", "path"];

/** What the catalogue names as the file of the game with exactly this id. */
function fileInCatalogue(id: string, root: string): string {
  if (id === "" || !existsSync(catalogueFile(root))) return "";
  const catalogue = recordOf(parseFile(catalogueFile(root)));
  const [system] = systemsOf("n64", recordsOf(catalogue.systems));
  const game = recordsOf(system?.games).find(known => known.id === id);
  return firstText(game ?? {}, FILE_FIELDS);
}

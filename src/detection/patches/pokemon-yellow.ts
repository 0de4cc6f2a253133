import { dirname } from "node:path";
import { extensionOf, fold, lastComponent, spaced, stemOf } from "../../common/text.ts";
import { AVAILABLE, verdict } from "../../contract/status.ts";
import { romFolders } from "../../system/rom-folders.ts";
import { systemsOf } from "../../systems/systems.ts";
import { listRoms, type RomFile } from "../rom-files.ts";
import { patchStatus } from "./patch-status.ts";

/**
 * Settles one game of the Game Boy Color in a status file: its cartridge is also one of the first Game Boy, and
 * collections name and file it as either.
 */
export function nebrixGbcYellowPatchCacheV1(statusPath: string): boolean {
  return patchStatus(statusPath, (report, assign) => {
    const games = systemsOf("gbc", report.systems)
      .flatMap(system => system.games)
      .filter(game => [game.id, game.gameId, game.title, game.name].some(isPokemonYellow));
    if (games.length === 0) return;
    const file = findPokemonYellow(dirname(dirname(statusPath)));
    for (const game of games) {
      const status = verdict(file !== undefined, game.engineDetected !== false);
      assign(game, { status, currentStatus: status, available: status === AVAILABLE });
      if (file) assign(game, { foundFile: file, romPath: file, romFile: file, filePath: file });
      else if (game.foundFile) assign(game, { foundFile: null });
    }
  });
}

export function isPokemonYellow(name: unknown): boolean {
  const words = spaced(name);
  return words === "pokemonyellowgbc" || (/yellow/.test(words) && /pokemon|pikachu/.test(words));
}

/** The file in the system's folder that says most clearly that it is the game. */
export function findPokemonYellow(root: string): string | undefined {
  const [best] = listRoms("gbc", romFolders("gbc", root).folders, root, 5)
    .filter(({ path, place }) => TYPES.includes(extensionOf(path)) && namesBoth(place))
    .map(file => ({ path: file.path, score: scoreOf(file) }))
    .sort((left, right) => left.score - right.score);
  return best?.path;
}

/** The preferred first. */
const TYPES = [".gb", ".gbc", ".zip", ".7z"];

function scoreOf({ path, name, place }: RomFile): number {
  const way = fold(place);
  const parent = lastComponent(dirname(place));
  return (
    TYPES.indexOf(extensionOf(path)) -
    (way.includes("pikachu") ? 50 : 0) -
    (namesBoth(stemOf(name)) ? 40 : 0) -
    (namesBoth(parent) ? 30 : 0) -
    (way.includes("special pikachu") ? 20 : 0)
  );
}

function namesBoth(text: string): boolean {
  const folded = fold(text);
  return folded.includes("pokemon") && folded.includes("yellow");
}

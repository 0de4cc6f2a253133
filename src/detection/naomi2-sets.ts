import { dirname, join, resolve } from "node:path";
import { type Fields, firstText, recordsOf, textsIn } from "../common/read.ts";
import { remembering } from "../common/remember.ts";
import { cleanKey, lastComponent, stemOf } from "../common/text.ts";
import { isFile, isInsideOne } from "../system/folders.ts";
import { romFolders } from "../system/rom-folders.ts";
import { isGameFile, SYSTEMS } from "../systems/systems.ts";
import { closestFiles, closestGame, type Weights } from "./closest-file.ts";
import { othersFolders } from "./names/shared-folders.ts";
import { catalogueSystem } from "./system-games.ts";

interface WantedSet {
  id: string;
  title: string;
  /** What is already known of its file: names or paths. */
  files: readonly string[];
}

/**
 * Finds a Naomi 2 game's set in the system's folders: one that is named for it, else the one closest to its names.
 * Detection, the list and the launcher all ask here.
 */
export function naomi2Sets(root: string): (wanted: WantedSet) => string | undefined {
  const { folders } = romFolders("naomi2", root);
  const system = catalogueSystem("naomi2", root);
  const ownerOf = setOwners(recordsOf(system.games));
  const closestIn = remembering(folder => closestFiles(folder, WEIGHTS));

  return ({ id, title, files }) => {
    const listed = closestGame(system, id, title);
    const isOthers = (path: string) => ![undefined, listed].includes(ownerOf(setName(path)));

    const named = [...files, ...textsIn(listed, ["romFile", "romPath", "filePath", "path", "requiredFiles"])];
    const set = named
      .flatMap(name => folders.flatMap(folder => [resolve(folder, name), join(folder, lastComponent(name))]))
      .filter(path => isGameFile("naomi2", path) && isInsideOne(path, folders))
      .find(path => !isOthers(path) && isFile(path));
    if (set) return set;
    const names = [id, title, ...textsIn(listed, ["id", "gameId", "title", "name"]), ...setNames(listed)];
    for (const folder of folders) {
      const isElsewhere = othersFolders("naomi2", folder);
      const closest = closestIn(folder)(names, path => isElsewhere(dirname(path)) || isOthers(path));
      if (closest) return closest;
    }
    return undefined;
  };
}

/**
 * Tells whose set a name is. Sets of one series are called much alike, and there are more variants than the
 * catalogue names: "vf4evoa" belongs to the game of "vf4evo", not to that of "vf4".
 */
function setOwners(games: readonly Fields[]): (name: string) => Fields | undefined {
  const sets = games
    .flatMap(game =>
      [...setNames(game), firstText(game, ["title"])].map(name => ({ game, name: cleanKey(name) })),
    )
    .filter(({ name }) => name !== "")
    .sort((left, right) => right.name.length - left.name.length);
  return name => sets.find(set => cleanKey(name).startsWith(set.name))?.game;
}

const WEIGHTS: Weights = {
  types: new Map(SYSTEMS.naomi2.files.map(type => [type, 50])),
  depth: 4,
  keyOf: cleanKey,
  file: -100,
  folder: -90,
  partOfFile: -70,
  partOfFolder: -60,
  path: -40,
};

function setNames(game: Fields): string[] {
  return textsIn(game, ["romFile", "requiredFiles"]).map(setName);
}

function setName(path: string): string {
  return stemOf(path).toLowerCase();
}

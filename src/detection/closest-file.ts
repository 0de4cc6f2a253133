import { basename, dirname, relative } from "node:path";
import { type Fields, firstText, recordsOf } from "../common/read.ts";
import { cleanKey, extensionOf, stemOf } from "../common/text.ts";
import { walk } from "../system/folders.ts";

/** How the files of one system are weighed against the names of a game. The lowest sum wins. */
export interface Weights {
  /** What a file begins with, by its type; others are no games. */
  types: ReadonlyMap<string, number>;
  /** How many levels of folders below the system's own count. */
  depth: number;
  keyOf: (name: string) => string;
  /** The first of these that holds counts, once for each of the game's names. */
  file: number;
  folder: number;
  partOfFile: number;
  partOfFolder: number;
  path: number;
}

/**
 * The file below a folder that comes closest to a game's names. Those that only resemble them may be refused as
 * another game's.
 */
export function closestFile(
  folder: string,
  names: readonly string[],
  weights: Weights,
  isOthers: (path: string) => boolean,
): string | undefined {
  const { types, depth, keyOf } = weights;
  const keys = names.map(keyOf).filter(Boolean);
  const accept = ({ kind, name }: { kind: string; name: string }) =>
    kind === "file" && types.has(extensionOf(name));
  let best: { path: string; score: number } | undefined;
  for (const path of walk(folder, { depth, accept })) {
    // What stands above the system's folder says nothing about a game.
    const way = relative(folder, path);
    const file = keyOf(stemOf(path));
    const parent = keyOf(basename(dirname(way)));
    const whole = keyOf(way);
    const weigh = (key: string): number => {
      if (file === key) return weights.file;
      if (parent === key) return weights.folder;
      if (overlap(file, key)) return weights.partOfFile;
      if (overlap(parent, key)) return weights.partOfFolder;
      return whole.includes(key) ? weights.path : 0;
    };
    const sum = keys.reduce((total, key) => total + weigh(key), 0);
    const score = sum + (types.get(extensionOf(path)) ?? 0);
    if (sum === 0 || (best && score >= best.score)) continue;
    if (keys.includes(file) || keys.includes(parent) || !isOthers(path)) best = { path, score };
  }
  return best?.path;
}

/** The game of a catalogue system with this id, else with this title, else with one that holds it or lies in it. */
export function closestGame(system: Fields, id: string, title: string): Fields {
  const games = recordsOf(system.games);
  const wanted = cleanKey(title);
  const titleOf = (game: Fields) => cleanKey(firstText(game, ["title", "name"]));
  return (
    games.find(game => id !== "" && cleanKey(firstText(game, ["id", "gameId"])) === cleanKey(id)) ??
    games.find(game => wanted !== "" && titleOf(game) === wanted) ??
    games.find(game => overlap(titleOf(game), wanted)) ??
    {}
  );
}

/** Whether one of the texts holds the other. Names in other scripts have an empty key, which tells nothing. */
function overlap(left: string, right: string): boolean {
  return left !== "" && right !== "" && (left.includes(right) || right.includes(left));
}

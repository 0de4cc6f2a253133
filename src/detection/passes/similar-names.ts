import { compactKey, lastComponent, stemOf, withoutGroups } from "../../common/text.ts";
import type { RomFile } from "./rom-files.ts";
import { wordList } from "./words.ts";

/** A file with the forms in which names are compared, taken apart once for all games. */
export interface NamedFile extends RomFile {
  name: string;
  /** The name without tags, and with them. */
  plain: string;
  full: string;
  /** The words and the letters of the path below the system's folder. */
  words: Set<string>;
  letters: string;
}

export function nameFile(file: RomFile, ignored: ReadonlySet<string>): NamedFile {
  const stem = stemOf(file.path);
  return {
    ...file,
    name: lastComponent(file.path).toLowerCase(),
    plain: compactKey(withoutGroups(stem)),
    full: compactKey(stem),
    words: new Set(longWords(file.place, ignored)),
    letters: compactKey(file.place),
  };
}

/** The words of two and more signs, with repeats. */
export function longWords(name: string, ignored: ReadonlySet<string>): string[] {
  return wordList(name, { ignored }).filter(word => word.length > 1);
}

export interface Thresholds {
  /** What a file needs to be considered, and to be taken. */
  floor: number;
  best: number;
  /** How far it must be ahead of the next file, unless it is as good as sure. */
  lead: number;
  sure: number;
}

/** The file that resembles a game clearly enough, or none. */
export function clearBest(
  scored: readonly { file: RomFile; score: number }[],
  { floor, best, lead, sure }: Thresholds,
): string | undefined {
  const [first, second] = scored
    .filter(({ score }) => score >= floor)
    .sort((left, right) => right.score - left.score);
  if (!first || first.score < best) return undefined;
  if (second && first.score < sure && first.score - second.score < lead) return undefined;
  return first.file.path;
}

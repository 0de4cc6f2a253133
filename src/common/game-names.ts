import { compactKey, fold, stemOf, withoutGroups } from "./text.ts";

/** Disc, revision and version marks: they number a dump, not a game. */
const MARKS =
  /\b(?:dis[ck]|cd|dvd)\s*[a-d0-9]{1,2}\b|\b(?:rev|revision|ver|version)\b\.?\s*(?:[a-z]\b|\d+(?:\.\d+)*)|\bv\d+(?:\.\d+)+\b/g;
const ROMANS = new Map(
  [..."ii iii iv v vi vii viii ix".split(" ")].map((numeral, index) => [numeral, index + 2]),
);

/** A name without extension, bracketed tags, disc, revision and version marks, in lower case. */
export function plainName(fileOrTitle: string): string {
  return withoutGroups(fold(fileOrTitle)).replace(MARKS, " ");
}

/**
 * The numbers from 2 to 9, in digits or roman numerals, by which a series tells its games apart.
 */
export function sequelNumbers(name: string): Set<number> {
  const numbers = new Set<number>();
  for (const word of plainName(name).split(/[^a-z0-9]+/)) {
    const number = /^v?[2-9]$/.test(word) ? Number(word.at(-1)) : ROMANS.get(word);
    if (number !== undefined) numbers.add(number);
  }
  return numbers;
}

/**
 * Whether a file belongs to another game of the same series: its sequel number is none of the title's,
 * or the title has one that the file lacks. "Mega Man" refuses "Mega Man 2 (USA).nes".
 */
export function isOtherSequel(titles: readonly string[], file: string): boolean {
  const found = sequelNumbers(stemOf(file));
  return !titles.some(title => sameNumbers(sequelNumbers(title), found));
}

/**
 * Whether a file carries one of a game's own names in full, tags, disc and revision marks left out.
 * "Super Mario Bros. (World).nes" does not name "Mario Bros.".
 */
export function bearsName(file: string, names: readonly string[]): boolean {
  const key = compactKey(plainName(stemOf(file)));
  return key !== "" && names.some(name => compactKey(plainName(withoutExtension(name))) === key);
}

/** Titles may hold a dot ("Mario Bros."), so only what looks like a file's extension is cut off. */
export function withoutExtension(name: string): string {
  return name.replace(/\.[a-z0-9]{2,5}$/i, "");
}

function sameNumbers(left: Set<number>, right: Set<number>): boolean {
  return left.size === right.size && [...left].every(number => right.has(number));
}

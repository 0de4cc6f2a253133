import { compactKey, fold, lastComponent, signsAsWords, stemOf, withoutGroups, wordsIn } from "./text.ts";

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
  for (const word of wordsIn(plainName(name))) {
    const number = NUMBERS.get(word);
    if (number !== undefined) numbers.add(number);
  }
  return numbers;
}

const NUMBERS = new Map([
  ...ROMANS,
  ...[...ROMANS.values()].flatMap(number => [`${number}`, `v${number}`].map(word => [word, number] as const)),
]);

/**
 * Whether a file belongs to another game of the same series: its sequel number is none of the title's,
 * or the title has one that the file lacks. "Mega Man" refuses "Mega Man 2 (USA).nes".
 */
export function isOtherSequel(titles: readonly string[], file: string): boolean {
  const found = sequelNumbers(withoutExtension(lastComponent(file)));
  return !numbersOf(titles).some(numbers => isSame(numbers, found));
}

/**
 * Whether a file that holds a game's words is another game all the same: by its sequel number, or by its
 * title as a whole.
 */
export function isOtherGame(names: readonly string[], file: string): boolean {
  return isOtherSequel(names, file) || hasOtherTitle(names, file);
}

/**
 * Whether a file is named as collections do, with its whole title in front of the region, and that is none of
 * the game's names. "Pokemon Ultra Sun (USA).3ds" is not "Pokemon Sun", but "Pokemon Sun full.3ds" may be.
 */
export function hasOtherTitle(names: readonly string[], file: string): boolean {
  const title = fullTitle(lastComponent(file));
  if (title === undefined) return false;
  const own = titlesOf(names);
  return !titlesIn(title)
    .map(titleWords)
    .some(words => own.some(known => isSame(known, words)));
}

const numbersOf = remembered(names => names.map(sequelNumbers));
const titlesOf = remembered(names =>
  names.flatMap(name => titlesIn(fullTitle(name) ?? name)).map(titleWords),
);

/** A game is asked about many files, with the same list of names. */
function remembered<Taken>(take: (names: readonly string[]) => Taken): (names: readonly string[]) => Taken {
  const known = new WeakMap<readonly string[], Taken>();
  return names => {
    const taken = known.get(names) ?? take(names);
    known.set(names, taken);
    return taken;
  };
}

/** Games with two titles have both in their files' names: "Combat ~ Tank-Plus". */
function titlesIn(text: string): string[] {
  return text.includes("~") ? [text, ...text.split("~")] : [text];
}

const TAGS =
  `USA Europe Japan World Asia Korea Brazil Taiwan China Australia Canada France Germany Italy Spain
  Netherlands Sweden Scandinavia Russia UK Demo`.split(/\s+/);
/** What stands in front of "(USA, Europe)", "(Japan)" or the short "(JU)". */
const FULL_TITLE = new RegExp(`^(.+?)\\((?:[^)]*\\b(?:${TAGS.join("|")})\\b[^)]*|[JUE]{1,3}|W)\\)`, "i");

function fullTitle(name: string): string | undefined {
  return FULL_TITLE.exec(name)?.[1];
}

/** The words of a title in any order, since collections move its article behind. */
function titleWords(title: string): Set<string> {
  const words = wordsIn(signsAsWords(plainName(title).replace(/['’]/g, "")));
  return new Set(words.filter(word => !SMALL.has(word)).map(word => String(ROMANS.get(word) ?? word)));
}

const SMALL = new Set(["the", "a", "an", "and"]);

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

function isSame<Item>(left: ReadonlySet<Item>, right: ReadonlySet<Item>): boolean {
  return left.size === right.size && [...left].every(item => right.has(item));
}

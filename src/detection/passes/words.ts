import { fold, signsAsWords, toWords } from "../../common/text.ts";

/** How a pass takes names apart into the words by which it compares them. */
export interface WordRules {
  /** What describes a dump and not its game, taken out first. */
  marks?: RegExp;
  /** Words that count as another one, such as numerals as digits. */
  same?: ReadonlyMap<string, string>;
  /** Words that tell no game from another. */
  ignored: ReadonlySet<string>;
}

/** The words of a name in their order, each once. */
export function wordsOf(name: string, rules: WordRules): string[] {
  return [...new Set(wordList(name, rules))];
}

/** The same with repeats. */
export function wordList(name: string, { marks, same, ignored }: WordRules): string[] {
  const folded = fold(name);
  const text = marks ? folded.replace(marks, " ") : folded;
  return toWords(signsAsWords(text).replace(/['’]/g, ""))
    .split(" ")
    .map(word => same?.get(word) ?? word)
    .filter(word => word !== "" && !ignored.has(word));
}

export function wordSet(words: string): Set<string> {
  return new Set(words.trim().split(/\s+/));
}

/** Each word with its number: the first word counts as `first`. */
export function numbered(words: string, first: number): [string, string][] {
  return words.split(" ").map((word, index) => [word, String(first + index)]);
}

/** Files by the keys that each of them has, in their order. */
export function indexBy<File>(
  files: readonly File[],
  keysOf: (file: File) => Iterable<string>,
): Map<string, File[]> {
  const index = new Map<string, File[]>();
  for (const file of files) {
    for (const key of keysOf(file)) {
      const known = index.get(key);
      if (known) known.push(file);
      else index.set(key, [file]);
    }
  }
  return index;
}

/** The files of an index by words that hold all of these, found without looking at the others. */
export function filesWithAll<File extends { words: ReadonlySet<string> }>(
  index: ReadonlyMap<string, readonly File[]>,
  words: readonly string[],
): readonly File[] {
  const lists = words.map(word => index.get(word) ?? []);
  const rarest = lists.reduce((least, list) => (list.length < least.length ? list : least), lists[0] ?? []);
  return words.length < 2 ? rarest : rarest.filter(file => words.every(word => file.words.has(word)));
}

/** How many of these words each item has. */
export function sharing<Item>(
  words: Iterable<string>,
  byWord: ReadonlyMap<string, readonly Item[]>,
): Map<Item, number> {
  const common = new Map<Item, number>();
  for (const word of words) {
    for (const item of byWord.get(word) ?? []) common.set(item, (common.get(item) ?? 0) + 1);
  }
  return common;
}

/**
 * Finds the files whose text holds a part, in their order. All texts lie end to end, so that one look goes
 * through all of them.
 */
export function textIndex<File>(
  files: readonly File[],
  textOf: (file: File) => string,
): (part: string) => File[] {
  const texts = files.map(textOf);
  // No text holds this character.
  const all = texts.join("\0");
  return part => {
    const found: File[] = [];
    let start = 0;
    let index = 0;
    for (let at = all.indexOf(part); at >= 0 && part !== ""; at = all.indexOf(part, start)) {
      for (; at > start + texts[index].length; index++) start += texts[index].length + 1;
      found.push(files[index]);
      start += texts[index].length + 1;
      index++;
      if (index === texts.length) break;
    }
    return found;
  };
}

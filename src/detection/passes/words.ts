import { fold, signsAsWords, toWords } from "../../common/text.ts";

/** How a pass takes names apart into the words by which it compares them. */
export interface WordRules {
  /** What describes a dump and not its game, taken out first. */
  marks: RegExp;
  /** Words that count as another one, such as numerals as digits. */
  same: ReadonlyMap<string, string>;
  /** Words that tell no game from another. */
  ignored: ReadonlySet<string>;
}

/** The words of a name in their order, each once. */
export function wordsOf(name: string, { marks, same, ignored }: WordRules): string[] {
  const text = signsAsWords(fold(name).replace(marks, " ")).replace(/['’]/g, "");
  const words = toWords(text)
    .split(" ")
    .map(word => same.get(word) ?? word);
  return [...new Set(words)].filter(word => word !== "" && !ignored.has(word));
}

export function wordSet(words: string): Set<string> {
  return new Set(words.trim().split(/\s+/));
}

/** Each word with its number: the first word counts as `first`. */
export function numbered(words: string, first: number): [string, string][] {
  return words.split(" ").map((word, index) => [word, String(first + index)]);
}

/** Finds the files that hold certain words without looking at all of them. */
export class WordIndex<File extends { words: ReadonlySet<string> }> {
  readonly #files = new Map<string, File[]>();

  constructor(files: readonly File[]) {
    for (const file of files) {
      for (const word of file.words) {
        const known = this.#files.get(word);
        if (known) known.push(file);
        else this.#files.set(word, [file]);
      }
    }
  }

  /** The files that hold all of the words, in their order. */
  withAll(words: readonly string[]): File[] {
    const [rarest = [], ...others] = words
      .map(word => ({ word, files: this.#files.get(word) ?? [] }))
      .sort((left, right) => left.files.length - right.files.length)
      .map(({ files }) => files);
    return others.length === 0 ? rarest : rarest.filter(file => words.every(word => file.words.has(word)));
  }
}

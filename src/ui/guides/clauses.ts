/** Tells systems apart by what the fields of a record say: `holds(target, record)`. */

import { isRecord } from "../../common/read.ts";

/** Each list holds as soon as one of its entries is found. */
export interface Clauses {
  /** Whole words of the text. */
  readonly words?: readonly string[];
  /** Parts of the text with single blanks between its words. */
  readonly phrases?: readonly string[];
  /** Parts of the text without blanks and signs. */
  readonly compact?: readonly string[];
  /** The whole text without blanks and signs. */
  readonly whole?: string;
  /** What a folder's name begins with. */
  readonly folders?: readonly string[];
  /** Parts of the text as it stands, such as extensions. */
  readonly texts?: readonly string[];
}

/** Accented letters part words, are letters like others, or count as their plain form. */
export type Letters = "plain" | "accented" | "folded";

export interface Target {
  readonly fields: readonly string[];
  readonly letters: Letters;
  readonly accepts: Clauses;
  readonly refuses?: readonly Clauses[];
}

export function holds({ fields, letters, accepts, refuses = [] }: Target, record: unknown): boolean {
  const forms = textForms(joined(record, fields), letters);
  return isMet(accepts, forms) && !refuses.some(group => isMet(group, forms));
}

/** The non-empty fields in lower case, with blanks between them. */
export function joined(record: unknown, fields: readonly string[]): string {
  if (!isRecord(record)) return "";
  const known = new Map(Object.entries(record));
  return fields
    .map(field => known.get(field))
    .filter(Boolean)
    .join(" ")
    .toLowerCase();
}

interface Forms {
  readonly text: string;
  readonly spaced: string;
  readonly words: ReadonlySet<string>;
  readonly compact: string;
}

const OTHER = { plain: /[^a-z0-9]+/g, accented: /[^a-z0-9áéíóúñü]+/g, folded: /[^a-z0-9]+/g };

function textForms(text: string, letters: Letters): Forms {
  const read = letters === "folded" ? text.normalize("NFD").replace(/[\u0300-\u036f]/g, "") : text;
  const spaced = read.replace(OTHER[letters], " ");
  return { text, spaced, words: new Set(spaced.split(" ")), compact: spaced.replaceAll(" ", "") };
}

function isMet(clauses: Clauses, { text, spaced, words, compact }: Forms): boolean {
  const { folders = [], texts = [] } = clauses;
  return (
    (clauses.words ?? []).some(word => words.has(word)) ||
    (clauses.phrases ?? []).some(phrase => spaced.includes(phrase)) ||
    (clauses.compact ?? []).some(part => compact.includes(part)) ||
    clauses.whole === compact ||
    folders.some(name => text.includes(`\\${name}`) || text.includes(`/${name}`)) ||
    texts.some(part => text.includes(part))
  );
}

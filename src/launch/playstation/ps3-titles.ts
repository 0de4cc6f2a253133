import { fold, signsAsWords, toWords, withoutGroups } from "../../common/text.ts";
import { numbered, wordSet } from "../../detection/words.ts";

/** A title, split up for comparison. */
export interface Title {
  /** Its words without gaps; empty if none of them count. */
  key: string;
  words: readonly string[];
  distinct: ReadonlySet<string>;
  /** Its numbers, which distinguish the games of a series. */
  numbers: string;
}

export function titleOf(text: string): Title {
  const words = normalizeTitle(text)
    .split(" ")
    .map(word => ROMANS.get(word) ?? word)
    .filter(word => (word.length > 1 || /\d/.test(word)) && !IGNORED.has(word));
  const numbers = words.filter(word => /^\d+$/.test(word)).map(Number);
  return { key: words.join(""), words, distinct: new Set(words), numbers: numbers.join() };
}

/** Whether a name is that of an update or an extra, not of a whole game. */
export function isAddition(name: string): boolean {
  return /\b(?:update|patch|dlc|addon|add on|theme|unlock|fix)\b/.test(normalizeTitle(name));
}

/** How well a game's name matches one of a candidate's names, and why. */
export function compareTitles(name: Title, text: Title): { score: number; reason: string } {
  if (name.key === "" || text.key === "") return NO_MATCH;
  if (name.key === text.key) return { score: 1_000_000, reason: "título normalizado exacto" };
  if (name.numbers !== text.numbers) return NO_MATCH;
  const [less, more] = name.distinct.size <= text.distinct.size ? [name, text] : [text, name];
  const isWithin = less.words.every(word => more.distinct.has(word));
  if (isWithin && less.distinct.size === more.distinct.size) {
    return { score: 900_000, reason: "mismos términos significativos" };
  }
  const lengths = [less.words.length, more.words.length];
  const coverage = Math.min(...lengths) / Math.max(...lengths);
  if (isWithin && Math.min(...lengths) >= 2 && coverage >= 0.75) {
    const score = 600_000 + Math.round(coverage * 10_000) + Math.min(name.key.length, text.key.length);
    return { score, reason: "términos compatibles con cobertura alta" };
  }
  const [only = "", another] = name.words;
  if (another === undefined && only.length >= 5 && text.distinct.has(only)) {
    return { score: 500_000 + only.length, reason: "título corto distintivo" };
  }
  return NO_MATCH;
}

export const NO_MATCH = { score: 0, reason: "" };

/** A name without what describes its edition, disc or region. */
function normalizeTitle(text: string): string {
  const plain = signsAsWords(fold(text).replace(/[®™©]/g, " ")).replace(/['’´]/g, "").replace(MARKS, " ");
  return toWords(withoutGroups(plain));
}

const MARKS =
  /\b(?:playstation\s*3(?:\s*edition)?|ps3|usa|europe|japan|world|asia|pal|ntsc|(?:disc|disk|bd|bluray|cd)[\s._-]*\d+|(?:rev|revision|version|ver)[\s._-]*\d+(?:\.\d+)*)\b/g;

const ROMANS = new Map(numbered("i ii iii iv v vi vii viii ix x xi xii xiii xiv xv", 1));

/** Words that do not distinguish games. */
const IGNORED =
  wordSet(`the a an of and in to for with or vs y la el los las de del edition game sony playstation
  ps3 usa europe japan world asia pal ntsc en fr es it nl pt ja ko pl ru tr sv no da fi rev revision version ver
  disc disk bd bluray iso pkg rap`);

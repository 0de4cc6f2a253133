/**
 * Spanish texts, line by line, and what they are in one language. Accents make no difference, as some messages
 * are written without. `{name}`, `{system}` and `{text}` stand for what may have a translation of its own, any
 * other place, such as `{game}`, `{player}` or `{path}`, for what is the same in every language.
 */
export type Phrases = Readonly<Record<string, string>>;

/** Gives a text in another language; what nobody has translated stays as it is. */
export type Phrasebook = (text: string) => string;

interface Pattern {
  form: RegExp;
  /** The longest part without a name in it: a quick look for it rules out most patterns. */
  fixed: string;
  weight: number;
  translation: string;
}

const PLACE = /\{(\w+)\}/;
/** Messages of the main process are often several sentences put together. */
const SEAM = /(\s+[·•]\s+|(?<=[.!?…])\s+)/;
const TRANSLATED = new Set(["name", "system", "text"]);
const REMEMBERED = 5000;

export function createPhrasebook(lists: readonly Phrases[]): Phrasebook {
  const entries = lists.flatMap(list => Object.entries(list));
  const phrases = new Map(entries.map(([text, translation]) => [plain(text), translation]));
  const patterns = entries.filter(([text]) => PLACE.test(text)).map(patternOf);
  patterns.sort((a, b) => b.weight - a.weight);
  const remembered = new Map<string, string>();

  return text => {
    let translated = remembered.get(text);
    if (translated === undefined) {
      translated = text.replace(/\S.*\S|\S/g, line => translate(line) ?? line);
      if (remembered.size >= REMEMBERED) remembered.clear();
      remembered.set(text, translated);
    }
    return translated;
  };

  function translate(text: string): string | undefined {
    if (!/\p{L}/u.test(text)) return undefined;
    const phrase = phrases.get(plain(text));
    if (phrase !== undefined) return phrase;
    const parts = text.split(SEAM);
    if (parts.length === 1) return byPattern(text);

    // Names may hold dots, so the sentences that are known to the letter come off first.
    for (let seam = 1; seam < parts.length; seam += 2) {
      const before = parts.slice(0, seam).join("");
      const after = parts.slice(seam + 1).join("");
      if (phrases.has(plain(before)) || phrases.has(plain(after))) {
        return join([translate(before) ?? before, parts[seam] ?? "", translate(after) ?? after]);
      }
    }
    const found = parts.map((part, index) => (index % 2 ? part : translate(part)));
    if (found.every(part => part !== undefined)) return join(found);
    return byPattern(text) ?? join(found.map((part, index) => part ?? parts[index] ?? ""));
  }

  function byPattern(text: string): string | undefined {
    const searched = plain(text);
    for (const { form, fixed, translation } of patterns) {
      const names = searched.includes(fixed) && form.exec(text)?.groups;
      if (!names) continue;
      return translation.replace(/\{(\w+)\}/g, (place, name) => {
        const value = names[name] ?? place;
        return TRANSLATED.has(name) ? (translate(value) ?? value) : value;
      });
    }
    return undefined;
  }
}

function plain(text: string): string {
  return text.normalize("NFD").replace(/[\u0300-\u036f]/g, "");
}

/** Japanese sentences follow each other without a space. */
function join(parts: readonly string[]): string {
  return parts.join("").replace(/。 /g, "。");
}

function patternOf([text, translation]: [string, string]): Pattern {
  const parts = text.split(PLACE);
  const fixed = parts.filter((_, index) => index % 2 === 0).map(plain);
  const form = parts.map((part, index) =>
    index % 2
      ? `(?<${part}>.+?)`
      : part
          .replace(/[\\^$.*+?()[\]{}|]/g, "\\$&")
          .replace(/[áéíóúüñ]/gi, letter => `[${letter}${plain(letter)}]`),
  );
  return {
    form: new RegExp(`^${form.join("")}$`),
    fixed: fixed.reduce((longest, part) => (part.length > longest.length ? part : longest), ""),
    weight: fixed.join("").length,
    translation,
  };
}

import { isOtherGame, withoutExtension } from "../../common/game-names.ts";
import { type Fields, firstText } from "../../common/read.ts";
import { cleanKey, lastComponent, spaced } from "../../common/text.ts";
import { fitsPattern, isPattern } from "../../common/wildcard.ts";
import { textsIn } from "../passes/system-games.ts";
import { filesWithAll, indexBy } from "../passes/words.ts";
import type { Match, Matcher } from "./scan.ts";

/** How a system's games are found by what the catalogue says about their files, and by their titles. */
export interface TitleRules {
  /** The members of a game that name its files. */
  names: readonly string[];
  points: {
    /** A text is one of these names, or the last part of it. */
    same?: number;
    step?: number;
    /** The same letters and digits as such a name without its extension, or as the title. */
    key: number;
    title: number;
    /** A name with "*" or "?" fits. */
    pattern: number;
    /** All words of the title occur; the length of the title is added. */
    words: number;
  };
  /** Set where the letters and digits of a pattern are a name of their own. */
  patternKeys?: true;
  /** Words that tell no game from another. */
  ignored: ReadonlySet<string>;
  /** Set where digits count as words. */
  digits?: true;
  /** Takes out of a text what is no part of a title. */
  clean?: (text: string) => string;
}

export function titleMatcher(rules: TitleRules): Matcher {
  return texts => {
    const known = new Set(texts);
    const byKey = indexBy(texts, text => [cleanKey(text)].filter(Boolean));
    const taken = texts.map(text => ({ text, words: new Set(wordsOf(text, rules)) }));
    const byWord = indexBy(taken, ({ words }) => words);

    return game => {
      const matches: Match[] = [];
      const add = (points: number, matching: readonly string[] = []) => {
        for (const text of matching) matches.push({ text, points });
      };
      const { points } = rules;
      const names = namesOf(game, rules);
      for (const name of names) {
        const last = lastComponent(name);
        const hasSigns = isPattern(name);
        if (hasSigns)
          add(
            points.pattern,
            texts.filter(text => fitsPattern(text, name)),
          );
        if (points.same && known.has(name)) add(points.same, [name]);
        if (points.step && known.has(last)) add(points.step, [last]);
        if (rules.patternKeys || !hasSigns) add(points.key, byKey.get(cleanKey(withoutExtension(last))));
      }
      const title = firstText(game, ["title", "name"]);
      add(points.title, byKey.get(cleanKey(title)));
      const words = wordsOf(title, rules);
      for (const { text } of filesWithAll(byWord, words)) {
        const isOther = isOtherGame([title, ...names], text);
        matches.push({ text, points: points.words + words.join("").length, isOther });
      }
      return matches;
    };
  };
}

function namesOf(game: Fields, { names }: TitleRules): string[] {
  return [...new Set(textsIn(game, names).map(name => name.replaceAll("\\", "/").toLowerCase()))];
}

function wordsOf(text: string, { ignored, digits, clean = text => text }: TitleRules): string[] {
  return spaced(clean(text))
    .split(" ")
    .filter(word => (word.length > 1 || (digits && /\d/.test(word))) && !ignored.has(word));
}

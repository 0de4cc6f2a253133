import { isOtherGame, withoutExtension } from "../../common/game-names.ts";
import { type Fields, firstText } from "../../common/read.ts";
import { cleanKey, lastComponent, spaced } from "../../common/text.ts";
import { isPattern, patternSearch } from "../../common/wildcard.ts";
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
}

export function titleMatcher(rules: TitleRules): Matcher {
  return (texts, games) => {
    const titles = new Map(games.map(game => [game, wordsOf(titleOf(game), rules)]));
    // Only the words of titles are looked for, and most texts have none.
    const telling = new Set([...titles.values()].flat());
    const taken = texts.map(text => {
      const words = spaced(text).split(" ");
      return { text, key: words.join(""), words: new Set(words.filter(word => telling.has(word))) };
    });
    const known = new Set(texts);
    const fitting = patternSearch(texts);
    const byKey = indexBy(taken, ({ key }) => [key]);
    const byWord = indexBy(taken, ({ words }) => words);
    const withKey = (key: string) => (key === "" ? [] : (byKey.get(key) ?? [])).map(({ text }) => text);
    return game => {
      const matches: Match[] = [];
      const add = (points: number, matching: readonly string[]) => {
        for (const text of matching) matches.push({ text, points });
      };
      const { points } = rules;
      const names = namesOf(game, rules);
      for (const name of names) {
        const last = lastComponent(name);
        if (isPattern(name)) add(points.pattern, fitting(name));
        if (points.same && known.has(name)) add(points.same, [name]);
        if (points.step && known.has(last)) add(points.step, [last]);
        if (rules.patternKeys || !isPattern(name)) add(points.key, withKey(cleanKey(withoutExtension(last))));
      }
      const title = titleOf(game);
      add(points.title, withKey(cleanKey(title)));
      const words = titles.get(game) ?? [];
      const all = [title, ...names];
      for (const { text } of filesWithAll(byWord, words)) {
        matches.push({ text, points: points.words + words.join("").length, isOther: isOtherGame(all, text) });
      }
      return matches;
    };
  };
}

function titleOf(game: Fields): string {
  return firstText(game, ["title", "name"]);
}

function namesOf(game: Fields, { names }: TitleRules): string[] {
  return [...new Set(textsIn(game, names).map(name => name.replaceAll("\\", "/").toLowerCase()))];
}

function wordsOf(title: string, { ignored, digits }: TitleRules): string[] {
  return spaced(title)
    .split(" ")
    .filter(word => (word.length > 1 || (digits && /\d/.test(word))) && !ignored.has(word));
}

import { isOtherGame } from "../../common/game-names.ts";
import type { Fields } from "../../common/read.ts";
import { patternSearch } from "../../common/wildcard.ts";
import { textsIn } from "../passes/system-games.ts";
import { indexBy, sharing } from "../passes/words.ts";
import type { Match, Matcher } from "./scan.ts";

/** How a system's games are found by their names alone, taken apart and cleaned. */
export interface NameRules {
  /** All names of a game, the most exact first. */
  names: (game: Fields) => string[];
  take: (name: string) => NameForms;
  /** What each of the forms is worth. */
  points: readonly number[];
  /** What each common word adds when all words of the shorter name occur in the longer one. */
  word: number;
  /** What a name in `requiredFiles` is worth that fits a file's whole name or path. */
  required?: number;
  /** Below this a file is none of the game's. */
  floor: number;
}

export interface NameForms {
  /** The name, from its most exact form to its loosest. */
  forms: readonly string[];
  /** The words that tell it from others. */
  words: ReadonlySet<string>;
}

export function nameMatcher(rules: NameRules): Matcher {
  return (texts, games) => {
    const names = new Map(
      games.map(game => [game, rules.names(game).map(name => ({ name, ...rules.take(name) }))]),
    );
    // Only the words of the games' names are looked for, and most texts have few of them.
    const telling = new Set([...names.values()].flat().flatMap(({ words }) => [...words]));
    const taken = texts.map(text => ({ text, ...rules.take(text) }));
    const byForm = rules.points.map((_, level) =>
      indexBy(taken, ({ forms }) => forms.slice(level, level + 1).filter(Boolean)),
    );
    const byWord = indexBy(taken, ({ words }) => [...words].filter(word => telling.has(word)));
    // A folder is given with a slash at its end, and is no file that a pattern could mean.
    const fitting = patternSearch(texts.filter(text => !text.endsWith("/")));

    return game => {
      const matches: Match[] = [];
      const { required } = rules;
      for (const name of required ? textsIn(game, ["requiredFiles"]) : []) {
        for (const text of fitting(name.toLowerCase())) matches.push({ text, points: required ?? 0 });
      }
      for (const { name, forms, words: own } of names.get(game) ?? []) {
        for (const [level, points] of rules.points.entries()) {
          for (const { text } of byForm[level]?.get(forms[level] ?? "") ?? []) matches.push({ text, points });
        }
        const alone = [name];
        for (const [{ text, words }, common] of sharing(own, byWord)) {
          const [less = 0, more = 0] = [own.size, words.size].sort((left, right) => left - right);
          const points = 600 + rules.word * common - 5 * (more - less);
          if (less < 2 || common < less || points < rules.floor) continue;
          matches.push({ text, points, isOther: isOtherGame(alone, text) });
        }
      }
      return matches;
    };
  };
}

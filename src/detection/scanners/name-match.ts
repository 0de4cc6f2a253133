import { isOtherGame } from "../../common/game-names.ts";
import type { Fields } from "../../common/read.ts";
import { fitsPattern } from "../../common/wildcard.ts";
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
  return texts => {
    const taken = texts.map(text => ({ text, ...rules.take(text) }));
    const byForm = rules.points.map((_, level) =>
      indexBy(taken, ({ forms }) => forms.slice(level, level + 1).filter(Boolean)),
    );
    const byWord = indexBy(taken, ({ words }) => words);
    // A folder is given with a slash at its end, and is no file that a pattern could mean.
    const files = texts.filter(text => !text.endsWith("/"));

    return game => {
      const matches: Match[] = [];
      const { required } = rules;
      for (const name of required ? textsIn(game, ["requiredFiles"]) : []) {
        const pattern = name.toLowerCase();
        for (const text of files)
          if (required && fitsPattern(text, pattern)) matches.push({ text, points: required });
      }
      for (const name of rules.names(game)) {
        const own = rules.take(name);
        for (const [level, points] of rules.points.entries()) {
          for (const { text } of byForm[level]?.get(own.forms[level] ?? "") ?? [])
            matches.push({ text, points });
        }
        for (const [{ text, words }, common] of sharing(own.words, byWord)) {
          const [less = 0, more = 0] = [own.words.size, words.size].sort((left, right) => left - right);
          const points = 600 + rules.word * common - 5 * (more - less);
          if (less < 2 || common < less || points < rules.floor) continue;
          matches.push({ text, points, isOther: isOtherGame([name], text) });
        }
      }
      return matches;
    };
  };
}

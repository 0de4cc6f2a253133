import { type Fields, firstText } from "../../common/read.ts";
import { cleanKey, fold, wordsIn } from "../../common/text.ts";
import { wordSet } from "../words.ts";
import { isComplete, readSheet } from "./disc-sheets.ts";
import { type FileRecord, filePriority } from "./place.ts";
import type { Scanner } from "./scan.ts";
import { titleMatcher } from "./title-match.ts";

const NAMES = "requiredFiles requiredFile aliases alias romFile fileName file launchFile title name".split(
  " ",
);

export const DREAMCAST: Scanner = {
  kind: "dreamcast",
  inspect(file, isThere) {
    if (SHEETS.includes(file.ext) && !isComplete(readSheet(file), isThere)) return undefined;
    const texts = [file.relative, `${file.parent}/`];
    return {
      texts: [...texts, ...texts.filter(text => DISC.test(text)).map(withoutDisc)],
      priority: filePriority("dreamcast", file),
    };
  },
  match: titleMatcher({
    names: NAMES,
    points: { same: 42000, step: 41000, key: 39000, title: 36000, pattern: 30000, words: 22000 },
    digits: true,
    ignored:
      wordSet(`the a an of and in to for with vs usa europe japan world asia brazil spain en fr de es it rev
      revision version dreamcast sega disc disk cd`),
  }),
  refuses: (game, { relative }) =>
    !isProjectJustice(game, relative) && !numbersAgree(game, withoutDisc(relative)),
  order: ({ game, candidate: { file, priority }, score }) => [
    isProjectJustice(game, file.relative) && !cleanKey(file.relative).includes("rivalschools2") ? 1 : 0,
    discOf(file) || 1,
    priority,
    -score,
  ],
  further: others =>
    others
      .filter(({ candidate }) => (discOf(candidate.file) ?? 1) > 1)
      .sort((left, right) => (discOf(left.candidate.file) ?? 1) - (discOf(right.candidate.file) ?? 1)),
};

export const SEGA_CD: Scanner = {
  kind: "segacd",
  inspect: file => ({
    texts: [file.relative, `${file.parent}/`],
    priority: filePriority("segacd", file),
  }),
  match: titleMatcher({
    names: NAMES,
    points: { same: 30000, step: 29500, key: 28000, title: 24000, pattern: 20000, words: 12000 },
    ignored:
      wordSet(`the a an of and in to for with usa europe japan world brazil asia en fr de es it disc disk cd
      sega mega megacd segacd rev revision version`),
  }),
  order: ({ candidate: { file, priority }, score }) => [discOf(file) ?? 1, priority, -score],
  further: others => others,
};

/** In this folder, ares keeps the memory of the console, with its saved games. */
export const MEGA_CD_SYSTEM = "Engine/Ares/Systems/Mega CD.sys";

const SHEETS = [".cue", ".gdi"];
/** "(Disc 2)", "CD1", "disk_3 of 4" */
const DISC = /(?:dis[ck]|cd)[\s._-]*(\d+)(?:\s*of\s*\d+)?/i;
const DISCS = new RegExp(DISC, "gi");

function discOf({ relative }: FileRecord): number | undefined {
  const [, number] = DISC.exec(relative) ?? [];
  return number === undefined ? undefined : Number(number);
}

function withoutDisc(text: string): string {
  return text.replace(DISCS, " ").replace(/\s+/g, " ").trim();
}

/** A file must have every number of the title, and one from 2 to 9 only if the title has a number. */
function numbersAgree(game: Fields, place: string): boolean {
  const wanted = numbersIn(firstText(game, ["title", "name"]));
  const found = numbersIn(place);
  return wanted.length > 0
    ? wanted.every(number => found.includes(number))
    : !found.some(number => /^0*[2-9]$/.test(number));
}

const ROMANS = new Map(
  "ii iii iv v vi vii viii ix x".split(" ").map((roman, index) => [roman, String(index + 2)]),
);

function numbersIn(text: string): string[] {
  return wordsIn(fold(withoutDisc(text))).flatMap(
    word => ROMANS.get(word) ?? /^(\d+)(?:st|nd|rd|th)?$/.exec(word)?.[1] ?? [],
  );
}

/** This game is sold under two names, of which only one has its number. */
function isProjectJustice(game: Fields, place: string): boolean {
  const id = firstText(game, ["id", "gameId"]);
  return id === "dreamcast_project_justice_rival_schools_2" && cleanKey(place).includes("projectjustice");
}

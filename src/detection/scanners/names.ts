import { type Fields, firstText, textOf, textsIn } from "../../common/read.ts";
import { cleanKey, fold, lastComponent, toWords, wordsIn } from "../../common/text.ts";
import { imageTypes } from "../../systems/systems.ts";
import { wordSet } from "../words.ts";
import { type NameForms, nameMatcher } from "./name-match.ts";
import { filePriority } from "./place.ts";
import type { Inspected, Scanner } from "./scan.ts";
import { zipMembers } from "./zip-directory.ts";

export const MASTER_SYSTEM: Scanner = {
  kind: "mastersystem",
  inspect(file) {
    const inner = file.ext === ".zip" ? zipMembers(file, imageTypes("mastersystem")) : [];
    if (!inner) return undefined;
    const inside = inner.map(name => `${file.name}/${name}`);
    return {
      texts: [...new Set([file.name, file.relative, `${file.parent}/`, ...inside])],
      priority: filePriority("mastersystem", file),
    };
  },
  match: nameMatcher({
    names: game => textsIn(game, ["requiredFiles", "aliases", "romFile", "fileName", "title", "name"]),
    take: takeMasterSystem,
    required: 1300,
    points: [1000, 950],
    word: 20,
    floor: 600,
  }),
  order: ({ candidate, score }) => [candidate.priority, -score],
};

export const N3DS: Scanner = {
  kind: "n3ds",
  walk: { depth: 16 },
  inspect: (file): Inspected => ({ texts: [file.name], priority: filePriority("n3ds", file) }),
  match: nameMatcher({
    names: namesOf3ds,
    take: take3ds,
    points: [1000, 950, 900, 850],
    word: 15,
    floor: 500,
  }),
  isClear: (best, second) => best - second >= (best >= 800 ? 1 : 40),
  order: ({ candidate, score }) => [candidate.priority, -score],
};

/** "Ninja, The (USA)" as "The Ninja (USA)". */
function articleFirst(name: string): string {
  return name.replace(/^([^,]+),\s*(the|an?)\b/i, "$2 $1 ");
}

const APOSTROPHES = /['’´`]/g;
const GROUPS = /\([^)]*\)|\[[^\]]*\]|\{[^}]*\}/g;

function wordsMasterSystem(name: string): string[] {
  const text = fold(articleFirst(lastComponent(name)).replace(/\.(?:sms|bin|rom|zip|7z)$/i, ""))
    .replace(APOSTROPHES, "")
    .replace(GROUPS, " ")
    .replace(/\b(?:rev|ver)\s*[a-z0-9.-]+\b/g, " ")
    .replace(RELEASE_WORDS, " ")
    .replace(/\s*-\d{3,}\s*$/, " ");
  return wordsIn(text.replaceAll("&", " and "));
}

const RELEASE_WORDS =
  /\b(?:usa?|europe|eur?|japan|jpn?|world|bra[sz]il|taiwan|korea|australia|pal|ntsc|proto(?:type)?|beta|unl(?:icensed)?|ue|esp|en|fr|de|es|it|nl|pt|ru|ja|ko|zh|multi\d*)\b/g;

function takeMasterSystem(name: string): NameForms {
  const words = wordsMasterSystem(name);
  return { forms: [words.join(" "), words.join("")], words: wordsWithout(words, SMS_IGNORED) };
}

const SMS_IGNORED = wordSet("the a an of for and to in on starring");

function wordsWithout(words: readonly string[], ignored: ReadonlySet<string>): Set<string> {
  return new Set(words.filter(word => !ignored.has(word)));
}

/** The words of a 3DS game's name, with the region of its release. */
function words3ds(name: string): string[] {
  const text = fold(articleFirst(lastComponent(name).replace(/\.(?:cci|3dsx?|cxi|cia|app|elf|axf)$/i, "")))
    .replace(APOSTROPHES, "")
    .replace(GROUPS, " ")
    .replace(/\b(?:(?:for\s+)?new\s+|for\s+)?nintendo\s+3ds\b/g, " ")
    .replace(/\bgame[\s_-]*(?:de|en)crypted\b/g, " ");
  return toWords(text)
    .replace(/\b(?:rev|revision|ver|version)(?:\d+[a-z]?\b|\b(?: [a-z]?\d+[a-z]?\b)?)/g, " ")
    .split(" ")
    .filter(word => word !== "" && !TECHNICAL.has(word) && !LANGUAGES.test(word));
}

const TECHNICAL =
  wordSet(`decrypted encrypted descifrado cifrado decrypt encrypt game rom dump trimmed untrimmed scene
  retail eshop eshopdump proper repack clean fixed fix nintendo 3ds`);
const LANGUAGES = /^(?:multi\d*|(?:en|fr|de|es|it|nl|pt|ru|ja|jp|zh|ko)+)$/;
const REGIONS =
  wordSet(`europe european eur usa us america american japan japanese jpn jp jap world global korea korean
  kor china chinese chn taiwan twn australia australian aus pal ntsc ntscu ntscj`);
const N3DS_IGNORED = wordSet("the a an of for and to in on with");

function withoutRegion(words: readonly string[]): string[] {
  return words.filter(word => !REGIONS.has(word));
}

function take3ds(name: string): NameForms {
  const words = words3ds(name);
  const clean = withoutRegion(words);
  return {
    forms: [lastComponent(name).toLowerCase(), words.join(" "), clean.join(" "), clean.join("")],
    words: wordsWithout(clean, N3DS_IGNORED),
  };
}

/** What the catalogue calls a 3DS game, what players call it for short, and its initials. */
function namesOf3ds(game: Fields): string[] {
  const names = [
    ...textsIn(game, ["requiredFiles", "aliases", "romFile", "fileName", "title", "name"]),
    ...(SHORT_NAMES.get(firstText(game, ["id", "gameId"])) ?? []),
  ];
  return [...new Set([...names, ...names.map(initials).filter(short => short.length > 1)])];
}

/** "Mario Kart 7" gives "mk7". */
function initials(name: string): string {
  const words = withoutRegion(words3ds(name)).filter(word => !N3DS_IGNORED.has(word));
  return words.length < 2 ? "" : words.map(word => (/^\d/.test(word) ? word : word.slice(0, 1))).join("");
}

const SHORT_NAMES = new Map([
  ["n3ds_mario_kart_7", ["mk7"]],
  ["n3ds_super_mario_maker_for_nintendo_3ds", ["smm", "smm3ds"]],
  ["n3ds_super_smash_bros_for_nintendo_3ds", ["ssb3ds", "smash3ds"]],
  ["n3ds_fire_emblem_awakening", ["fea"]],
  ["n3ds_luigi_s_mansion_dark_moon", ["lmdm"]],
  ["n3ds_monster_hunter_4_ultimate", ["mh4u"]],
  ["n3ds_metroid_samus_returns", ["msr"]],
  ["n3ds_the_legend_of_zelda_a_link_between_worlds", ["albw", "zeldaalbw"]],
  ["n3ds_the_legend_of_zelda_majora_s_mask_3d", ["mm3d"]],
  ["n3ds_the_legend_of_zelda_ocarina_of_time_3d", ["oot3d"]],
  ["n3ds_super_street_fighter_iv_3d_edition", ["ssfiv3d", "ssf43d"]],
  ["n3ds_tekken_3d_prime_edition", ["t3d"]],
  ["n3ds_tomodachi_life", ["tl"]],
]);

export type FindGame = (games: readonly Fields[], id: unknown, title: unknown) => Fields | undefined;

/** The game with the id, else the first whose title is the same once both are cleaned. */
const findByTitle =
  (wordsOf: (name: string) => string[]): FindGame =>
  (games, id, title) => {
    const clean = (name: string) => wordsOf(name).join(" ");
    const key = cleanKey(id);
    const wanted = clean(textOf(title));
    const byId = key && games.find(game => cleanKey(firstText(game, ["id", "gameId"])) === key);
    return (
      byId ||
      (wanted && games.find(game => clean(firstText(game, ["title", "name"])) === wanted)) ||
      undefined
    );
  };

export const findMasterSystemGame = findByTitle(wordsMasterSystem);
export const find3dsGame = findByTitle(name => withoutRegion(words3ds(name)));

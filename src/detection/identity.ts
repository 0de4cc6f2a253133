import { type Fields, recordOf, recordsOf, textOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";

/** By what a kind of system is known. All words are clean keys. */
interface SystemTest {
  /** Whole names, for words too short or too common to be looked for inside others. */
  exactly?: readonly string[];
  /** Words inside a name or an engine's name. */
  words?: readonly string[];
  /** Words that tell it only when all of them occur. */
  together?: readonly string[];
  /** Words by which a system is known that would pass as well but is another. */
  never?: readonly string[];
  /** With what the ids of its games begin. */
  gameIds?: string;
  /** Set where other systems share the engine. */
  sharedEngine?: boolean;
}

const TESTS = {
  ps1: {
    exactly: ["ps1", "psx", "playstation", "playstation1", "sonyplaystation", "sonyplaystation1"],
    gameIds: "ps1_",
  },
  ps2: { words: ["ps2", "playstation2", "pcsx2"], gameIds: "ps2_" },
  ps3: { words: ["ps3", "playstation3", "rpcs3"], gameIds: "ps3_" },
  psp: { exactly: ["psp", "playstationportable", "sonyplaystationportable"], gameIds: "psp_" },
  wiiu: { exactly: ["wiu"], words: ["wiiu", "cemu"] },
  /** Every system whose games are archives named after their sets. */
  arcade: {
    exactly: ["mame"],
    words: ["finalburn", "fbneo", "arcademame"],
    together: ["arcade", "mame"],
  },
  fbneo: { words: ["finalburn", "fbneo"], sharedEngine: true },
  mame: { words: ["mame"], sharedEngine: true },
  xbox: {
    exactly: ["xbox"],
    words: ["xboxclasico", "xboxclassic", "xemu"],
    never: ["xbox360", "xenia"],
  },
  xbox360: { words: ["xbox360", "xenia"], never: ["xboxclasico", "xboxclassic", "xemu"] },
  saturn: { exactly: ["sat"], words: ["saturn"], never: ["segacd", "megacd"] },
  nds: { exactly: ["nds", "nintendods"] },
  gba: { exactly: ["gba", "gameboyadvance", "nintendogameboyadvance"] },
  gbc: { exactly: ["gbc", "gameboycolor", "nintendogameboycolor"] },
  gb: {
    exactly: ["gb", "gameboy", "nintendogameboy"],
    never: ["gbc", "gba", "gameboycolor", "gameboyadvance"],
  },
  naomi: { words: ["naomi"], never: ["naomi2", "atomiswave", "dreamcast"] },
  naomi2: { words: ["naomi2"] },
  atomiswave: { exactly: ["atomi"], words: ["atomiswave"] },
  nes: { exactly: ["nes", "nintendoentertainmentsystem", "retroarchnes", "fceumm"] },
  snes: {
    exactly: ["snes", "supernintendo", "supernintendosnes"],
    never: ["sneshack", "supernintendohack"],
  },
  sneshack: { words: ["sneshack", "supernintendohack"] },
  n64: { exactly: ["n64", "nintendo64", "nintendo64n64"] },
  gamecube: { exactly: ["gc", "gamecube", "nintendogamecube", "gamecubegc"] },
  wii: { exactly: ["wii", "nintendowii", "wiinintendo"] },
  wonderswan: { exactly: ["ws", "wonderswan"], never: ["wsc", "wonderswancolor"] },
  wonderswancolor: { exactly: ["wsc"], words: ["wonderswancolor"] },
  gamegear: { exactly: ["gamegear", "segagamegear", "gg"] },
  genesis: {
    exactly: ["genesis", "megadrive", "segagenesis", "segamegadrive", "genesissegamegadrive", "gen", "md"],
  },
  mastersystem: { exactly: ["mastersystem", "segamastersystem", "sms"] },
  dreamcast: { exactly: ["dreamcast", "segadreamcast", "dc"] },
  segacd: { exactly: ["segacd", "megacd", "segamegacd", "scd"] },
  n3ds: { exactly: ["n3ds", "3ds", "nintendo3ds"] },
  atari2600: { exactly: ["2600"], words: ["atari2600", "a2600"], never: ["atari7800", "a7800"] },
  atari7800: { exactly: ["7800", "a7800"], words: ["atari7800"], never: ["atari2600", "a2600"] },
  /** Only the games on cards; those on discs are another system's. */
  pcengine: {
    exactly: ["pce"],
    words: ["pcengine", "turbografx", "tg16"],
    never: ["supergrafx", "sgx", "pcenginecd", "pcecd", "turbocd", "cdrom"],
  },
  supergrafx: { exactly: ["supergrafx", "sgfx", "pcenginesupergrafx"] },
  ngpc: { words: ["ngpc", "neogeopocket"] },
} satisfies Record<string, SystemTest>;

export type SystemKind = keyof typeof TESTS;

/**
 * Whether a system of the catalogue or of the report is of a kind: one of its names says so, or its games
 * do, or else its folder's own name. What stands above that folder never counts: an installation under a
 * folder named Mame holds more than arcade games.
 */
export function isSystem(kind: SystemKind, system: unknown): boolean {
  return isNamed(kind, recordOf(system)) || hasFolder(kind, recordOf(system));
}

/**
 * The systems of a kind, in their order. Folders tell only when no system is known by its names, so that
 * one whose games happen to lie in a folder "mame" is not taken for the arcade.
 */
export function systemsOf<System>(kind: SystemKind, systems: readonly System[]): System[] {
  const named = systems.filter(system => isNamed(kind, recordOf(system)));
  return named.length > 0 ? named : systems.filter(system => hasFolder(kind, recordOf(system)));
}

/** Whether one of these clean keys names a system of a kind, and none another that is called alike. */
export function areNamesOf(kind: SystemKind, keys: readonly string[]): boolean {
  const { exactly, words, never }: SystemTest = TESTS[kind];
  if (mentions(keys, never)) return false;
  return keys.some(key => exactly?.includes(key)) || mentions(keys, words);
}

/** Whether an entry of the route table is a system's. Its folder says nothing about that. */
export function isRouteOf(kind: SystemKind, key: string, entry: unknown): boolean {
  return isNamed(kind, { ...recordOf(entry), folderName: key });
}

const NAMES = "systemId id system systemName name title platform folderName tag shortName".split(" ");
const ENGINES = "defaultEngine engine launcher engineId engineName".split(" ");

function isNamed(kind: SystemKind, system: Fields): boolean {
  const test: SystemTest = TESTS[kind];
  const names = keysOf(system, NAMES);
  const all = test.sharedEngine ? names : [...names, ...keysOf(system, ENGINES)];
  if (mentions(all, test.never)) return false;
  if (names.some(name => test.exactly?.includes(name)) || mentions(all, test.words)) return true;
  if (test.together?.every(word => mentions(all, [word]))) return true;
  const { gameIds } = test;
  return gameIds !== undefined && recordsOf(system.games).some(game => beginsWith(game.id, gameIds));
}

function hasFolder(kind: SystemKind, system: Fields): boolean {
  const test: SystemTest = TESTS[kind];
  const folder = [cleanKey(lastComponent(textOf(system.folder)))];
  if (mentions([...folder, ...keysOf(system, [...NAMES, ...ENGINES])], test.never)) return false;
  return folder.some(name => test.exactly?.includes(name)) || mentions(folder, test.words);
}

function keysOf(system: Fields, fields: readonly string[]): string[] {
  return fields.map(field => cleanKey(system[field])).filter(Boolean);
}

function mentions(names: readonly string[], words: readonly string[] = []): boolean {
  return words.some(word => names.some(name => name.includes(word)));
}

function beginsWith(id: unknown, start: string): boolean {
  return typeof id === "string" && id.toLowerCase().startsWith(start);
}

/**
 * What a game's status is and how it is said. `lookupGameStatus(statusMap, game, card)` answers for any row of
 * the library; `statusLabelKey(label)` names the message that says it in the interface language.
 */

import { type Fields, firstText, recordsOf, textOf, textsOf } from "../../common/read.ts";
import { cleanKey } from "../../common/text.ts";
import { AVAILABLE, BOTH_MISSING, ENGINE_MISSING, ROM_MISSING, verdict } from "../../contract/status.ts";
import type { Translate } from "../../i18n/store.ts";
import { type GameRow, PENDING } from "../data/games.ts";
import type { SystemCard } from "../data/systems.ts";
import { remember } from "./remember.ts";

export interface StatusMap {
  /** Statuses by system name, then by game id. */
  readonly bySystem: ReadonlyMap<string, ReadonlyMap<string, string>>;
  /** Statuses by game id alone. */
  readonly byGame: ReadonlyMap<string, string>;
  /** The report's own systems. */
  readonly systems: readonly Fields[];
}

export const emptyStatusMap: StatusMap = { bySystem: new Map(), byGame: new Map(), systems: [] };

const SYSTEM_NAMES = ["systemId", "id", "system", "systemName", "name", "folder"];
const GAME_IDS = ["id", "gameId", "title", "name"];

const LABELS = new Map([
  ...["available", "disponible"].map(key => [key, AVAILABLE] as const),
  ...["motoryromfaltantes", "motoryromfaltante", "romymotorfaltantes", "romymotorfaltante"].map(
    key => [key, BOTH_MISSING] as const,
  ),
  ...["motorfaltante", "emuladorfaltante"].map(key => [key, ENGINE_MISSING] as const),
  ...["missing", "romfaltante", "rommissing"].map(key => [key, ROM_MISSING] as const),
  ...["pending", "pendiente"].map(key => [key, PENDING] as const),
]);

const MESSAGE_KEYS = new Map([
  [AVAILABLE, "global.status.available"],
  [ROM_MISSING, "global.status.romMissing"],
  [ENGINE_MISSING, "global.status.emulatorMissing"],
  [BOTH_MISSING, "global.status.emulatorAndRomMissing"],
  [PENDING, "global.status.pending"],
]);

/** The status to show for a game and to let it start by; `card` is the system that it is shown under. */
export function lookupGameStatus(map: StatusMap, game: GameRow | undefined, card?: SystemCard): string {
  if (!game) return PENDING;
  const { searchSystemIdV19, systemId, systemName } = game;
  const names = [searchSystemIdV19, systemId, systemName, card?.id, card?.name, card?.folder, card?.tag];
  for (const name of names) {
    const status = name && map.bySystem.get(name)?.get(game.id);
    if (status) return status;
  }
  const found = statusInReport(map.systems, names, game) ?? map.byGame.get(game.id) ?? game.status;
  return normalizeStatusLabel(found);
}

/**
 * Takes the statuses of a report. Those that `live` holds by game id stand only for games that the report
 * does not know.
 */
export function buildStatusMap(systems: readonly Fields[], live: Fields = {}): StatusMap {
  const bySystem = new Map<string, Map<string, string>>();
  const byGame = new Map(Object.entries(live).map(([id, status]) => [id, normalizeStatusLabel(status)]));
  for (const system of systems) {
    const names = new Set(SYSTEM_NAMES.flatMap(field => textsOf(system[field])));
    const targets = [byGame, ...[...names].map(name => mapAt(bySystem, name))];
    for (const game of recordsOf(system.games)) {
      const status = statusFromDetection(game);
      const id = firstText(game, GAME_IDS);
      for (const target of targets) target.set(id, status);
    }
  }
  return { bySystem, byGame, systems };
}

/** The status of one game of a report, from its own words or from what was detected. */
export function statusFromDetection(game: Fields): string {
  const said = normalizeStatusLabel(firstText(game, ["status", "currentStatus", "statusLabel", "state"]));
  if (said !== PENDING) return said;
  const engine =
    firstFlag(game, ["engineDetected", "motorDetected", "emulatorDetected"]) ??
    flagOfWords(firstText(game, ["engineStatus", "motorStatus", "emulatorStatus"]));
  const rom = firstFlag(game, [
    "romDetected",
    "romExists",
    "fileDetected",
    "gameDetected",
    "discDetected",
    "contentDetected",
  ]);
  if (engine !== undefined && rom !== undefined) return verdict(rom, engine);
  if (typeof game.available === "boolean") return game.available ? AVAILABLE : ROM_MISSING;
  return PENDING;
}

export function normalizeStatusLabel(value: unknown): string {
  const text = textOf(value).trim();
  return LABELS.get(cleanKey(text)) ?? (text || PENDING);
}

/** The message key of a status label; other texts have none. */
export function statusLabelKey(label: string): string | undefined {
  return MESSAGE_KEYS.get(label.trim());
}

/** A status label in the interface language; a text that is no known label stays as it is. */
export function statusLabel(t: Translate, label: string): string {
  const key = statusLabelKey(label);
  return key ? t(key, label.trim()) : label;
}

interface ReportIndex {
  /** All the names of the system in one clean text. */
  readonly names: string;
  readonly games: readonly Fields[];
  readonly byId: ReadonlyMap<string, number>;
  readonly byTitle: ReadonlyMap<string, number>;
}

/** The report may know a game under another id, or its system under another name. */
function statusInReport(systems: readonly Fields[], names: readonly (string | undefined)[], game: GameRow) {
  const wanted = names.map(cleanKey).filter(Boolean);
  const title = cleanKey(game.title);
  for (const system of systems) {
    const index = indexOf(system);
    if (!wanted.some(name => index.names.includes(name))) continue;
    const places = [index.byId.get(game.id), title ? index.byTitle.get(title) : undefined];
    const place = Math.min(...places.filter(found => found !== undefined));
    const status = firstText(index.games[place] ?? {}, ["status"]);
    if (status) return status;
  }
}

const indexOf = remember((system: Fields): ReportIndex => {
  const games = recordsOf(system.games);
  return {
    names: SYSTEM_NAMES.map(field => cleanKey(system[field])).join(""),
    games,
    byId: firstPlaces(games.map(game => textOf(game.id))),
    byTitle: firstPlaces(games.map(game => cleanKey(firstText(game, ["title", "name"])))),
  };
});

function firstPlaces(keys: readonly string[]): Map<string, number> {
  const places = new Map<string, number>();
  keys.forEach((key, place) => {
    if (!places.has(key)) places.set(key, place);
  });
  return places;
}

function mapAt(maps: Map<string, Map<string, string>>, name: string): Map<string, string> {
  const map = maps.get(name) ?? new Map<string, string>();
  maps.set(name, map);
  return map;
}

function firstFlag(game: Fields, fields: readonly string[]): boolean | undefined {
  return fields.map(field => game[field]).find(value => typeof value === "boolean");
}

/** The negative words come first: "no detectado" holds both. */
function flagOfWords(text: string): boolean | undefined {
  const key = cleanKey(text);
  if (/falt|ausent|noinstal|nodetect|noencontr/.test(key)) return false;
  return /detect|instalado|disponible/.test(key) ? true : undefined;
}

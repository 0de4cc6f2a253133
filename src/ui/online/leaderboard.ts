/** A room's ranking, found in answers whose form is the ranking service's own. */

import { type Fields, firstText, isRecord, numberOf, recordOf } from "../../common/read.ts";
import { normalizeRankCode, type RankCode } from "./display.ts";

interface Results {
  readonly elo: number | undefined;
  readonly rank: RankCode;
  readonly rankedMatches: number;
  readonly wins: number;
  readonly losses: number;
}

export interface LeaderboardRow extends Results {
  readonly position: number;
  readonly userId: string;
  readonly nickname: string;
  readonly countryCode: string;
}

export interface OwnRating extends Results {
  readonly calibrated: boolean;
  readonly calibrationEvidence: number;
}

export interface Paging {
  readonly page: number;
  readonly pageSize: number;
  readonly total: number;
  readonly pages: number;
}

export const LEADERBOARD_PAGE_SIZE = 20;

const LISTS = ["entries", "items", "rows", "ratings", "players", "results", "list"];
const ROW_FIELDS = ["position", "nickname", "elo", "rankedMatches"];

export function readLeaderboardRows(answer: unknown): readonly LeaderboardRow[] {
  const rows = findRows(answer) ?? [];
  return rows.map(rowOf).sort((left, right) => left.position - right.position);
}

function rowOf(value: unknown, index: number): LeaderboardRow {
  const row = recordOf(value);
  const nickname = firstText(row, ["nickname", "displayUsername", "username", "name"]).trim();
  return {
    ...resultsOf(row),
    position: Math.max(1, wholeNumber(row.position, index + 1)),
    userId: firstText(row, ["userId", "id"]).trim(),
    nickname: nickname || "Jugador Nebrix",
    countryCode: firstText(row, ["countryCode", "country"]).trim().toUpperCase(),
  };
}

function resultsOf(record: Fields): Results {
  return {
    elo: numberOf(record.elo),
    rank: normalizeRankCode(firstText(record, ["rank", "rankCode"])),
    rankedMatches: wholeNumber(record.rankedMatches),
    wins: wholeNumber(record.wins),
    losses: wholeNumber(record.losses),
  };
}

function wholeNumber(value: unknown, fallback = 0): number {
  return Math.max(0, Math.floor(numberOf(value) ?? fallback));
}

/** The first list that is empty or holds something like a player's row; lists with these names come first. */
function findRows(answer: unknown): readonly unknown[] | undefined {
  return search(answer, 5, node => {
    if (Array.isArray(node)) return isRowList(node) ? { found: node } : "end";
    return { found: LISTS.map(name => node[name]).find(isRowList) };
  });
}

function isRowList(value: unknown): value is unknown[] {
  if (!Array.isArray(value)) return false;
  return (
    value.length === 0 ||
    value.some(row => isRecord(row) && ROW_FIELDS.some(name => Object.hasOwn(row, name)))
  );
}

export function findOwnRating(answer: unknown): OwnRating | undefined {
  const record = search(answer, 5, node => {
    if (Array.isArray(node)) return {};
    const has = (...names: string[]) => names.some(name => Object.hasOwn(node, name));
    if (has("calibrated", "calibrationEvidence") && has("rank", "elo")) return { found: node };
    return { first: [node.rating, node.me, node.data] };
  });
  if (!record) return undefined;
  const calibrated = record.calibrated === true;
  const calibrationEvidence = wholeNumber(record.calibrationEvidence);
  const results = resultsOf(record);
  // Until then neither letter nor points are settled, whatever the service already computes.
  return {
    ...results,
    ...(!calibrated && { rank: "?", elo: undefined }),
    calibrated,
    calibrationEvidence,
  };
}

export function findLeaderboardPaging(answer: unknown): Paging | undefined {
  return search(answer, 6, node => {
    if (Array.isArray(node) || !Array.isArray(node.entries)) return {};
    const [page, pageSize, total, pages] = [node.page, node.pageSize, node.total, node.pages].map(numberOf);
    if (page === undefined || pageSize === undefined || total === undefined || pages === undefined) return {};
    const from1 = (value: number) => Math.max(1, Math.floor(value));
    return {
      found: { page: from1(page), pageSize: from1(pageSize), total: wholeNumber(total), pages: from1(pages) },
    };
  });
}

export function findOwnPosition(answer: unknown): number | undefined {
  return search(answer, 6, node => {
    if (Array.isArray(node) || !(Object.hasOwn(node, "position") && Object.hasOwn(node, "calibrated")))
      return {};
    const position = wholeNumber(node.position);
    return position > 0 ? { found: position } : "end";
  });
}

/** What a look at a node says: this is it, nothing below it counts, or where to look first. */
type Look<T> = { found?: T; first?: readonly unknown[] } | "end";

/** Looks through records and lists from the top down to a depth, each once. */
function search<T>(
  answer: unknown,
  deepest: number,
  lookAt: (node: Fields | unknown[]) => Look<T>,
): T | undefined {
  const seen = new Set<unknown>();
  const visit = (node: unknown, depth: number): T | undefined => {
    if (depth > deepest || seen.has(node) || !(isRecord(node) || Array.isArray(node))) return undefined;
    seen.add(node);
    const look = lookAt(node);
    if (look === "end") return undefined;
    if (look.found !== undefined) return look.found;
    for (const inner of [...(look.first ?? []), ...Object.values(node)]) {
      const found = visit(inner, depth + 1);
      if (found !== undefined) return found;
    }
    return undefined;
  };
  return visit(answer, 0);
}

/** The pages that a long list offers: the first, the last and those around the current; 0 stands for a gap. */
export function leaderboardPageList(page: number, pages: number): readonly number[] {
  const near = [page - 2, page - 1, page, page + 1, page + 2].filter(it => it > 1 && it < pages);
  const shown = [...new Set([1, ...near, pages])];
  return shown.flatMap((it, index) => (index > 0 && it - (shown[index - 1] ?? it) > 1 ? [0, it] : [it]));
}

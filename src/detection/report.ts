import { recordOf, recordsOf } from "../common/read.ts";
import {
  AVAILABLE,
  BOTH_MISSING,
  ENGINE_FOUND,
  ENGINE_MISSING,
  type GameStatus,
  ROM_MISSING,
  type StatusReport,
} from "../contract/status.ts";

/**
 * The content of a status file as a report: always with a list of systems, each with a list of games, so
 * that no pass needs to look for damage. The content itself is mended in place.
 */
export function reportOf(content: unknown): StatusReport {
  const report = recordOf(content);
  const systems = recordsOf(report.systems).map(system =>
    Object.assign(system, { games: recordsOf(system.games) as GameStatus[] }),
  );
  return Object.assign(report, { systems });
}

/** What a system and its games say about their engine. */
export function engineFields(engineDetected: boolean) {
  return { engineDetected, engineStatus: engineDetected ? ENGINE_FOUND : ENGINE_MISSING };
}

/** A game's status in the three members in which it is read, and whether it can be started. */
export function statusFields(status: string) {
  return { status, currentStatus: status, statusLabel: status, available: status === AVAILABLE };
}

/** How many of these statuses say what. Texts other than the usual four count in the total only. */
export function countStatuses(statuses: readonly unknown[]) {
  const count = (wanted: string) => statuses.filter(status => status === wanted).length;
  return {
    totalGames: statuses.length,
    availableGames: count(AVAILABLE),
    missingRomGames: count(ROM_MISSING),
    missingEngineGames: count(ENGINE_MISSING),
    missingBothGames: count(BOTH_MISSING),
  };
}

/** Counts every game by its exact status into the report's summary; other members of the summary stay. */
export function nebrixXboxClassicPublicRecountV3(report: StatusReport): void {
  const counts = countStatuses(report.systems.flatMap(({ games }) => games.map(({ status }) => status)));
  report.summary = { ...report.summary, totalSystems: report.systems.length, ...counts };
}

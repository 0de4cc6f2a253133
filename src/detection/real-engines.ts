import { resolve } from "node:path";
import { firstText, textOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";
import { type GameStatus, type StatusReport, type SystemStatus, verdict } from "../contract/status.ts";
import { entriesOf, fileSize } from "../system/folders.ts";
import { emulatorOf } from "../system/installed-emulator.ts";
import { settleReports, writeReport } from "../system/report-file.ts";
import { SYSTEMS, type SystemKind } from "../systems/systems.ts";
import type { PassPayload } from "./passes.ts";
import { engineFields, nebrixXboxClassicPublicRecountV3, statusFields } from "./report.ts";

/**
 * Settles the systems below: whether their engine is really there, and whether each game's stored file is.
 * What earlier steps made of a game's availability does not count, only the paths that they stored.
 */
export function judgeEngines(report: StatusReport, { root, outputPath }: PassPayload): void {
  const judged = report.systems.flatMap(system => {
    const kind = JUDGED.get(keyOf(system));
    return kind ? [{ system, kind }] : [];
  });
  const complete = judged.length === JUDGED.size;
  // An incomplete report is corrected for the answer alone.
  if (!complete) settleReports();
  for (const { system, kind } of judged) {
    const keepsState = SETTLED.includes(kind);
    judge(system, keepsState ? system.engineDetected === true : !emulatorOf(kind, root).missing, root);
  }
  if (!complete) throw new Error(`Se esperaban ${JUDGED.size} sistemas y se corrigieron ${judged.length}`);
  nebrixXboxClassicPublicRecountV3(report);
  writeReport(outputPath, report);
}

/** Whose own step has found the emulator. */
const SETTLED: readonly SystemKind[] = ["genesis", "segacd", "dreamcast", "ps1"];

const JUDGED: ReadonlyMap<string, SystemKind> = new Map(
  (
    [
      ...["arcade", "naomi", "naomi2", "atomiswave", "nes", "gamegear", "atari2600", "atari7800", "pcengine"],
      ...["supergrafx", "ngpc", "wonderswan", "wonderswancolor", "saturn", ...SETTLED],
    ] as SystemKind[]
  ).map(kind => [cleanKey(SYSTEMS[kind].id), kind]),
);

function keyOf(system: SystemStatus): string {
  const name = firstText(system, ["id", "systemId", "tag", "name", "systemName"]);
  return cleanKey(name || lastComponent(textOf(system.folder)));
}

function judge(system: SystemStatus, engine: boolean, root: string): void {
  Object.assign(system, engineFields(engine));
  for (const game of system.games) {
    const romDetected = hasFile(game, root);
    Object.assign(game, engineFields(engine), { romDetected }, statusFields(verdict(romDetected, engine)));
  }
}

const PATH_FIELDS = `foundFile filePath romPath detectedPath realPath absolutePath launchPath gamePath isoPath
  discPath sourcePath romSourcePath`.split(/\s+/);

/** The first stored path at which there is anything decides; a file of no bytes is no game. */
function hasFile(game: GameStatus, root: string): boolean {
  for (const field of PATH_FIELDS) {
    const stored = textOf(game[field]).trim();
    if (stored === "") continue;
    const path = resolve(root, stored);
    const size = fileSize(path);
    if (size !== undefined) return size > 0;
    if (entriesOf(path)?.length) return true;
  }
  return false;
}

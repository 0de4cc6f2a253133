import { errorText, isRecord } from "../common/read.ts";
import { inTurns } from "../common/turns.ts";
import type { DetectionAnswer } from "../contract/answers.ts";
import type { StatusReport } from "../contract/status.ts";
import { readJson } from "../system/json.ts";
import type { Program } from "../system/program.ts";
import { keptReports, storeReport } from "../system/report-file.ts";
import { NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE } from "../system/rom-listings.ts";
import { statusFile } from "../system/stored-files.ts";
import { wakeEmulators } from "../system/wake.ts";
import { type SystemKind, systemsOf } from "../systems/systems.ts";
import { detected, type Look, lookForGames } from "./look.ts";
import { judgeAgain } from "./real-engines.ts";
import { countAgain, reportOf } from "./report.ts";

type Place = Pick<Program, "root" | "folder">;

/** The detection that runs now. Whoever asks meanwhile gets its answer. */
let running: Promise<DetectionAnswer> | undefined;

export function isDetecting(): boolean {
  return running !== undefined;
}

/** Looks for the player's games and stores the new list. Until then the old one stays in place. */
export function detectRoms(program: Place, look: Look = lookForGames): Promise<DetectionAnswer> {
  running ??= detect(program, look).finally(() => {
    running = undefined;
  });
  return running;
}

async function detect(program: Place, look: Look): Promise<DetectionAnswer> {
  NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE.clear();
  const began = changes.count;
  const { answer, list = answer.report } = await look(program);
  return inTurn(async () => {
    const { report } = answer;
    if (report) catchUp(report, program.root, began);
    try {
      if (list) await storeReport(statusFile(program.root), list);
    } catch (error) {
      // Games are started by the stored list, so the window must not show another one.
      if (answer.ok) return { ok: false, message: errorText(error) };
    }
    return report ? detected(report) : answer;
  });
}

/** This program alone writes the list, one change after another. */
const inTurn = inTurns();

/** What was last changed about what can be played, by the number of the change. */
const changes = { count: 0, emulators: 0, folders: new Map<SystemKind, number>() };

/** Puts into a new list what has changed since the look for it began. */
function catchUp(report: StatusReport, root: string, began: number): void {
  const kinds = [...changes.folders].flatMap(([kind, change]) => (change > began ? [kind] : []));
  const stored = kinds.length > 0 ? storedList(root) : undefined;
  if (stored) takeOver(report, stored, kinds);
  if (changes.emulators > began) judgeAgain(report, root);
}

/** Puts the systems of another list in the place of those that a list has. */
function takeOver(list: StatusReport, other: StatusReport, kinds: readonly SystemKind[]): void {
  const newer = new Map(
    kinds.flatMap(kind => systemsOf(kind, other.systems)).map(system => [system.systemId, system]),
  );
  list.systems = list.systems.map(system => newer.get(system.systemId) ?? system);
  countAgain(list);
}

/** Emulators were installed, chosen or given up: the stored list tells at once what that means for its games. */
export async function emulatorsChanged({ root }: Place): Promise<void> {
  changes.emulators = ++changes.count;
  await wakeEmulators(root);
  await changeList(root, list => judgeAgain(list, root));
}

/** Folders of these systems were chosen or given up: the stored list gets what is in them now. */
export async function detectSystems(kinds: readonly SystemKind[], program: Place, look: Look): Promise<void> {
  NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE.clear();
  // Before the first detection there is no list that could be wrong.
  if (!storedList(program.root) && !running) return;
  const began = ++changes.count;
  for (const kind of kinds) changes.folders.set(kind, began);
  const { answer } = await look(program, kinds);
  const { report } = answer;
  if (!report) throw new Error(answer.message);
  if (!storedList(program.root)) await running;
  await changeList(program.root, list => {
    takeOver(list, report, kinds);
    if (changes.emulators > began) judgeAgain(list, program.root);
    return true;
  });
}

/** Stores the list again when the change tells that there was one to make. */
async function changeList(root: string, change: (list: StatusReport) => boolean): Promise<void> {
  await inTurn(async () => {
    const list = storedList(root);
    if (list && change(list)) await storeReport(statusFile(root), list);
  });
}

export function storedList(root: string): StatusReport | undefined {
  const path = statusFile(root);
  const content = keptReports().get(path) ?? readJson(path, undefined);
  return isRecord(content) && Array.isArray(content.systems) ? reportOf(content) : undefined;
}

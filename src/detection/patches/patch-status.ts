import { isRecord } from "../../common/read.ts";
import type { StatusReport } from "../../contract/status.ts";
import { isFolder, isInside } from "../../system/folders.ts";
import { readReport, writeReport } from "../../system/report-file.ts";
import { chosenFolders } from "../../system/rom-folders.ts";
import type { SystemKind } from "../../systems/systems.ts";
import { reportOf } from "../report.ts";

/** Gives a record new values, as far as it has others. */
type Assign = (record: object, values: object) => void;

/**
 * Lets a patch change a status file's report, and stores it only when that has given something another value.
 * Tells whether it has. Without a report there is nothing to do.
 */
export function patchStatus(path: string, patch: (report: StatusReport, assign: Assign) => void): boolean {
  const content = readStatus(path);
  if (!isRecord(content) || !Array.isArray(content.systems)) return false;
  const report = reportOf(content);
  let changed = false;
  patch(report, (record, values) => {
    const fresh = Object.entries(values).filter(([name, value]) => Reflect.get(record, name) !== value);
    if (fresh.length === 0) return;
    Object.assign(record, Object.fromEntries(fresh));
    changed = true;
  });
  if (changed) writeReport(path, report);
  return changed;
}

/**
 * Whether a file lies on a drive that is away: it must not be lost for a game, as most systems keep theirs until the
 * next detection.
 */
export function isAway(file: string, kind: SystemKind, root: string): boolean {
  if (file === "") return false;
  return chosenFolders(kind, root).some(folder => isInside(file, folder) && !isFolder(folder));
}

function readStatus(path: string): unknown {
  try {
    return readReport(path);
  } catch {
    // Whoever needs the report tells what is wrong with it.
    return undefined;
  }
}

import type { StatusReport } from "../contract/status.ts";
import { nebrixMainMameFinalV5 } from "./arcade-mame.ts";
import { nebrixRutasCriticasMainOnlyV3B } from "./critical-routes.ts";
import { syncBlocks } from "./scanners/sync.ts";
import { nebrixGlobalEstadoViejoRutasMuertasV1B } from "./stale-routes.ts";

/** What every correction pass is told besides the report: the installation root and the status file. */
export interface PassPayload {
  root: string;
  outputPath: string;
}

/** Corrects its systems in the report and returns it. Some passes also store it, through `writeReport`. */
export type ReportPass = (report: StatusReport, payload: PassPayload) => StatusReport;

/** Scans a system's files and carries the result over into the report, in place. */
export type SyncBlock = (report: StatusReport, payload: PassPayload) => void;

/**
 * Corrects its system in the status file itself, through `readReport` and `writeReport`, and tells whether
 * it changed a value.
 */
export type FilePatch = (statusPath: string) => unknown;

/**
 * What the detection chain and the cache read call by name. Each feature adds its members when the program
 * starts; a step whose callee is missing is skipped.
 */
export const reportPasses: Record<string, ReportPass> = {
  nebrixMainMameFinalV5,
  nebrixRutasCriticasMainOnlyV3B,
  nebrixGlobalEstadoViejoRutasMuertasV1B,
};
export { syncBlocks };
export const filePatches: Record<string, FilePatch> = {};

import type { StatusReport } from "../contract/status.ts";

/** What every correction pass is told besides the report: the installation root and the status file. */
export interface PassPayload {
  root: string;
  outputPath: string;
}

/** Corrects its systems in the report and returns it. Some passes also store it, through `writeReport`. */
export type ReportPass = (report: StatusReport, payload: PassPayload) => StatusReport;

/** The passes that the detection chain calls, by name. The chain skips a step whose pass is missing. */
export const reportPasses: Record<string, ReportPass> = {};

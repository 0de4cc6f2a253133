import { mkdirSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { errorText } from "../common/read.ts";
import { type JsonStyle, parseAfresh, writeJson } from "./json.ts";
import { processState } from "./published.ts";

interface Held {
  reports: Map<string, { report: unknown; style?: JsonStyle }>;
}

const state = processState<{ held?: Held }>("reports", {});

/** Reads a status file; fails when it is missing or damaged. */
export function readReport(path: string): unknown {
  const held = state.held?.reports.get(path);
  return held ? held.report : parseAfresh(path);
}

export function writeReport(path: string, report: unknown, style?: JsonStyle): void {
  if (state.held) state.held.reports.set(path, { report, style });
  else writeJson(path, report, style);
}

/**
 * The ROM status cache is rewritten by some thirty passes in a row. While they run here, the report stays in
 * memory and reaches the disk once, when the run ends, however it ends; or never, when it is to be dropped.
 * The run's result stands even when it cannot be stored.
 */
export function holdReports<T>(run: () => T, atEnd: "store" | "drop" = "store"): T {
  if (state.held) return run();
  state.held = { reports: new Map() };
  try {
    return run();
  } finally {
    const { reports } = state.held;
    state.held = undefined;
    if (atEnd === "store") storeOrWarn(reports);
  }
}

/** Writes now what is held: changes from here on reach the disk only when somebody writes again. */
export function storeHeldReports(): void {
  if (!state.held) return;
  store(state.held.reports);
  state.held.reports = new Map();
}

function storeOrWarn(reports: Held["reports"]): void {
  try {
    store(reports);
  } catch (error) {
    console.warn("[Nebrix] No se pudo guardar el estado:", errorText(error));
  }
}

function store(reports: Held["reports"]): void {
  for (const [path, { report, style }] of reports) writeJson(path, report, style);
}

/** Writes a text log whole. What it reports on must not suffer when it cannot be written. */
export function writeLog(path: string, lines: readonly string[], lineEnd: "\n" | "\r\n" = "\n"): void {
  try {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, lines.join(lineEnd));
  } catch (error) {
    console.warn("[Nebrix] No se pudo escribir el registro:", path, errorText(error));
  }
}

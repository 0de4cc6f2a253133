import { errorText, type Fields } from "../common/read.ts";
import type { Result } from "../contract/answers.ts";
import { type EmulatorStart, startEmulator } from "../system/emulator.ts";
import { writeLog } from "../system/report-file.ts";

/** The answer to a launch request. The window reads `ok` and `message`; the rest tells what was started. */
export interface LaunchResult extends Result {
  [detail: string]: unknown;
}

/**
 * What a launcher makes of a request: it answers, or it passes the request on, as it was or with another
 * payload for all that follow.
 */
export type Outcome = { handled: true; result: LaunchResult } | { handled: false; payload?: Fields };

export const PASS: Outcome = { handled: false };

/** Ends the request with this answer; without one the request passes on. */
export function answered(result: LaunchResult | undefined): Outcome {
  return result ? { handled: true, result } : PASS;
}

export function refuse(message: string, details: Record<string, unknown> = {}): LaunchResult {
  return { ok: false, ...details, message };
}

/**
 * Starts a game's emulator and answers at once, without waiting for it. When the system refuses the start,
 * the answer is a failure with its reason, put into the launcher's own words where it has some.
 */
export function startGame(
  emulator: EmulatorStart,
  answer: Record<string, unknown>,
  refusal: (reason: string) => string = reason => reason,
): LaunchResult {
  try {
    startEmulator(emulator);
  } catch (error) {
    return refuse(refusal(errorText(error)));
  }
  return { ok: true, ...answer };
}

/** Writes into a log of its own why the system refused a start, below some lines about it. */
export function refusalLog(file: string, about: readonly string[] = []): (error: Error) => void {
  return error => {
    console.error("[Nebrix] No se pudo iniciar el emulador:", error.message);
    writeLog(file, [...about, errorStack(error)]);
  };
}

/** What a log says of a failure, where the answer has no more than its message. */
export function errorStack(error: unknown): string {
  return (error instanceof Error && error.stack) || String(error);
}

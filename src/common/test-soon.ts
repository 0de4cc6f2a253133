import { vi } from "vitest";

/** Waits for what a busy machine does in its own time. */
export const soon = <Result>(check: () => Result | Promise<Result>): Promise<Result> =>
  vi.waitFor(check, { timeout: 10_000 });

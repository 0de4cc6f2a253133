import type { Fields } from "../../common/read.ts";
import type { Run } from "../installer.ts";

/**
 * Runs one install into the shared RetroArch after another: they write the same folder and the same archives.
 * `look` gives the answer when there is nothing to install; it is asked again when the run's turn has come.
 */
export async function inTurn(
  run: Run,
  look: () => Promise<Fields | undefined>,
  work: () => Promise<Fields>,
): Promise<Fields> {
  return (await look()) ?? withRetroArch(run.signal, async () => (await look()) ?? work());
}

/** Does work on the shared RetroArch when nobody else does. A cancel ends the wait. */
async function withRetroArch<T>(signal: AbortSignal, work: () => Promise<T>): Promise<T> {
  const before = last;
  let release = () => {};
  const mine = new Promise<void>(done => {
    release = done;
  });
  last = before.then(() => mine);
  try {
    await untilAborted(before, signal);
    return await work();
  } finally {
    release();
  }
}

let last: Promise<void> = Promise.resolve();

async function untilAborted(turn: Promise<void>, signal: AbortSignal): Promise<void> {
  signal.throwIfAborted();
  await new Promise<void>((done, failed) => {
    const cancel = () => failed(signal.reason);
    signal.addEventListener("abort", cancel, { once: true });
    turn.then(() => {
      signal.removeEventListener("abort", cancel);
      done();
    });
  });
}

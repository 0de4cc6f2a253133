import { type ChildProcess, spawn } from "node:child_process";
import { dirname } from "node:path";

export interface EmulatorStart {
  exe: string;
  args: readonly string[];
  /** The executable's own folder when left out. */
  cwd?: string;
  /** The installation root, for launchers that pass it on as `NEBRIX_ROOT`; the others leave that unset. */
  root?: string;
  /** Told the id of the new process. */
  started?: (pid: number) => void;
  /** Told why the system refused the start, shortly after the start has failed. */
  refused?: (error: Error) => void;
  /** Called when the emulator has ended, or when it never ran. */
  ended?: () => void;
}

/** Starts an emulator on its own and returns its process id; fails when the system refuses the start. */
export function startEmulator(start: EmulatorStart): number {
  const { exe, args, cwd = dirname(exe), root, started, refused = report, ended } = start;
  let child: ChildProcess;
  try {
    child = spawn(exe, args, {
      cwd,
      detached: true,
      stdio: "ignore",
      windowsHide: false,
      env: { ...process.env, NEBRIX_ROOT: root },
    });
  } catch (error) {
    // Some refusals, such as that of a damaged program, are told at once.
    if (error instanceof Error) refused(error);
    ended?.();
    throw error;
  }
  // Node reports a refused start later, as an event; without a listener it would end this process.
  child.on("error", refused);
  if (ended) child.once("exit", ended).once("error", ended);
  child.unref();
  if (child.pid === undefined) throw new Error(`No se pudo iniciar ${exe}`);
  started?.(child.pid);
  return child.pid;
}

function report(error: Error): void {
  console.error("[Nebrix] No se pudo iniciar el emulador:", error.message);
}

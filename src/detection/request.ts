import { spawn } from "node:child_process";
import { existsSync } from "node:fs";
import { dirname, isAbsolute, join } from "node:path";
import { errorText } from "../common/read.ts";
import type { DetectionAnswer } from "../contract/answers.ts";
import type { StatusReport } from "../contract/status.ts";
import { listAhead } from "../system/folders.ts";
import { readJson, removeLeftovers, temporaryPath } from "../system/json.ts";
import type { Program } from "../system/program.ts";
import { type HeldReports, storeReports } from "../system/report-file.ts";
import { NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE } from "../system/rom-listings.ts";
import { readRomPaths } from "../system/route-store.ts";
import { entryFolders } from "../system/routes.ts";
import { runChain } from "./chain.ts";
import { scanAhead } from "./scanners/published.ts";

/** The detection that runs now. Whoever asks meanwhile gets its answer: two would write the same file. */
let running: Promise<DetectionAnswer> | undefined;

export function isDetecting(): boolean {
  return running !== undefined;
}

/** Looks for the player's games: the worker scans all folders, then the chain corrects what it found. */
export function detectRoms(program: Pick<Program, "root" | "folder">): Promise<DetectionAnswer> {
  running ??= detect(program).finally(() => {
    running = undefined;
  });
  return running;
}

async function detect({ root, folder }: Pick<Program, "root" | "folder">): Promise<DetectionAnswer> {
  const worker = join(folder, "nebrix_detect_roms_worker_v42d.js");
  const outputPath = join(root, "Data", "rom_status_v14_1.json");
  // The old list stays in place until the new one has been corrected.
  const scanPath = temporaryPath(outputPath);
  if (!existsSync(worker)) return { ok: false, message: `No existe el worker de detección: ${worker}` };
  NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE.clear();

  const stop = new AbortController();
  const ahead = prepareChain(root, stop.signal);
  const end = await runWorker(worker, root, scanPath).catch((error: unknown) => errorText(error));
  stop.abort();
  const { listings, scans } = await ahead;
  const scanned = readJson(scanPath, null);
  removeLeftovers(dirname(outputPath));
  if (typeof end === "string") {
    return { ok: false, message: `No se pudo iniciar detección en segundo plano: ${end}` };
  }
  if (end.failed && existsSync(outputPath)) return { ok: false, message: WORKER_FAILED };

  const stored: HeldReports = new Map();
  const answer = correct(() => runChain({ root, outputPath, scans }, { listings, scanned }, stored));
  try {
    await storeReports(stored);
  } catch (error) {
    // Games are started by the stored list, so the window must not show another one.
    if (answer.ok) return { ok: false, message: errorText(error) };
  }
  return answer;
}

function correct(run: () => StatusReport): DetectionAnswer {
  try {
    const report = run();
    const { availableGames = 0, totalGames = 0 } = report.summary ?? {};
    return { ok: true, report, availableGames, totalGames, backgroundWorker: true };
  } catch (error) {
    const message = error instanceof Error && error.message;
    return { ok: false, message: message || "No se pudo leer el resultado de detección." };
  }
}

const WORKER_FAILED =
  "La detección se interrumpió antes de terminar. La lista sigue como estaba; vuelve a pulsar Actualizar lista.";

/** Does what needs no report while the worker is busy: the chain holds up the whole program. */
async function prepareChain(root: string, stop: AbortSignal) {
  const listings = await listAhead([...romFolders(root), join(root, "Engine")], stop);
  return { listings, scans: await scanAhead(root, listings) };
}

/** Where the player's games lie: the internal folder and those that the player chose. */
function romFolders(root: string): string[] {
  const chosen = Object.values(readRomPaths(root)).flatMap(entry =>
    entryFolders(entry, { fields: ["path"] }),
  );
  return [join(root, "Roms"), ...chosen.filter(isAbsolute)];
}

/** Runs the worker as a plain script of the program's own runtime, and fails when it cannot start. */
function runWorker(script: string, root: string, output: string): Promise<{ failed: boolean }> {
  return new Promise((done, refuse) => {
    const child = spawn(process.execPath, [script], {
      cwd: root,
      env: { ...process.env, ELECTRON_RUN_AS_NODE: "1", NEBRIX_ROOT: root, NEBRIX_STATUS_FILE: output },
      stdio: "ignore",
      windowsHide: true,
    });
    // A worker that outlived the program would leave its report without the corrections.
    const end = () => void child.kill();
    process.once("exit", end);
    child.once("error", refuse);
    child.once("exit", status => done({ failed: status !== 0 }));
    child.once("close", () => process.off("exit", end));
  });
}

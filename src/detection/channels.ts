import { answering, type Program } from "../system/program.ts";
import { detectHere } from "./backup/detector.ts";
import { readStatusCache } from "./cache-read.ts";
import { detectEngines } from "./engines.ts";
import { detectRoms } from "./request.ts";

export function registerDetection(program: Program): void {
  const { root } = program;
  program.handle(
    "detect-engines",
    answering(() => detectEngines(root)),
  );
  program.handle(
    "get-rom-status-cache-v40g",
    answering(() => readStatusCache(root)),
  );
  program.handle(
    "detect-roms",
    answering(() => detectRoms(program)),
  );
}

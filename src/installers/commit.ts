import { lstatSync, mkdirSync, readdirSync, renameSync, rmdirSync } from "node:fs";
import { rm } from "node:fs/promises";
import { dirname, join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

/** Removes a file or a folder with all that is in it. What somebody still holds stays; it does no harm. */
export async function remove(path: string): Promise<void> {
  await rm(path, { recursive: true, force: true, maxRetries: 3, retryDelay: 100 }).catch(() => undefined);
}

/** Whether anything, even a broken link, bears this name. */
export function exists(path: string): boolean {
  return lstatSync(path, { throwIfNoEntry: false }) !== undefined;
}

/**
 * Whether a package may be put at this place: nothing is there, or only folders without a single file, which
 * other features create ahead of an install.
 */
export function isVacant(path: string): boolean {
  const found = lstatSync(path, { throwIfNoEntry: false });
  if (!found) return true;
  return found.isDirectory() && readdirSync(path).every(name => isVacant(join(path, name)));
}

/**
 * Moves a finished folder to a place that must be vacant. `occupied` is the message when it is not, which is
 * tested right before each try: nothing that is there is ever replaced. `beforeTry` is the last cancel test.
 */
export async function moveFolder(
  from: string,
  to: string,
  occupied: string,
  beforeTry?: () => void,
): Promise<void> {
  mkdirSync(dirname(to), { recursive: true });
  await patiently(() => {
    if (!isVacant(to)) throw new Error(occupied);
    beforeTry?.();
    removeEmptyFolders(to);
    renameSync(from, to);
  });
}

/**
 * Moves a finished file to a place beside it. That must still be free, else `occupied` is thrown; without such a
 * message the file takes the place of one that is there.
 */
export async function moveFile(
  from: string,
  to: string,
  occupied: string | undefined,
  beforeTry?: () => void,
): Promise<void> {
  await patiently(() => {
    if (occupied !== undefined && exists(to)) throw new Error(occupied);
    beforeTry?.();
    renameSync(from, to);
  });
}

/** Removes a folder tree that holds no file; fails as soon as it holds one. */
function removeEmptyFolders(path: string): void {
  if (!exists(path)) return;
  for (const name of readdirSync(path)) removeEmptyFolders(join(path, name));
  rmdirSync(path);
}

/** A virus scanner often holds freshly unpacked files for a moment, so a refused step is tried again. */
async function patiently(step: () => void): Promise<void> {
  for (const pause of [100, 250, 500, 1000, 2000]) {
    try {
      return step();
    } catch (error) {
      if (!HELD.has((error as NodeJS.ErrnoException).code ?? "")) throw error;
      await wait(pause);
    }
  }
  step();
}

const HELD = new Set(["EPERM", "EACCES", "EBUSY"]);

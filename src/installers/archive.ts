import { renameSync } from "node:fs";
import { remove } from "./commit.ts";
import type { Run } from "./installer.ts";
import { type Pin, verifies } from "./verify.ts";

/** A file of a release: where it is to be had and what it must be. */
export interface ReleaseFile {
  url: string;
  /** Left out where neither is known; such a file is refused. */
  pin?: Pin;
}

export interface CachedArchive {
  /** Where the verified archive is kept for later runs. */
  cache: string;
  pin: Pin | undefined;
  /** Downloads the archive to the given place. */
  fetch(file: string): Promise<void>;
  /** What is said when the download is not the pinned file. */
  mismatch: string;
}

/** The path of a verified archive: the one kept by an earlier run, else a fresh one. */
export async function cachedArchive(
  run: Run,
  { cache, pin, fetch, mismatch }: CachedArchive,
): Promise<string> {
  if (await verifies(cache, pin, run.signal)) return cache;
  const part = `${cache}.part`;
  await remove(cache);
  await remove(part);
  try {
    await fetch(part);
    run.signal.throwIfAborted();
    if (!(await verifies(part, pin, run.signal))) throw new Error(mismatch);
    renameSync(part, cache);
  } finally {
    await remove(part);
  }
  return cache;
}

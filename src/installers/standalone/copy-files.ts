import { copyFile, mkdir } from "node:fs/promises";
import { dirname, join } from "node:path";
import { sha256Of } from "../../system/digest.ts";

export interface Copying {
  /** Ends the copying between two files. */
  signal: AbortSignal;
  /** Told how many files are there by now. */
  copied(count: number): void;
  /** What is said when a copy is not the same. */
  damaged(file: string): string;
}

/** Copies files, given by their paths below the one folder, to the same paths below the other. */
export async function copyFiles(
  from: string,
  to: string,
  files: readonly string[],
  { signal, copied, damaged }: Copying,
): Promise<void> {
  for (const [index, file] of files.entries()) {
    signal.throwIfAborted();
    const [source, copy] = [join(from, file), join(to, file)];
    await mkdir(dirname(copy), { recursive: true });
    await copyFile(source, copy);
    if ((await sha256Of(copy)) !== (await sha256Of(source))) throw new Error(damaged(file));
    copied(index + 1);
  }
  signal.throwIfAborted();
}

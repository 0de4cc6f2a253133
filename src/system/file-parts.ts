import { closeSync, openSync, readFileSync, readSync } from "node:fs";

/** Reads a stretch of a file; shorter than asked for where the file ends. */
export type ReadPart = (position: number, length: number) => Buffer;

/**
 * For files from outside, of which only a few bytes matter. A file that cannot be read, or whose own numbers
 * lead out of what there is to read, gives nothing.
 */
export function readParts<T>(path: string, use: (read: ReadPart) => T): T | undefined {
  let file: number | undefined;
  try {
    const opened = openSync(path, "r");
    file = opened;
    return use((position, length) => {
      const part = Buffer.allocUnsafe(length);
      return part.subarray(0, readSync(opened, part, 0, length, position));
    });
  } catch {
    return undefined;
  } finally {
    if (file !== undefined) closeSync(file);
  }
}

/** The lines of another program's settings; none where that has not written any yet. */
export function linesOf(path: string): string[] {
  try {
    return readFileSync(path, "utf8").split(/\r?\n/);
  } catch {
    return [];
  }
}

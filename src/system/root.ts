import { dirname, resolve } from "node:path";

/** The folder of the program's scripts. Each is built as one file, so its own folder is that folder. */
export function programFolder(): string {
  return __dirname;
}

/**
 * The installation root: the folder with `Config`, `Data`, `Roms`, `Engine` and the program folder.
 * The start of the program puts it into `NEBRIX_ROOT`, so that every script and child sees the same one.
 */
export function nebrixRootBaseV1(): string {
  return resolve(process.env.NEBRIX_ROOT || dirname(programFolder()));
}

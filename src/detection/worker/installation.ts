import { join, resolve } from "node:path";
import { type Fields, recordOf, recordsOf, textOf } from "../../common/read.ts";
import { isFolder, walkEntries } from "../../system/folders.ts";
import { readJson } from "../../system/json.ts";
import { readRomPaths, type Store } from "../../system/route-store.ts";
import type { Entry } from "../../system/run.ts";
import { catalogueFile, enginePathsFile } from "../../system/stored-files.ts";

/** What the scan of an installation reads before it looks at any game. */
export interface Installation {
  root: string;
  /** The folder of the internal ROM folders. */
  roms: string;
  catalogue: Fields;
  /** The ROM folders that the user chose. */
  routes: Store;
  /** The executables that the user chose. */
  enginePaths: Store;
}

export function readInstallation(root: string): Installation {
  return {
    root,
    roms: join(root, "Roms"),
    catalogue: recordOf(readJson(catalogueFile(root))),
    routes: readRomPaths(root),
    enginePaths: recordOf(readJson(enginePathsFile(root))),
  };
}

/** The candidates that are folders, each once whatever its letter case; relative ones lie below the root. */
export function existingFolders(candidates: readonly string[], root: string): string[] {
  const folders = new Map<string, string>();
  for (const candidate of candidates) {
    if (candidate.trim() === "") continue;
    const folder = resolve(root, candidate.trim());
    const key = folder.toLowerCase();
    if (!folders.has(key) && isFolder(folder)) folders.set(key, folder);
  }
  return [...folders.values()];
}

/** Everything below a folder that is no folder itself, links included, in the order of its listing. */
export function filesBelow(folder: string): Entry[] {
  return walkEntries(folder, { accept: entry => entry.kind !== "folder" });
}

/** The games of a catalogue system by their ids; of two with the same id the later one counts. */
export function gamesById(system: Fields | undefined): Map<string, Fields> {
  return new Map(recordsOf(system?.games).map(game => [textOf(game.id), game]));
}

/** What a system says about the folders that a pass of its own looked through. */
export function folderFields(folders: readonly string[], files: readonly unknown[], usual: string) {
  return {
    folder: folders[0] ?? usual,
    folderExists: folders.length > 0,
    folderSource: folders.length > 0 ? "external/internal" : "missing",
    scannedFiles: files.length,
  };
}

import { processState } from "./published.ts";

/** The names of the files that lie directly in one folder. */
export interface FolderFiles {
  folder: string;
  names: string[];
}

/**
 * Every file below a ROM folder, by the folder's absolute path in lower case: a launch lists a folder once
 * and finds its next games there. A detection forgets it all, since that is when the user has changed files.
 */
export const NEBRIX_V42B_FINDGAMEFILE_FAST_CACHE = processState(
  "rom-listings",
  new Map<string, FolderFiles[]>(),
);

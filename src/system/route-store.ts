import { isRecord, recordOf, textOf } from "../common/read.ts";
import { inTurns } from "../common/turns.ts";
import { isRouteOf, SYSTEM_KINDS } from "../systems/systems.ts";
import { parseFile, readJson, writeJsonPatiently } from "./json.ts";
import { enginePathsFile, olderRomPathsFile, romPathsFile } from "./stored-files.ts";

/**
 * The two small stores of the user's own places: a ROM folder per system and an executable per engine.
 * They are read afresh on every use and written whole on every change.
 */
export type Store = Record<string, unknown>;

/** Fails when the file exists and is damaged: whoever saves afterwards would wipe the user's choices. */
export function loadExternalRomPathsV14_6(): Store {
  return withOlder(loadStore(romPathsFile()));
}

/** The older table is only read: what was given up of it stands as null in this one. */
function saveRomPaths(table: Store): Promise<void> {
  const givenUp = Object.fromEntries(Object.keys(olderRomPaths()).map(key => [key, null]));
  return writeJsonPatiently(romPathsFile(), joined(table, givenUp));
}

export function loadExternalEnginePathsV14_5(): Store {
  return loadStore(enginePathsFile());
}

function saveEnginePaths(store: Store): Promise<void> {
  return writeJsonPatiently(enginePathsFile(), store);
}

/** Saves the store that an edit has made of the one on the disk, and gives the edit's answer. */
export const changeRomPaths = changeOf(loadExternalRomPathsV14_6, saveRomPaths);
export const changeEnginePaths = changeOf(loadExternalEnginePathsV14_5, saveEnginePaths);

/** One change waits for the other: a save may take a while, and the next one must not miss what it brings. */
function changeOf(load: () => Store, save: (store: Store) => Promise<void>) {
  const inTurn = inTurns();
  return <Answer extends { paths: Store }>(edit: (paths: Store) => Answer): Promise<Answer> =>
    inTurn(async () => {
      const answer = edit(load());
      await save(answer.paths);
      return answer;
    });
}

/** The route table for those who only read it: a missing or damaged one is empty. */
export function readRomPaths(root?: string): Store {
  return withOlder(recordOf(readJson(romPathsFile(root))), root);
}

function withOlder(table: Store, root?: string): Store {
  const entries = Object.entries(joined(table, olderRomPaths(root)));
  return Object.fromEntries(entries.filter(([, entry]) => entry !== null));
}

/** The entries of a table and, behind them, those that only the other one has. */
function joined(table: Store, other: Store): Store {
  return { ...table, ...other, ...table };
}

/**
 * Only the NES and the Naomi have always had games in the folders of an older version's table too. For the others it
 * must not count again: it would hide what the player has put into `Roms` since.
 */
function olderRomPaths(root?: string): Store {
  const entries = Object.entries(recordOf(readJson(olderRomPathsFile(root))))
    .filter(([key, entry]) => !NOT_IN_OLDER.some(kind => isRouteOf(kind, key, entry)))
    // In this form settings show it.
    .map(([key, entry]) => [key, isRecord(entry) ? entry : { path: entry }]);
  return Object.fromEntries(entries);
}

const NOT_IN_OLDER = SYSTEM_KINDS.filter(kind => !["nes", "naomi"].includes(kind));

/** The key of a system's route. Accented letters vanish, unlike in a clean key: stored tables rely on it. */
export function normalizeSystemIdV14_6(value: unknown): string {
  return textOf(value)
    .toLowerCase()
    .replace(/[^a-z0-9]/g, "");
}

export function normalizeEngineIdV14_5(value: unknown): string {
  return textOf(value).trim().toLowerCase();
}

function loadStore(path: string): Store {
  try {
    const content = parseFile(path);
    if (isRecord(content)) return content;
  } catch (error) {
    if (isMissing(error)) return {};
    if (!(error instanceof SyntaxError)) throw error;
  }
  throw new Error(`El archivo ${path} está dañado. Corrígelo o bórralo; Nebrix no lo ha modificado.`);
}

function isMissing(error: unknown): boolean {
  return error instanceof Error && "code" in error && error.code === "ENOENT";
}

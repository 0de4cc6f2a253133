import { isAbsolute, join } from "node:path";
import { firstFound } from "../common/find.ts";
import { remembering } from "../common/remember.ts";
import { distinct, extensionOf, lastComponent, stemOf } from "../common/text.ts";
import { isFile, isInsideOne, walkEntries } from "../system/folders.ts";
import { isGameFile, type SystemKind } from "../systems/systems.ts";

type FindSet = (names: readonly string[]) => string | undefined;

/**
 * Finds the first of a game's sets: one that is named with its place, else in the folders of its board, else below
 * them. The emulator knows sets by their names, so none may have another one, but either kind of archive will do. The
 * disc that some need it finds by itself, beside the set.
 */
export function boardSets(kind: SystemKind, folders: readonly string[]): FindSet {
  const isSet = (path: string) => isGameFile(kind, path) && isFile(path);
  const placesTo = remembering((depth: number) => {
    const files = folders.flatMap(folder => walkEntries(folder, { depth }));
    return new Map(files.map(({ name, folder }) => placeOf(name, folder)).reverse());
  });
  return names => {
    const placed = names.find(name => isAbsolute(name) && isInsideOne(name, folders) && isSet(name));
    if (placed) return placed;
    const sets = distinct(names.flatMap(filesOf));
    return firstFound([0, DEPTH], depth => sets.map(name => placesTo(depth).get(name) ?? "").find(isSet));
  };
}

const DEPTH = 8;

/** Flycast knows sets in small letters alone, in which Windows finds their files too. */
function placeOf(name: string, folder: string): [name: string, path: string] {
  return [name.toLowerCase(), join(folder, name.toLowerCase())];
}

/** The files that a set may be; some are named without their type. */
function filesOf(name: string): string[] {
  const file = lastComponent(name).toLowerCase();
  const type = extensionOf(file);
  return ARCHIVES.includes(type) || type === "" ? ARCHIVES.map(other => stemOf(file) + other) : [file];
}

const ARCHIVES = [".zip", ".7z"];

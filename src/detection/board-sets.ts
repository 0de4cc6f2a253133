import { dirname, isAbsolute, join } from "node:path";
import { firstFound } from "../common/find.ts";
import { remembering } from "../common/remember.ts";
import { distinct, extensionOf, lastComponent, stemOf } from "../common/text.ts";
import { isFile, walkEntries } from "../system/folders.ts";
import { isGameFile, type SystemKind } from "../systems/systems.ts";

type FindSet = (names: readonly string[]) => string | undefined;

/**
 * Finds the first of a game's sets in the folders of its board, and else below them. The emulator knows sets by their
 * names, so none may have another one, but either kind of archive will do. The disc that some need it finds by itself,
 * beside the set.
 */
export function boardSets(kind: SystemKind, folders: readonly string[], levels = 8): FindSet {
  const byName = remembering((depth: number) => {
    const files = folders.flatMap(folder => walkEntries(folder, { depth }));
    return new Map(files.map(({ name, path }) => [name.toLowerCase(), path] as const).reverse());
  });
  return names => {
    const sets = distinct(names.flatMap(archivesOf)).filter(name => isGameFile(kind, name));
    const find = (depth: number) => firstFound(sets, name => byName(depth).get(name.toLowerCase()));
    const file = firstFound([0, levels], find);
    return file && inSmallLetters(file);
  };
}

/** A set may be packed otherwise than its name says. */
function archivesOf(path: string): string[] {
  const name = lastComponent(path);
  return ARCHIVES.includes(extensionOf(name)) ? ARCHIVES.map(type => stemOf(name) + type) : [name];
}

const ARCHIVES = [".zip", ".7z"];

/** Flycast knows sets in small letters alone. Windows finds their files by any. */
function inSmallLetters(path: string): string {
  const known = join(dirname(path), lastComponent(path).toLowerCase());
  return isFile(known) ? known : path;
}

/** The same for the first Naomi, whose sets may also be named without their type, or by their whole paths. */
export function naomiSets(folders: readonly string[], levels?: number): FindSet {
  const findSet = boardSets("naomi", folders, levels);
  return names =>
    names.find(name => isAbsolute(name) && isGameFile("naomi", name) && isFile(name)) ??
    findSet(names.map(name => (extensionOf(name) === "" ? `${name}.zip` : name)));
}

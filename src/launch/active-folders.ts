import { isAbsolute, join, resolve } from "node:path";
import { own } from "../common/read.ts";
import { isFolder, isInside } from "../system/folders.ts";
import { readRomPaths } from "../system/route-store.ts";
import { nameKeys, type RouteRule, routeFolders } from "../system/routes.ts";
import { isNamed, mentions, type Names } from "./names.ts";

/** How a launcher knows the folders in which its games may lie. */
export interface ActiveRoute extends RouteRule {
  /** Whether the entries of the table's member `routes` count as well. */
  routes?: boolean;
  /** Keys whose entries come before all others. */
  first?: readonly string[];
  /** The system's folders below `Roms`. */
  internal: readonly string[];
}

/** The existing folders of a system: those that the user chose, then the internal ones. */
export function activeFolders(
  { routes, first = [], internal, ...rule }: ActiveRoute,
  root: string,
): string[] {
  const table = readRomPaths(root);
  const preferred = Object.fromEntries(first.map(key => [key, own(table, key)]));
  const tables = [preferred, table, ...(routes ? [table.routes] : [])];
  const chosen = tables.flatMap(entries => routeFolders(entries, rule));
  return existingFolders([...chosen, ...internalFolders(internal, root)], root);
}

export function internalFolders(names: readonly string[], root: string): string[] {
  return names.map(name => join(root, "Roms", name));
}

/** Each existing folder once, whatever the letter case; relative ones lie below the installation. */
export function existingFolders(folders: readonly string[], root: string): string[] {
  const paths = folders.map(folder => folder.trim()).filter(Boolean);
  return unique(paths.map(folder => resolve(root, folder)).filter(isFolder));
}

/** The first of those texts that differ only in letter case. */
export function unique(texts: readonly string[]): string[] {
  const known = new Set<string>();
  return texts.filter(text => {
    const key = text.toLowerCase();
    return !known.has(key) && known.add(key);
  });
}

/** Every absolute path at or below an entry that is the system's, however deep the table holds it. */
export function foldersBelow(table: unknown, names: Names, fields: readonly string[]): string[] {
  const search = (value: unknown, belongs: boolean): string[] => {
    if (typeof value === "string") return belongs && isAbsolute(value.trim()) ? [value] : [];
    if (typeof value !== "object" || value === null) return [];
    return Object.entries(value).flatMap(([key, member]) => {
      const keys = nameKeys(member, fields, key);
      if (mentions(keys, names.never)) return [];
      return search(member, belongs || isNamed(keys, names));
    });
  };
  return search(table, false);
}

export function liesInside(file: string, folders: readonly string[]): boolean {
  return folders.some(folder => isInside(file, folder));
}

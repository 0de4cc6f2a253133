import { type Fields, textOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";
import { nameKeys } from "../system/routes.ts";

/** By what a system is told among the clean keys of its names. */
export interface Names {
  /** Whole names. */
  exactly?: readonly string[];
  /** Words inside a name. */
  words?: readonly string[];
  /** Words that belong to another system, whatever else is named. */
  never?: readonly string[];
}

export function isNamed(keys: readonly string[], names: Names): boolean {
  if (mentions(keys, names.never)) return false;
  return keys.some(key => names.exactly?.includes(key)) || mentions(keys, names.words);
}

export function mentions(keys: readonly string[], words: readonly string[] = []): boolean {
  return keys.some(key => words.some(word => key.includes(word)));
}

/** The first system that one of the fields names; when none is named, the first whose folder bears the name. */
export function findSystem(
  systems: readonly Fields[],
  names: Names,
  fields: readonly string[],
): Fields | undefined {
  const folderOf = (system: Fields) => cleanKey(lastComponent(textOf(system.folder)));
  return (
    systems.find(system => isNamed(nameKeys(system, fields), names)) ??
    systems.find(system => isNamed([...nameKeys(system, fields), folderOf(system)], names))
  );
}

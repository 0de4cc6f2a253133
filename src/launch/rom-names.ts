import { relative } from "node:path";
import { textsOf } from "../common/read.ts";
import { extensionOf } from "../common/text.ts";
import { entriesOf, isFile, isInside } from "../system/folders.ts";
import { SYSTEMS, type SystemKind } from "../systems/systems.ts";

/** Whether a path leads to a file of one of the system's types. */
export function isRomOf(kind: SystemKind, path: string): boolean {
  return SYSTEMS[kind].files.includes(extensionOf(path)) && isFile(path);
}

/** The texts that may name a game's file, lists laid flat, in order. */
export function namesIn(values: readonly unknown[]): string[] {
  return values
    .flatMap(textsOf)
    .map(text => text.trim())
    .filter(text => text !== "undefined" && text !== "null");
}

/** What an emulator is given for a path: the file itself, or the first disc image in a game's own folder. */
function playable(path: string): string | undefined {
  if (isFile(path)) return path;
  return entriesOf(path)?.find(({ kind, name }) => kind === "file" && /\.chd$/i.test(name))?.path;
}

/** The folders on the way to a file and its own name. Those above the installation say nothing about a game. */
export function foldersOf(path: string, root: string): string[] {
  const way = isInside(path, root) ? relative(root, path) : path;
  return way.split(/[\\/]+/).filter(Boolean);
}

/** The first of these places that holds something to play. */
export function firstPlayable(places: readonly string[]): string | undefined {
  for (const place of places) {
    const file = playable(place);
    if (file) return file;
  }
  return undefined;
}

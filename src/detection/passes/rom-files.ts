import { join, resolve } from "node:path";

import { extensionOf } from "../../common/text.ts";
import { walkEntries } from "../../system/folders.ts";
import { SYSTEMS, type SystemKind } from "../../systems/systems.ts";

export interface RomFile {
  path: string;
  name: string;
  /** The path below the system's folder, or below the inner one of two such folders. */
  place: string;
}

/** A system's files in the order in which its folders list them, each once. */
export function listRoms(
  kind: SystemKind,
  folders: readonly string[],
  root: string,
  depth: number,
): RomFile[] {
  const extensions = new Set<string>(SYSTEMS[kind].files);
  const files = new Map<string, RomFile>();
  for (const folder of folders.map(text => resolve(root, text))) {
    const start = join(folder, "x").length - 1;
    const entries = walkEntries(folder, {
      depth,
      accept: ({ name, kind }) => kind === "file" && extensions.has(extensionOf(name)),
    });
    for (const { path, name } of entries) {
      const place = path.slice(start);
      const known = files.get(path.toLowerCase());
      if (!known) files.set(path.toLowerCase(), { path, name, place });
      else if (place.length < known.place.length) known.place = place;
    }
  }
  return [...files.values()];
}

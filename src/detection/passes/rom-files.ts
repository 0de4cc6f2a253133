import { join, resolve } from "node:path";
import { SYSTEM_FILES, SYSTEM_FOLDERS } from "../../common/system-folders.ts";
import { distinct, extensionOf, lastComponent } from "../../common/text.ts";
import { walkEntries } from "../../system/folders.ts";
import { readRomPaths } from "../../system/route-store.ts";
import { nestedRouteFolders, type RouteRule } from "../../system/routes.ts";
import { isRouteOf } from "../identity.ts";
import { usualPlaces } from "../names/usual-names.ts";

/** The systems whose folders and files have their place in the common tables. */
export type PlacedSystem = keyof typeof SYSTEM_FILES;

export interface ActiveFolders {
  source: "external" | "internal";
  /** As the user's table or the installation names them, whether they exist or not. */
  folders: string[];
}

/**
 * The folders that the user chose for a system, at any depth of the route table; without any, all internal
 * ones. A chosen folder that is gone does not bring the internal ones back.
 */
export function activeFolders(
  kind: PlacedSystem,
  root: string,
  route: Partial<RouteRule> = {},
): ActiveFolders {
  const external = nestedRouteFolders(readRomPaths(root), {
    entry: (key, value) => isRouteOf(kind, key, value),
    fields: ["path", "folder", "romPath", "romsPath", "externalPath", "selectedPath"],
    bareText: false,
    ...route,
  });
  if (external.length > 0) return { source: "external", folders: external };
  const internal = SYSTEM_FOLDERS[kind].map(name => join(root, "Roms", name));
  return { source: "internal", folders: distinct(internal) };
}

export interface RomFile {
  path: string;
  name: string;
  /** The path below the system's folder, or below the inner one of two such folders. */
  place: string;
  /** The same as it is on the disk, whatever the file is known as. */
  from: string;
}

/** A system's files in the order in which its folders list them, each once. */
export function listRoms(
  kind: PlacedSystem,
  folders: readonly string[],
  root: string,
  depth: number,
): RomFile[] {
  const extensions = new Set<string>(SYSTEM_FILES[kind]);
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
      if (!known) files.set(path.toLowerCase(), { path, name, place, from: place });
      else if (place.length < known.place.length) Object.assign(known, { place, from: place });
    }
  }
  const found = [...files.values()];
  const places = usualPlaces(
    kind,
    root,
    found.map(({ place }) => place),
  );
  return found.map((file, index) => {
    const place = places[index] ?? "";
    return { ...file, place, name: lastComponent(place) };
  });
}

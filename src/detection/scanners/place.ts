import { join, resolve } from "node:path";
import { SYSTEM_FILES, SYSTEM_FOLDERS } from "../../common/system-folders.ts";
import { extensionOf, lastComponent } from "../../common/text.ts";
import { fileSize, isFolder, type WalkOptions, walkEntries } from "../../system/folders.ts";
import { readRomPaths } from "../../system/route-store.ts";
import { nestedRouteFolders, type RouteRule, routeFolders } from "../../system/routes.ts";
import { isRouteOf } from "../identity.ts";
import { usualPlaces } from "../names/usual-names.ts";

export type ScannedSystem =
  ("gamegear" | "dreamcast" | "segacd" | "genesis" | "mastersystem" | "n3ds") | ("ps1" | "ps2" | "psp");

export interface Route {
  folder: string;
  source: "external" | "internal";
  externalConfigured: boolean;
  exists: boolean;
}

/** The folder that the user chose, whether it exists or not, else the first internal one that does. */
export function activeRoute(kind: ScannedSystem | "ps3", root: string, table: "nested" | "flat"): Route {
  const rule: RouteRule = {
    entry: (key, value) => isRouteOf(kind, key, value),
    fields: FIELDS,
    take: "first",
  };
  const find = table === "nested" ? nestedRouteFolders : routeFolders;
  const [chosen] = find(readRomPaths(root), rule);
  const internal = SYSTEM_FOLDERS[kind].map(name => join(root, "Roms", name));
  const folder =
    chosen === undefined ? (internal.find(isFolder) ?? internal[0] ?? "") : resolve(root, chosen.trim());
  const externalConfigured = chosen !== undefined;
  return {
    folder,
    source: externalConfigured ? "external" : "internal",
    externalConfigured,
    exists: isFolder(folder),
  };
}

const FIELDS = "path externalPath folder romPath directory selectedPath activePath value".split(" ");

export interface FileRecord {
  full: string;
  /** The path below the system's folder. */
  relative: string;
  name: string;
  /** The name of the folder in which it lies. */
  parent: string;
  /** In lower case, with its dot. */
  ext: string;
  /** 0 also for what cannot be read. */
  size: number;
}

/**
 * The files below a folder that have one of the system's extensions, and a test whether there is a file at a path,
 * here or elsewhere, that is not empty. It can be asked about any path.
 */
export function listFiles(kind: ScannedSystem, root: string, folder: string, walk: WalkOptions) {
  const extensions = new Set<string>(SYSTEM_FILES[kind]);
  const all = walkEntries(folder, walk);
  const start = join(folder, "x").length - 1;
  const own = all.filter(({ name }) => extensions.has(extensionOf(name)));
  const places = usualPlaces(
    kind,
    root,
    own.map(({ path }) => path.slice(start)),
  );
  const files = own.map((entry, index): FileRecord => {
    const { path } = entry;
    const relative = places[index] ?? "";
    const isRenamed = relative !== path.slice(start);
    const parent = isRenamed ? "" : lastComponent(entry.folder);
    let size: number | undefined;
    return {
      ...{ full: path, relative, name: lastComponent(relative), parent, ext: extensionOf(path) },
      // Asking for the sizes takes longer than listing the folder, and not all of them are wanted.
      get size() {
        size ??= fileSize(path) ?? 0;
        return size;
      },
    };
  });

  let known: Map<string, string> | undefined;
  const isThere = (path: string) => {
    known ??= new Map(all.map(entry => [entry.path.toLowerCase(), entry.path]));
    return Boolean(fileSize(known.get(path.toLowerCase()) ?? (isLocal(path) ? path : "")));
  };
  return { files, isThere };
}

/** Windows logs in to another computer when it is asked for a path there, and its devices answer like files. */
function isLocal(path: string): boolean {
  return /^(?:[a-z]:)?[\\/](?![\\/])/i.test(path) && !DEVICE.test(path);
}

const DEVICE = /[\\/](?:con|prn|aux|nul|com\d|lpt\d)(?=[.\\/]|$)/i;

/** The place of a file's extension in the order in which the system's files are preferred. */
export function filePriority(kind: ScannedSystem, { ext }: FileRecord): number {
  const extensions: readonly string[] = SYSTEM_FILES[kind];
  return extensions.indexOf(ext);
}

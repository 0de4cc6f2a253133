import { mkdirSync, rmdirSync, rmSync } from "node:fs";
import { copyFile, mkdir } from "node:fs/promises";
import { basename, dirname, join, relative } from "node:path";
import { sha256Of } from "../../system/digest.ts";
import { type Entry, walkEntries } from "../../system/folders.ts";
import { exists, isVacant, moveFile, moveFolder, remove } from "../commit.ts";

interface RetroArchPlace {
  /** The unpacked RetroArch, and the unpacked core that goes with it. */
  fresh: string;
  core: string;
  to: string;
  /** What is said when the place is no longer free. */
  occupied: string;
  /** The last cancel test, right before the move. */
  beforeMove?(): void;
}

/** Moves a new RetroArch together with its core into place, all at once. */
export async function placeRetroArch({
  fresh,
  core,
  to,
  occupied,
  beforeMove,
}: RetroArchPlace): Promise<void> {
  const cores = join(fresh, "cores");
  await mkdir(cores, { recursive: true });
  await copyFile(core, join(cores, basename(core)));
  await moveFolder(fresh, to, occupied, beforeMove);
}

interface CorePlace {
  /** The unpacked core. */
  from: string;
  to: string;
  /** What is said when somebody has put a file there in the meantime. */
  occupied: string;
  /** What is said when the copy is not the same. */
  damaged: string;
  /** The last cancel test, right before the core gets its name. */
  beforeMove?(): void;
  /** Takes the place of a file that is there. */
  replace?: boolean;
  /** Ends the name of the copy until it is whole. */
  unfinished?: string;
}

/** Copies a core to its place. It gets its name when it is whole, so that no half core is ever taken for one. */
export async function placeCore(core: CorePlace): Promise<void> {
  const { from, to, occupied, damaged, beforeMove, replace, unfinished = UNFINISHED } = core;
  if (!replace && exists(to)) throw new Error(occupied);
  mkdirSync(dirname(to), { recursive: true });
  const copy = to + unfinished;
  await remove(copy);
  try {
    await copyFile(from, copy);
    if ((await sha256Of(copy)) !== (await sha256Of(from))) throw new Error(damaged);
    await moveFile(copy, to, replace ? undefined : occupied, beforeMove);
  } finally {
    await remove(copy);
  }
}

const UNFINISHED = ".nebrix_v12_tmp";

interface Merge {
  /** Ends the copying between two files. */
  signal: AbortSignal;
  /** Looks at what is already there and throws when it may not be; otherwise it is left as it is. */
  meet?(entry: Entry, place: string): Promise<void>;
  /** Gets the path of everything that the merge creates. */
  created?: string[];
}

/**
 * Moves the files of an unpacked RetroArch that are missing in a folder to it, all at once where it holds none.
 * Otherwise `retroarch.exe` comes last: where it is, all the rest is there as well.
 */
export async function mergeRetroArch(from: string, to: string, merge: Merge): Promise<void> {
  const { signal, meet, created = [] } = merge;
  const entries = walkEntries(from, { accept: ({ kind }) => kind === "file" || kind === "folder" });
  const isProgram = (entry: Entry) => entry.folder === from && entry.name.toLowerCase() === "retroarch.exe";
  const ordered = [...entries.filter(entry => !isProgram(entry)), ...entries.filter(isProgram)];
  const placeOf = (entry: Entry) => join(to, relative(from, entry.path));
  signal.throwIfAborted();
  if (isVacant(to)) {
    await moveFolder(from, to, `Ya existe ${to}`);
    created.push(to, ...ordered.map(placeOf));
    return;
  }
  for (const entry of ordered) {
    signal.throwIfAborted();
    const place = placeOf(entry);
    if (exists(place)) {
      await meet?.(entry, place);
      continue;
    }
    if (entry.kind === "folder") await mkdir(place);
    else await moveFile(entry.path, place, `Ya existe ${place}`);
    created.push(place);
  }
}

/** Takes back what a merge created: its files, and its folders where nobody has put anything into them. */
export function takeBack(created: readonly string[]): void {
  for (const path of created.toReversed()) {
    try {
      rmSync(path, { force: true });
    } catch {
      try {
        rmdirSync(path);
      } catch {
        // Something else lies in it by now, or somebody holds it: it stays.
      }
    }
  }
}

import { mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { copyFile, mkdir } from "node:fs/promises";
import { basename, dirname, join } from "node:path";
import { RENAME_FILE } from "../../contract/installing.ts";
import { sha256Of } from "../../system/digest.ts";
import { entriesOf, fileSize, isFolder } from "../../system/folders.ts";
import { patiently } from "../../system/move.ts";
import type { Entry } from "../../system/run.ts";
import { exists, isVacant, moveFile, moveFolder, type Placed, remove } from "../commit.ts";

/**
 * Whether a new RetroArch may go to this place. Users put firmware there ahead of it, where the program itself asks
 * for it, and one that only lacks its program is completed; anything else is somebody's own.
 */
export function isFreeForRetroArch(folder: string): boolean {
  if (isVacant(folder)) return true;
  if (!isFolder(folder) || fileSize(join(folder, PROGRAM))) return false;
  const mayStay = (name: string) => ["system", PROGRAM].includes(name.toLowerCase());
  return (
    lacksOnlyProgram(folder) ||
    readdirSync(folder).every(name => mayStay(name) || isVacant(join(folder, name)))
  );
}

/** An install was cut off, or a virus scanner has taken the program, which leaves its settings beside itself. */
function lacksOnlyProgram(folder: string): boolean {
  return exists(join(folder, ARRIVING)) || exists(join(folder, "retroarch.cfg"));
}

/** Adds an unpacked core to an unpacked RetroArch, so that both get into place together. */
export async function includeCore(core: string, fresh: string): Promise<void> {
  const cores = join(fresh, "cores");
  await mkdir(cores, { recursive: true });
  await copyFile(core, join(cores, basename(core)));
}

interface CorePlace {
  /** The unpacked core. */
  from: string;
  to: string;
  /** What is said when somebody has put a file there in the meantime. */
  occupied: string;
  /** What is said when the copy is not the same. */
  damaged: string;
  /** Belongs to the core, and is there before it. */
  notice?: Notice;
  /** Ends the wait for the core's name. */
  signal: AbortSignal;
}

/** Copies a core to its place. It gets its name when it is whole, so that no half core is ever taken for one. */
export async function placeCore(place: CorePlace): Promise<Placed[]> {
  const { from, to, occupied, damaged, notice, signal } = place;
  if (exists(to)) throw new Error(occupied);
  mkdirSync(dirname(to), { recursive: true });
  const copy = `${to}.installing`;
  await remove(copy);
  try {
    await copyFile(from, copy);
    if ((await sha256Of(copy)) !== (await sha256Of(from))) throw new Error(damaged);
    if (notice) await leaveNotice(join(dirname(to), ".."), notice);
    return await moveFile(copy, to, occupied, { signal });
  } finally {
    await remove(copy);
  }
}

export interface Notice {
  file: string;
  lines: readonly string[];
}

/**
 * Says whose programs these are. It is there before they are complete, so that none is ever without it; an install that
 * is cut off while it writes will write it again.
 */
export async function leaveNotice(folder: string, { file, lines }: Notice): Promise<void> {
  await patiently(() => writeFileSync(join(folder, file), lines.join("\r\n")));
}

/** Looks at what already lies in the place of an entry, and throws when it may not; otherwise it stays as it is. */
export type Meet = (entry: Entry, place: string) => Promise<void>;

interface Merge {
  /** Ends the merge between two entries. */
  signal: AbortSignal;
  meet?: Meet;
  /** Gets everything that the merge puts into place. */
  placed: Placed[];
}

/**
 * Moves what is missing of an unpacked RetroArch to its folder, all at once where there is none. Otherwise
 * `retroarch.exe` gets its name last: where it is, all the rest is there as well. `occupied` is the message when
 * the folder is no longer free; it may hold anything when this is left out.
 */
export async function placeRetroArch(
  fresh: string,
  to: string,
  { occupied, ...merge }: Merge & { occupied?: string },
): Promise<void> {
  merge.signal.throwIfAborted();
  if (occupied && !isFreeForRetroArch(to)) throw new Error(occupied);
  const [program, arriving] = [join(to, PROGRAM), join(to, ARRIVING)];
  // Of a broken copy an empty program may have stayed.
  if (fileSize(program) === 0) await remove(program);
  // Its own files may have changed since they were installed.
  const meet = lacksOnlyProgram(to) ? undefined : merge.meet;
  // One that was cut off before is never taken back: what it has left could no longer be told from somebody's own.
  const placed = exists(arriving) ? [] : merge.placed;
  if (!exists(to)) {
    placed.push(...(await moveFolder(fresh, to, `Ya existe ${to}`)));
    return;
  }
  if (!exists(program)) placed.push(...(await moveFile(join(fresh, PROGRAM), arriving, undefined)));
  await mergeFolder(fresh, to, { ...merge, meet, placed });
  if (exists(arriving)) placed.push(...(await moveFile(arriving, program, `Ya existe ${program}`)));
}

const PROGRAM = "retroarch.exe";

/** Its name until everything else is there. */
const ARRIVING = "retroarch.exe.installing";

async function mergeFolder(from: string, to: string, merge: Merge): Promise<void> {
  for (const entry of entriesOf(from) ?? []) {
    merge.signal.throwIfAborted();
    const place = join(to, entry.name);
    if (!exists(place)) {
      merge.placed.push(...(await moveFile(entry.path, place, `Ya existe ${place}`)));
      continue;
    }
    await merge.meet?.(entry, place);
    if (entry.kind !== "folder") continue;
    if (!isFolder(place)) throw new Error(`Ya existe ${place}\n\n${RENAME_FILE}`);
    await mergeFolder(entry.path, place, merge);
  }
}

import { mkdirSync } from "node:fs";
import { dirname, join } from "node:path";
import type { Fields } from "../../common/read.ts";
import { type Entry, entriesOf, fileSize } from "../../system/folders.ts";
import type { ReleaseFile } from "../archive.ts";
import { moveFolder, remove } from "../commit.ts";
import { type Run, withWorkFolder } from "../installer.ts";
import { verifies } from "../verify.ts";
import { isOccupied, type ownPlace, placeOf } from "./steps.ts";

/** Where an emulator lies and how its program is known. */
export interface Place extends ReturnType<typeof ownPlace> {
  /** An installed program has more bytes than this; less is the rest of a broken copy. */
  moreThan: number;
}

export function stateOf(root: string, place: Place): { installed: boolean; conflict: boolean } {
  const folder = placeOf(root, place.folder);
  const installed = (fileSize(join(folder, place.program)) ?? 0) > place.moreThan;
  return { installed, conflict: !installed && isOccupied(folder) };
}

/** A release archive with a folder that holds a whole emulator. */
interface FolderPackage {
  place: Place;
  /** A folder for the run's files, below the installation root. */
  workFolder: string;
  /** The archive's own name, by whose ending some programs know how it is packed. */
  archive: string;
  pin: ReleaseFile["pin"];
  /** Downloads the archive, tells the window of it, and last that the archive will be verified. */
  fetch(archive: string): Promise<void>;
  unpack(archive: string, folder: string): Promise<void>;
  /** Sent before the unpacking and, with some, before the folder is moved into place. */
  extracting: Fields;
  installing?: Fields;
  /** Where the program lies in the archive, when not as usual. */
  search?: Search;
  messages: {
    /** Another size than the pinned one, where that is told apart. */
    wrongSize?: string;
    wrongContent: string;
    /** The archive holds no such program. */
    noProgram: string;
    /** The folder has been filled meanwhile. */
    occupied: string;
    /** The program is not there although the folder was put into place. */
    incomplete: string;
  };
  /** Leaves the folder in place when the install fails after all. */
  staysOnFailure?: boolean;
  /** Sets the emulator up in a folder beside its place, so that nobody ever finds it half set up. */
  configure?(folder: string): Promise<void>;
  /** The answer, and the last event. */
  done: Fields;
}

/** Downloads, verifies and unpacks a package, and moves the folder with the program into its free place. */
export async function installFolder(run: Run, wanted: FolderPackage): Promise<Fields> {
  const { place, messages, done } = wanted;
  const target = placeOf(run.root, place.folder);
  await withWorkFolder(placeOf(run.root, wanted.workFolder), async folder => {
    const archive = join(folder, wanted.archive);
    await wanted.fetch(archive);
    await requirePinned(run, archive, wanted.pin, messages);
    run.signal.throwIfAborted();
    run.send(wanted.extracting);
    const unpacked = join(folder, "extract");
    await wanted.unpack(archive, unpacked);
    run.signal.throwIfAborted();
    const program = findProgram(unpacked, place.program, {
      smallest: place.moreThan + 1,
      ...wanted.search,
    });
    if (!program) throw new Error(messages.noProgram);
    if (wanted.installing) run.send(wanted.installing);
    if (!wanted.configure) return moveFolder(dirname(program), target, messages.occupied);
    if (isOccupied(target)) throw new Error(messages.occupied);
    const staging = `${target}.__nebrix_installing_v1`;
    await remove(staging);
    try {
      await moveFolder(dirname(program), staging, messages.incomplete);
      await wanted.configure(staging);
      await moveFolder(staging, target, messages.occupied);
    } finally {
      await remove(staging);
    }
  });
  if (!stateOf(run.root, place).installed) {
    if (!wanted.staysOnFailure) {
      await remove(target);
      mkdirSync(target, { recursive: true });
    }
    throw new Error(messages.incomplete);
  }
  run.send(done);
  return done;
}

/** Fails unless a downloaded file is the pinned one. A file without a pin is refused. */
export async function requirePinned(
  run: Run,
  file: string,
  pin: ReleaseFile["pin"],
  messages: { wrongSize?: string; wrongContent: string },
): Promise<void> {
  if (messages.wrongSize && pin?.size !== undefined && fileSize(file) !== pin.size)
    throw new Error(messages.wrongSize);
  if (!(await verifies(file, pin, run.signal))) throw new Error(messages.wrongContent);
}

interface Search {
  /** How many levels of folders are searched below the first one. */
  depth?: number;
  /** How many bytes the program has at least. */
  smallest?: number;
}

/** The first fitting program; those of a folder come before all that lie deeper. */
export function findProgram(
  folder: string,
  name: string,
  { depth = 4, smallest = 0 }: Search = {},
): string | undefined {
  const isWanted = ({ kind, name: found, path }: Entry) =>
    kind === "file" && found.toLowerCase() === name.toLowerCase() && (fileSize(path) ?? 0) >= smallest;
  let folders = [folder];
  for (let level = 0; level <= depth && folders.length > 0; level++) {
    const entries = folders.flatMap(path => entriesOf(path) ?? []);
    const program = entries.find(isWanted);
    if (program) return program.path;
    folders = entries.filter(({ kind }) => kind === "folder").map(({ path }) => path);
  }
  return undefined;
}

import { mkdirSync } from "node:fs";
import { isAbsolute, join } from "node:path";
import { isFile } from "../../system/folders.ts";
import { remove } from "../commit.ts";
import type { Run } from "../installer.ts";
import { runUnpacker, sevenZipUnpacker, shippedSevenZip, tarUnpacker } from "../tools.ts";

interface Unpacking {
  failed: string;
  /** Stands before the exit code of the last program, which then follows the failure. */
  ended?: string;
  /** None of the programs is there; the same as a failure when left out. */
  missing?: string;
  /** Windows' own program comes last instead of first. */
  tarLast?: true;
}

/**
 * Unpacks an archive with the first program that is there and succeeds: Windows' own, the shipped 7-Zip or one
 * that the user has installed.
 */
export async function unpackWithAny(
  run: Run,
  archive: string,
  folder: string,
  { failed, ended, missing = failed, tarLast }: Unpacking,
): Promise<void> {
  const { ProgramFiles = "C:\\Program Files" } = process.env;
  const { "ProgramFiles(x86)": olderPrograms = "C:\\Program Files (x86)" } = process.env;
  const installed = [ProgramFiles, olderPrograms].map(place => join(place, "7-Zip", "7z.exe"));
  const sevenZips = [shippedSevenZip(run), ...installed].map(sevenZipUnpacker);
  let reason: string | undefined;
  const tar = tarUnpacker();
  for (const unpacker of tarLast ? [...sevenZips, tar] : [tar, ...sevenZips]) {
    if (!isAbsolute(unpacker.exe) || !isFile(unpacker.exe)) continue;
    await remove(folder);
    mkdirSync(folder, { recursive: true });
    const { code, errors } = await runUnpacker(unpacker, { archive, folder }, run.signal);
    if (code === 0) return;
    reason = code === null ? errors : `${ended}${code}.`;
  }
  if (reason === undefined) throw new Error(missing);
  throw new Error(ended ? `${failed} ${reason}` : failed);
}

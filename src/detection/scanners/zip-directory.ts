import { extensionOf } from "../../common/text.ts";
import { readParts } from "../../system/file-parts.ts";
import { listZip } from "../../system/zip.ts";

/**
 * The paths, parted by "/", of what an archive holds with one of these extensions, or nothing when there is
 * none. Only the list at its end is read, and nothing is unpacked. An archive made to do harm may list any
 * number of names of any length.
 */
export function zipMembers(
  { full, size }: { full: string; size: number },
  extensions: readonly string[],
): string[] | undefined {
  const list = readParts(full, read => listZip(read, size, LARGEST));
  if (!list?.isWhole) return undefined;
  const names = list.members
    .filter(
      member => member.size > 0 && member.name.length < 260 && extensions.includes(extensionOf(member.name)),
    )
    .map(({ name }) => name);
  return names.length > 0 ? names.slice(0, 256) : undefined;
}

/** Games in archives have a handful of files: a longer list is no game's. */
const LARGEST = 1024 * 1024;

import { extensionOf } from "../../common/text.ts";
import { readParts } from "../../system/file-parts.ts";

export interface ZipEntry {
  /** The path within the archive, parted by "/". */
  name: string;
  ext: string;
  size: number;
  directory: boolean;
}

/**
 * The members of an archive that have one of these extensions and are not empty, or nothing when there are
 * none. An archive made to do harm may list any number of names of any length.
 */
export function zipMembers(
  { full, size }: { full: string; size: number },
  extensions: readonly string[],
): ZipEntry[] | undefined {
  const members = zipEntries(full, size)?.filter(
    entry => entry.size > 0 && entry.name.length < 260 && extensions.includes(entry.ext),
  );
  return members?.length ? members.slice(0, 256) : undefined;
}

/**
 * What an archive says that it holds, without unpacking or checking any of it. Nothing for a damaged one, and
 * for those of a size that no game has.
 */
function zipEntries(path: string, size: number): ZipEntry[] | undefined {
  return readParts(path, read => {
    // Hardly any archive has the long comment that may follow its end record.
    for (const length of [1024, END_SIZE + 0xffff]) {
      const start = Math.max(0, size - length);
      const tail = read(start, size - start);
      const end = tail.length < END_SIZE ? -1 : tail.lastIndexOf(END_MARK, tail.length - END_SIZE);
      if (end >= 0) {
        const count = tail.readUInt16LE(end + 10);
        const directory = tail.readUInt32LE(end + 16);
        if (count === 0xffff) return undefined;
        const entries =
          directory < start
            ? read(directory, Math.min(size - directory, LARGEST))
            : tail.subarray(directory - start);
        return readEntries(entries, count);
      }
    }
    return undefined;
  });
}

const END_MARK = Buffer.from("PK\x05\x06", "latin1");
const END_SIZE = 22;
const ENTRY_MARK = 0x02014b50;
const ENTRY_SIZE = 46;
const LARGEST = 8 * 1024 * 1024;

function readEntries(directory: Buffer, count: number): ZipEntry[] | undefined {
  const entries: ZipEntry[] = [];
  let at = 0;
  while (entries.length < count) {
    const nameAt = at + ENTRY_SIZE;
    if (nameAt > directory.length || directory.readUInt32LE(at) !== ENTRY_MARK) return undefined;
    const nameEnd = nameAt + directory.readUInt16LE(at + 28);
    if (nameEnd > directory.length) return undefined;
    const isUtf8 = (directory.readUInt16LE(at + 8) & 0x0800) !== 0;
    const name = directory.toString(isUtf8 ? "utf8" : "latin1", nameAt, nameEnd).replaceAll("\\", "/");
    entries.push({
      name,
      ext: extensionOf(name),
      size: directory.readUInt32LE(at + 24),
      directory: name.endsWith("/"),
    });
    at = nameEnd + directory.readUInt16LE(at + 30) + directory.readUInt16LE(at + 32);
  }
  return entries;
}

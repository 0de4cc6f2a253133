import { extensionOf } from "../../common/text.ts";
import { type ReadPart, readParts } from "../../system/file-parts.ts";

/**
 * The paths, parted by "/", of what an archive holds with one of these extensions, or nothing when there is
 * none. Only the list at its end is read, and nothing is unpacked. An archive made to do harm may list any
 * number of names of any length.
 */
export function zipMembers(
  { full, size }: { full: string; size: number },
  extensions: readonly string[],
): string[] | undefined {
  const members = readParts(full, read => readDirectory(read, size)) ?? [];
  const names = members
    .filter(
      member => member.size > 0 && member.name.length < 260 && extensions.includes(extensionOf(member.name)),
    )
    .map(({ name }) => name);
  return names.length > 0 ? names.slice(0, 256) : undefined;
}

interface Member {
  name: string;
  size: number;
}

/** Nothing for a damaged archive, and for those of a size that no game has. */
function readDirectory(read: ReadPart, size: number): Member[] | undefined {
  // Hardly any archive has the long comment that may follow its end record.
  for (const length of [1024, END_SIZE + 0xffff]) {
    const start = Math.max(0, size - length);
    const tail = read(start, size - start);
    const end = tail.length < END_SIZE ? -1 : tail.lastIndexOf(END_MARK, tail.length - END_SIZE);
    if (end < 0) continue;
    const count = tail.readUInt16LE(end + 10);
    const directory = tail.readUInt32LE(end + 16);
    if (count === 0xffff) return undefined;
    if (directory >= start) return readMembers(tail.subarray(directory - start), count);
    return readMembers(read(directory, Math.min(size - directory, LARGEST)), count);
  }
  return undefined;
}

const END_MARK = Buffer.from("PK\x05\x06", "latin1");
const END_SIZE = 22;
const MEMBER_MARK = 0x02014b50;
const MEMBER_SIZE = 46;
const LARGEST = 1024 * 1024;

function readMembers(directory: Buffer, count: number): Member[] | undefined {
  const members: Member[] = [];
  let at = 0;
  while (members.length < count) {
    const nameAt = at + MEMBER_SIZE;
    if (nameAt > directory.length || directory.readUInt32LE(at) !== MEMBER_MARK) return undefined;
    const nameEnd = nameAt + directory.readUInt16LE(at + 28);
    if (nameEnd > directory.length) return undefined;
    const isUtf8 = (directory.readUInt16LE(at + 8) & 0x0800) !== 0;
    const name = directory.toString(isUtf8 ? "utf8" : "latin1", nameAt, nameEnd).replaceAll("\\", "/");
    members.push({ name, size: directory.readUInt32LE(at + 24) });
    at = nameEnd + directory.readUInt16LE(at + 30) + directory.readUInt16LE(at + 32);
  }
  return members;
}

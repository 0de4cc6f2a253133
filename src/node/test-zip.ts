import { deflateRawSync } from "node:zlib";

export interface ZipForm {
  /** The length of the comment at the archive's end. */
  comment?: number;
  /** Packs the members; otherwise they are stored as they are. */
  packed?: boolean;
  /** A false size that the archive claims for each member. */
  claimed?: number;
  /** Writes sizes and places the way archives of more than 4 GB do. */
  long?: boolean;
  /** Further flags of every member. */
  flags?: number;
}

/** For tests: an archive with these members. */
export function zip(members: Record<string, string | Uint8Array>, form: ZipForm = {}): Buffer {
  const { comment = 0, packed = false, claimed, long = false, flags = 0 } = form;
  const files: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [path, content] of Object.entries(members)) {
    const name = Buffer.from(path);
    const data = packed ? deflateRawSync(content) : Buffer.from(content);
    const size = claimed ?? Buffer.from(content).length;
    const method = packed ? 8 : 0;
    const header = record(30, { 0: 0x04034b50, 18: data.length, 22: size }, { 8: method, 26: name.length });
    files.push(header, name, data);
    const numbers = long ? [ELSEWHERE, ELSEWHERE, ELSEWHERE] : [data.length, size, offset];
    const extra = long
      ? Buffer.concat([record(4, {}, { 0: 1, 2: 24 }), longs(size, data.length, offset)])
      : "";
    const entry = { 8: 0x0800 | flags, 10: method, 28: name.length, 30: extra.length };
    const [packedSize = 0, fullSize = 0, at = 0] = numbers;
    directory.push(record(46, { 0: 0x02014b50, 20: packedSize, 24: fullSize, 42: at }, entry));
    directory.push(name, Buffer.from(extra));
    offset += header.length + name.length + data.length;
  }
  const list = Buffer.concat(directory);
  const count = Object.keys(members).length;
  const place = long ? [0xffff, ELSEWHERE, ELSEWHERE] : [count, list.length, offset];
  const [shown = 0, length = 0, at = 0] = place;
  const end = record(22, { 0: 0x06054b50, 12: length, 16: at }, { 8: shown, 10: shown, 20: comment });
  const longEnd = long
    ? [
        record(24, { 0: 0x06064b50 }, {}),
        longs(count, count, list.length, offset),
        record(8, { 0: 0x07064b50 }, {}),
        longs(offset + list.length),
        record(4, {}, {}),
      ]
    : [];
  return Buffer.concat([...files, list, ...longEnd, end, Buffer.alloc(comment)]);
}

const ELSEWHERE = 0xffffffff;

/** A record with numbers of four and of two bytes at their offsets. */
function record(length: number, long: Record<number, number>, short: Record<number, number>): Buffer {
  const bytes = Buffer.alloc(length);
  for (const [at, value] of Object.entries(long)) bytes.writeUInt32LE(value, Number(at));
  for (const [at, value] of Object.entries(short)) bytes.writeUInt16LE(value, Number(at));
  return bytes;
}

function longs(...values: number[]): Buffer {
  const bytes = Buffer.alloc(8 * values.length);
  values.forEach((value, index) => {
    bytes.writeBigUInt64LE(BigInt(value), 8 * index);
  });
  return bytes;
}

import { readParts } from "./file-parts.ts";

/**
 * What a PARAM.SFO says about its game, by keys such as TITLE and TITLE_ID, with numbers as text. Empty for
 * any other file.
 */
export function parseSfoBuffer(file: Buffer): Map<string, string> {
  const values = new Map<string, string>();
  if (file.length < HEADER_SIZE || !file.subarray(0, 4).equals(SFO_MARK)) return values;
  const [keys, data, count] = [file.readUInt32LE(8), file.readUInt32LE(12), file.readUInt32LE(16)];
  if (count > MOST_ENTRIES) return values;
  for (let index = 0; index < count; index++) {
    const entry = file.subarray(HEADER_SIZE + ENTRY_SIZE * index, HEADER_SIZE + ENTRY_SIZE * (index + 1));
    if (entry.length < ENTRY_SIZE) break;
    const key = firstText(part(file, keys + entry.readUInt16LE(0), LONGEST), "utf8");
    const start = data + entry.readUInt32LE(12);
    if (key !== "" && start < file.length) {
      values.set(key, readValue(part(file, start, entry.readUInt32LE(4)), entry.readUInt16LE(2)));
    }
  }
  return values;
}

export function parseSfoFile(path: string): Map<string, string> {
  return readParts(path, read => parseSfoBuffer(read(0, LARGEST_SFO))) ?? new Map();
}

export const SFO_MARK = Buffer.from("\0PSF", "latin1");
/** Far larger than any. */
export const LARGEST_SFO = 1024 * 1024;
const HEADER_SIZE = 20;
const ENTRY_SIZE = 16;
const MOST_ENTRIES = 4096;
const NUMBER = 0x0404;
/** The longest text that the format allows. */
const LONGEST = 1024;

function part(file: Buffer, start: number, length: number): Buffer {
  return file.subarray(start, start + Math.min(length, LONGEST));
}

/** Texts come in two encodings. */
function readValue(bytes: Buffer, format: number): string {
  if (format === NUMBER && bytes.length >= 4) return String(bytes.readUInt32LE(0));
  const isWide = bytes.length >= 4 && bytes[1] === 0 && bytes[3] === 0;
  return firstText(bytes, isWide ? "utf16le" : "utf8");
}

function firstText(bytes: Buffer, encoding: BufferEncoding): string {
  const [text = ""] = bytes.toString(encoding).split("\0", 1);
  return text.trim();
}

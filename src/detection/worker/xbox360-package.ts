import { closeSync, openSync, readSync } from "node:fs";
import { fileSize } from "../../system/folders.ts";

/** What the header of a console package says about the title that it holds. */
export interface Package {
  /** Eight hexadecimal digits in upper case, or nothing. */
  titleId: string;
  /** The readable texts that were asked for, among them the title's name in all of its languages. */
  texts: string[];
}

/**
 * Reads a package that can be started. Its folder tells whether it can: a saved game has the same header.
 * A package holds ten thousands of readable texts, most of them by chance, so the filter must be quick.
 */
export function readPackage(path: string, filter: (text: string) => boolean): Package | undefined {
  const [, above = "", type = ""] = CONTENT.exec(path.toUpperCase()) ?? [];
  const header = STARTABLE.includes(type) ? readHeader(path) : undefined;
  if (!header) return undefined;
  const ownId = header.length >= 0x364 ? header.toString("hex", 0x360, 0x364).toUpperCase() : "";
  const titleId = above.match(/(?<=^|[\\/])[0-9A-F]{8}(?=$|[\\/])/g)?.at(-1) ?? ownId;
  return {
    titleId: titleId === "00000000" ? "" : titleId,
    texts: textsIn(header).filter(filter).filter(isName),
  };
}

/** The folders of arcade titles, installed games and games on demand. */
const STARTABLE = ["000D0000", "00004000", "00007000"];
/** Updates, extra content, saved games, demos, pictures, themes, avatars, profiles, downloads, licences. */
const OTHERS =
  "000B0000 00000002 00000001 00080000 00020000 00030000 00009000 00010000 00050000 000F0000".split(" ");
/** Packages lie in `<title id>/<type of content>/`. */
const CONTENT = new RegExp(`^(.*?)[\\\\/](${[...STARTABLE, ...OTHERS].join("|")})(?:[\\\\/]|$)`);

const HEADER_SIZE = 2 * 1024 * 1024;

/** The start of a package, or undefined for any other file. Most files beside a package are its bulky data. */
function readHeader(path: string): Buffer | undefined {
  const size = Math.min(fileSize(path) ?? 0, HEADER_SIZE);
  if (size < 4) return undefined;
  let file: number | undefined;
  try {
    file = openSync(path, "r");
    const magic = readFrom(file, 4).toString("latin1");
    return ["LIVE", "PIRS", "CON "].includes(magic) ? readFrom(file, size) : undefined;
  } catch {
    // A file that cannot be read is no game that could be started.
    return undefined;
  } finally {
    if (file !== undefined) closeSync(file);
  }
}

function readFrom(file: number, size: number): Buffer {
  const content = Buffer.alloc(size);
  return content.subarray(0, readSync(file, content, 0, size, 0));
}

/** The printable texts in single bytes and in 16-bit characters of either byte order. No name is shorter. */
function textsIn(header: Buffer): string[] {
  const content = header.toString("latin1");
  const wide = [/(?:[\x20-\x7e]\0){5,121}/g, /(?:\0[\x20-\x7e]){5,121}/g];
  const texts = wide.flatMap(run => content.match(run) ?? []).map(text => text.replaceAll("\0", ""));
  return [...(content.match(/[\x20-\x7e]{5,121}/g) ?? []), ...texts];
}

/** Neither endless nor the name of a file. */
function isName(text: string): boolean {
  return text.trim().length <= 120 && !/[\\/]|\.[a-z0-9]{2,5}\s*$/i.test(text);
}

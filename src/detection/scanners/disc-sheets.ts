/** Text files that stand for a disc or for all discs of a game, by naming the files that hold them. */

/** The names in a sheet or playlist, as they are written there. */
export function namesInSheet(ext: string, text: string): string[] {
  const lines = text.split(/(?<=\n)/);
  const read = READERS.get(ext);
  if (!read) return [];
  return read(lines)
    .map(name => name.trim().replace(/^"/, "").replace(/"$/, ""))
    .filter(Boolean);
}

const READERS = new Map<string, (lines: string[]) => string[]>([
  [".cue", lines => lines.flatMap(cueName)],
  // The first line only counts the tracks.
  [".gdi", lines => lines.slice(1).flatMap(gdiName)],
  [".m3u", lines => lines.map(line => line.trim()).filter(line => !line.startsWith("#"))],
]);

/** `FILE "name of the track.bin" BINARY` */
function cueName(line: string): string[] {
  const [, quoted, bare] = /^\s*FILE\s+(?:"([^"]+)"|(\S+))\s/i.exec(line) ?? [];
  const name = quoted ?? bare;
  return name === undefined ? [] : [name];
}

/** `1 0 4 2352 track01.bin 0`: four numbers, the name with or without quotes, and another number. */
function gdiName(line: string): string[] {
  const text = line.trim();
  const numbers = /^(?:\d+\s+){4}/.exec(text)?.[0];
  const end = Math.max(text.lastIndexOf(" "), text.lastIndexOf("\t"));
  if (numbers === undefined || end < numbers.length || !/^\d+$/.test(text.slice(end + 1))) return [];
  return [text.slice(numbers.length, end)];
}

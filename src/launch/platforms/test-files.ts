/** For tests: a PARAM.SFO with these values, numbers as numbers. */
export function sfo(values: Record<string, string | number>): Buffer {
  const entries = Object.entries(values).map(([key, value]) => ({
    key: Buffer.from(`${key}\0`),
    data: typeof value === "number" ? fourBytes(value) : Buffer.from(`${value}\0\0`),
    format: typeof value === "number" ? 0x0404 : 0x0204,
  }));
  const keys = Buffer.concat(entries.map(({ key }) => key));
  const header = 20 + 16 * entries.length;
  const index = Buffer.alloc(header);
  index.write("\0PSF", "latin1");
  [0x101, header, header + keys.length, entries.length].forEach((number, place) => {
    index.writeUInt32LE(number, 4 + 4 * place);
  });
  let [keyAt, dataAt] = [0, 0];
  entries.forEach(({ key, data, format }, place) => {
    const at = 20 + 16 * place;
    index.writeUInt16LE(keyAt, at);
    index.writeUInt16LE(format, at + 2);
    index.writeUInt32LE(data.length, at + 4);
    index.writeUInt32LE(data.length, at + 8);
    index.writeUInt32LE(dataAt, at + 12);
    keyAt += key.length;
    dataAt += data.length;
  });
  return Buffer.concat([index, keys, ...entries.map(({ data }) => data)]);
}

/** The beginning of a package with this content id. */
export function pkg(contentId: string): Buffer {
  const header = Buffer.alloc(4096);
  header.write("\x7fPKG", "latin1");
  header.write(contentId, 0x30, "latin1");
  return header;
}

function fourBytes(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32LE(value);
  return bytes;
}

/** For tests: an archive with these members, unpacked, and a comment of the given length at its end. */
export function zip(members: Record<string, string>, comment = 0): Buffer {
  const files: Buffer[] = [];
  const directory: Buffer[] = [];
  for (const [path, content] of Object.entries(members)) {
    const name = Buffer.from(path);
    const offset = Buffer.concat(files).length;
    files.push(record(30, { 0: 0x04034b50, 18: content.length, 22: content.length }, { 26: name.length }));
    files.push(name, Buffer.from(content));
    const sizes = { 20: content.length, 24: content.length, 42: offset };
    directory.push(record(46, { 0: 0x02014b50, ...sizes }, { 8: 0x0800, 28: name.length }), name);
  }
  const [body, list] = [Buffer.concat(files), Buffer.concat(directory)];
  const count = Object.keys(members).length;
  const end = record(
    22,
    { 0: 0x06054b50, 12: list.length, 16: body.length },
    { 8: count, 10: count, 20: comment },
  );
  return Buffer.concat([body, list, end, Buffer.alloc(comment)]);
}

/** Numbers of four and of two bytes by their place. */
function record(length: number, long: Record<number, number>, short: Record<number, number>): Buffer {
  const bytes = Buffer.alloc(length);
  for (const [at, value] of Object.entries(long)) bytes.writeUInt32LE(value, Number(at));
  for (const [at, value] of Object.entries(short)) bytes.writeUInt16LE(value, Number(at));
  return bytes;
}

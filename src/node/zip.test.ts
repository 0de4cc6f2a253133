import { expect, test } from "vitest";
import { readParts } from "./file-parts.ts";
import { testInstallation } from "./test-installation.ts";
import { type ZipForm, zip } from "./test-zip.ts";
import { listZip, unpackMember } from "./zip.ts";

const { put } = testInstallation();
const MB = 1024 * 1024;

/** What comes out of an archive when no member may be larger than one megabyte. */
function contentOf(archive: Buffer): (string | undefined)[] | undefined {
  return readParts(put("Roms/a.zip", archive), read =>
    listZip(read, archive.length, MB)?.members.map(
      member => `${member.name}: ${unpackMember(read, member, MB)?.toString()}`,
    ),
  );
}

const both = ["a/b.txt: one", "c.txt: two"];
test.each<[string, ZipForm, string[]]>([
  ["stored members", {}, both],
  ["packed members", { packed: true }, both],
  ["the longest comment", { comment: 65_535 }, both],
  ["the form of huge archives", { long: true, comment: 65_535 }, both],
  ["no encrypted members", { flags: 1 }, ["a/b.txt: undefined", "c.txt: undefined"]],
])("an archive gives %s", (_, form, content) => {
  expect(contentOf(zip({ "a\\b.txt": "one", "c.txt": "two" }, form))).toEqual(content);
});

test("names without the UTF-8 flag are read in their real encoding", () => {
  const archive = zip({ "Ñandú.txt": "one", "Pok?mon.txt": "two" });
  for (let at = archive.indexOf("PK\x01\x02"); at >= 0; at = archive.indexOf("PK\x01\x02", at + 1))
    archive.writeUInt16LE(0, at + 8);
  archive[archive.lastIndexOf("?")] = 0xe9;
  expect(contentOf(archive)).toEqual(["Ñandú.txt: one", "Pokémon.txt: two"]);
});

test("a damaged or malicious archive yields what is readable and never fills the memory", () => {
  const bomb = zip({ "bomb.txt": Buffer.alloc(64 * MB) }, { packed: true, claimed: 10 });
  expect(contentOf(bomb)).toEqual(["bomb.txt: undefined"]);

  const whole = zip({ "a.txt": "one", "b.txt": "two" });
  const second = whole.lastIndexOf("PK\x01\x02");
  expect(contentOf(Buffer.from(whole).fill(0, second, second + 4))).toEqual(["a.txt: one"]);
  expect(contentOf(whole.subarray(0, second))).toBeUndefined();
  // It claims that its directory begins after its end.
  expect(contentOf(Buffer.from(whole).fill(0xfe, whole.length - 6, whole.length - 2))).toEqual([]);
});

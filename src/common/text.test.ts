import { expect, test } from "vitest";
import { extensionOf, stemOf } from "./text.ts";

test.each([
  ["C:\\Roms\\Game (USA).ISO", "Game (USA)", ".iso"],
  ["L.A. Noire", "L.A. Noire", ""],
  ["Mr. Bones (Europe).cue", "Mr. Bones (Europe)", ".cue"],
  [".hidden", ".hidden", ""],
])("%s is %s with the extension '%s'", (path, stem, extension) => {
  expect([stemOf(path), extensionOf(path)]).toEqual([stem, extension]);
});

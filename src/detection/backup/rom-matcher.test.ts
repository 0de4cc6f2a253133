import { expect, test } from "vitest";
import { findOptionalFiles, findRequiredFile } from "./rom-matcher.ts";

const file = (systemPath: string, folder = "Roms/PS1") => ({
  fileName: systemPath.slice(systemPath.lastIndexOf("/") + 1),
  absolutePath: `/juegos 2/${folder}/${systemPath}`,
  relativePath: `${folder}/${systemPath}`,
  systemPath,
  isDirectory: false,
});

test.each([
  ["Crash Bandicoot", "Crash Bandicoot (USA).chd", true],
  ["Tekken 2", "Tekken 3.chd", false],
  ["Tekken", "Tekken 3.chd", true],
  ["Final Fantasy VII", "Final Fantasy 7.bin", true],
  ["Doom", "Doom/Doom II.iso", true],
  ["Doom", "Doom II.iso", false],
  ["Game (Rev A) [!]", "game.cue", true],
  ["The Legend of Dragoon", "Legend of Dragoon, The (Europe) (Disc 1).cue", true],
])("%s takes %s: %s", (name, path, taken) => {
  expect(findRequiredFile([file(path)], [name])?.systemPath).toBe(taken ? path : undefined);
});

test("the folders above a system's own say nothing about its files", () => {
  expect(findRequiredFile([file("Virtua Cop.chd", "Roms/Saturn")], ["Saturn Bomberman"])).toBeUndefined();
});

test("the extension decides before the disc, the disc before the length", () => {
  const files = ["Game (Disc 2).chd", "Game (Disc 1).cue", "Game (Disc 1).chd", "Game.m3u", "Game.iso"];
  const sorted = findOptionalFiles(
    files.map(name => file(name)),
    ["Game"],
  );
  expect(sorted.map(({ fileName }) => fileName)).toEqual([
    "Game (Disc 1).chd",
    "Game (Disc 2).chd",
    "Game (Disc 1).cue",
    "Game.m3u",
    "Game.iso",
  ]);
});

import { expect, test } from "vitest";
import { testInstallation } from "../system/test-installation.ts";
import {
  nebrixResolveRomFolderSourceUniversalV1,
  nebrixResolveRomFolderUniversalV1,
  nebrixRutaSystemKeysV1,
} from "./rom-folder.ts";

const { at, put, folder } = testInstallation();

test("a system's route may stand under any of its names", () => {
  expect(nebrixRutaSystemKeysV1({ id: "ps2", name: "PlayStation 2" })).toEqual([
    "ps2",
    "PS2",
    "PlayStation 2",
    "playstation 2",
    "playstation2",
  ]);
  const keys = nebrixRutaSystemKeysV1({ id: "n2", name: "Sega Naomi 2", folder: "Naomi" });
  expect(keys).toContain("Naomi2");
  expect(keys).not.toContain("naomi");
});

test.each<[string, object, object, string]>([
  [
    "the first route whose folder exists",
    { id: "ps2" },
    { ps2: "gone", PS2: { dir: "a", enabled: false } },
    "a",
  ],
  [
    "the first internal folder that exists",
    { id: "nes", folderAliases: ["x", "Famicom"] },
    {},
    "Roms/Famicom",
  ],
  ["the first candidate when none exists", { id: "snes", folder: "SNES" }, {}, "Roms/SNES"],
])("a system's folder is %s", (_, system, routes, found) => {
  for (const name of ["a", "Roms/Famicom"]) folder(name);
  put("Config/rom_paths_v14.json", routes);
  expect(nebrixResolveRomFolderUniversalV1(system)).toBe(at(found));
  expect(nebrixResolveRomFolderSourceUniversalV1(system)).toBe(found === "a" ? "Externa" : "Interna");
});

test("an absolute folder counts only inside Roms, which Roms_old is not", () => {
  const system = { folderAliases: [folder("Roms_old/NES"), folder("Roms/Nes")], id: "NES" };
  expect(nebrixResolveRomFolderUniversalV1(system)).toBe(at("Roms/Nes"));
  expect(nebrixResolveRomFolderUniversalV1({})).toBe("");
});

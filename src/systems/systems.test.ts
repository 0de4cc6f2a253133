import { expect, test } from "vitest";
import { type AnyKind, isSystem, systemsOf } from "./systems.ts";

test.each<[AnyKind, object, boolean]>([
  ["arcade", { systemId: "Arcade_MAME", systemName: "Arcade / MAME" }, true],
  ["arcade", { systemId: "arcade", defaultEngine: "arcade" }, true],
  ["arcade", { systemId: "neogeo", defaultEngine: "arcade" }, false],
  ["arcade", { systemId: "NES", folder: "/home/mamen/Mame PS2 Cemu/Roms/NES" }, false],
  ["arcade", { systemId: "coinop", folder: "D:\\Roms\\MAME\\" }, true],
  ["wiiu", { systemId: "Wii", systemName: "Wii", folder: "U:\\Roms\\Wii" }, false],
  ["ps2", { systemId: "play", games: [null, { id: "PS2_okami" }] }, true],
  ["xbox", { systemId: "Xbox", systemName: "Xbox clásico" }, true],
  ["xbox", { systemId: "Xbox360", systemName: "Xbox 360" }, false],
  ["saturn", { systemId: "SegaCD", folder: "/roms/Saturn" }, false],
  ["wonderswan", { systemId: "WonderSwanColor", systemName: "WonderSwan Color" }, false],
])("%s: %j is one: %s", (kind, system, expected) => {
  expect(isSystem(kind, system)).toBe(expected);
});

test("a system's names win over the folder of another", () => {
  const nes = { systemId: "NES", folder: "/games/mame" };
  const arcade = { systemId: "Arcade_MAME", folder: "/games/coins" };
  expect(systemsOf("arcade", [nes, arcade])).toEqual([arcade]);
  expect(systemsOf("arcade", [nes])).toEqual([nes]);
});

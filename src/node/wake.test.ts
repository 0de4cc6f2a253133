import { stat } from "node:fs/promises";
import { expect, test, vi } from "vitest";
import { testInstallation } from "./test-installation.ts";
import { wakeDisks } from "./wake.ts";

vi.mock("node:fs/promises", { spy: true });
const { at, put } = testInstallation();

test("the installation's own games and emulators are woken too, as they may be links to another disk", async () => {
  await wakeDisks("arcade", at(""));
  const asked = vi.mocked(stat).mock.calls.map(([path]) => path);
  expect(asked).toEqual(expect.arrayContaining([at("Engine/MAME/mame.exe"), at("Roms/Arcade_MAME")]));
});

test("a RetroArch chosen for the PlayStation is woken for other systems only if no other plays them", async () => {
  const path = at("away/retroarch.exe");
  put("Config/external_engine_paths_v14_5.json", { retroarchswanstation: { path } });
  expect(await wakeDisks("nes", at(""))).toEqual([path]);
  put("Engine/RetroArch/retroarch.exe");
  put("Engine/RetroArch/cores/fceumm_libretro.dll");
  expect(await wakeDisks("nes", at(""))).toEqual([]);
});

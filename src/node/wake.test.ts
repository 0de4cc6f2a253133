import { expect, test } from "vitest";
import { testInstallation } from "./test-installation.ts";
import { wakeDisks } from "./wake.ts";

const { at, put } = testInstallation();

test("a RetroArch chosen for the PlayStation is woken for other systems only if no other plays them", async () => {
  const path = at("away/retroarch.exe");
  put("Config/external_engine_paths_v14_5.json", { retroarchswanstation: { path } });
  expect(await wakeDisks("nes", at(""))).toEqual([path]);
  put("Engine/RetroArch/retroarch.exe");
  put("Engine/RetroArch/cores/fceumm_libretro.dll");
  expect(await wakeDisks("nes", at(""))).toEqual([]);
});

import { expect, it } from "vitest";
import { installerTable } from "../data/installers.ts";
import { formatInstallerBytes, installerFor, withProgress } from "./installers.ts";
import { openPage } from "./test-page.ts";

it.each([
  [{ core: "fceumm_libretro.dll" }, "nes"],
  [{ installSystemId: "sneshack" }, "snes"],
  [{ systemName: "Game Boy Color" }, "gbGbc"],
  [{ systemId: "WiiU" }, "wiiU"],
  [{ systemId: "Wii" }, "gameCube"],
  [{ engineFolder: "Engine\\Flycast_Naomi2", systemName: "Sega Naomi 2" }, "naomi2"],
  [{ installSystemId: "naomi", engineFolder: "Engine\\Flycast_Naomi" }, "naomi"],
  [{ installSystemId: "arcade_mame" }, "mame"],
  [{ title: "Arcade", systemId: "toaster" }, undefined],
])("%j is served by %s", (record, installer) => {
  expect(installerFor(record)?.installer).toBe(installer);
});

it("follows the progress of an installation", () => {
  const { naomi, wiiU, ps2 } = installerTable;
  const opened = withProgress(naomi, undefined, { stage: "DOWNLOADING", percent: 5 });
  expect(opened).toMatchObject({ phase: "downloading", title: "Descargando Flycast", percent: 5 });
  expect(withProgress(naomi, opened, { percent: 6 })).toMatchObject({ phase: "downloading", percent: 6 });
  expect(withProgress(ps2, undefined, {})).toMatchObject({ phase: "preparing", title: "PCSX2 2.6.3" });
  expect(withProgress(wiiU, undefined, { phase: "downloading" })).toBeUndefined();
  const open = { phase: "preparing", title: "Wii U", message: "…" };
  expect(withProgress(wiiU, open, { phase: "extracting" })).toMatchObject({
    title: "Wii U",
    installedPath: "Engine\\Cemu\\Cemu.exe",
  });
});

it("ends the dialogs that end on a cancel request, also without one", async () => {
  const { store } = openPage({
    nebrix: { cancelGbGbcGambatteInstallV1: () => Promise.reject(new Error("busy")) },
  });
  expect(await store.cancelInstaller("gbGbc")).toEqual({ ok: false, phase: "error", message: "busy" });
  expect(await store.cancelInstaller("wiiU")).toMatchObject({ ok: true, status: "CANCELLED" });
  expect(await store.cancelInstaller("naomi")).toBeUndefined();
});

it("writes sizes", () => {
  expect([0, 900, 1536, 5 * 1024 ** 4].map(formatInstallerBytes)).toEqual([
    "0 MB",
    "900 B",
    "1.5 KB",
    "5120.0 GB",
  ]);
});

import { join, normalize } from "node:path";
import { isFolder } from "../system/folders.ts";
import { mameBiosFolder } from "../system/mame-bios.ts";
import { readRomPaths } from "../system/route-store.ts";
import { nameKeys, routeFolders } from "../system/routes.ts";

/** Where an installation keeps what an online match is played with. Not all of it needs to exist. */
export function mameFiles(root: string) {
  const roms = chosenFolder(root) ?? join(root, "Roms", "Arcade_MAME");
  const bios = mameBiosFolder(root);
  return {
    exe: join(root, "Engine", "MAME", "mame.exe"),
    neoGeo: join(bios, "neogeo.zip"),
    rom: (game: string) => join(roms, `${game}.zip`),
    /** As MAME's option `-rompath` takes it. */
    romPath: `${roms};${bios}`,
  };
}

/** The first existing folder that the user chose for the arcade. */
function chosenFolder(root: string): string | undefined {
  const chosen = routeFolders(readRomPaths(root), {
    entry: (key, value) =>
      nameKeys(value, ["systemId", "systemName", "name"], key).some(name => ARCADE.has(name)),
    fields: ["path", "externalPath", "folder", "romPath", "directory", "dir"],
    skipDisabled: true,
  });
  return chosen.map(folder => normalize(folder.trim())).find(isFolder);
}

const ARCADE: ReadonlySet<string> = new Set(["mame", "arcade", "arcademame"]);

import { isAbsolute, join } from "node:path";
import { listOf, own, recordOf, textOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";
import { isFolder, isInside } from "../system/folders.ts";
import { nebrixRootBaseV1 } from "../system/root.ts";
import { readRomPaths } from "../system/route-store.ts";
import { entryFolders, firstFolder } from "../system/routes.ts";

/**
 * The folder that holds the ROMs of a catalogue system: the one that the user chose, else the internal one.
 * It may name a folder that does not exist, and is empty for a system without any name.
 */
export function nebrixResolveRomFolderUniversalV1(system: unknown, romRoot?: string): string {
  const external = nebrixRutaExternalFolderV1(system);
  if (external) return external;
  const candidates = nebrixRutaInternalCandidatesV1(system, romRoot);
  return candidates.find(isFolder) ?? candidates[0] ?? "";
}

export function nebrixResolveRomFolderSourceUniversalV1(system: unknown): "Externa" | "Interna" {
  return nebrixRutaExternalFolderV1(system) ? "Externa" : "Interna";
}

/** The first existing folder that the route table names under one of the system's keys, or nothing. */
function nebrixRutaExternalFolderV1(system: unknown): string {
  const root = nebrixRootBaseV1();
  const table = readRomPaths(root);
  const folders = nebrixRutaSystemKeysV1(system).flatMap(key =>
    entryFolders(own(table, key), {
      fields: ["path", "externalPath", "folder", "romPath", "dir", "directory"],
    }),
  );
  return firstFolder(folders, root) ?? "";
}

function nebrixRutaInternalCandidatesV1(system: unknown, romRoot = ""): string[] {
  const { folderAliases, folder, systemId, id } = recordOf(system);
  const roms = join(nebrixRootBaseV1(), "Roms");
  const base = isFolder(romRoot) ? romRoot : roms;
  const names = [...listOf(folderAliases), folder, systemId, id].map(name => textOf(name).trim());
  const folders = names.flatMap(name => {
    if (name === "") return [];
    if (!isAbsolute(name)) return [join(base, name)];
    return isInside(name, roms) ? [name] : [];
  });
  return [...new Set(folders)];
}

/** The keys under which the route table may hold a system, in the order in which they are tried. */
export function nebrixRutaSystemKeysV1(system: unknown): string[] {
  const { systemId, id, systemName, name, folder } = recordOf(system);
  const ownId = firstOf(systemId, id);
  const identity = { id: cleanKey(ownId), name: cleanKey(firstOf(systemName, name)) };
  const byName = aliasesOf(identity);
  const aliases =
    byName.length > 0 ? byName : aliasesOf({ id: "", name: cleanKey(lastComponent(textOf(folder))) });
  const keys = [ownId, id, systemId, ...aliases].flatMap(value => {
    const key = textOf(value).trim();
    return [key, key.toLowerCase(), cleanKey(key)];
  });
  return [...new Set(keys)].filter(Boolean);
}

function firstOf(...values: unknown[]): string {
  return values.map(value => textOf(value).trim()).find(Boolean) ?? "";
}

interface Identity {
  id: string;
  name: string;
}

function aliasesOf(identity: Identity): string[] {
  return FAMILIES.flatMap(([belongs, aliases]) => (belongs(identity) ? aliases : []));
}

type Test = (identity: Identity) => boolean;

/** The id is one of those given, or the name holds the text. */
const called =
  (ids: string[], text: string): Test =>
  ({ id, name }) =>
    ids.includes(id) || name.includes(text);
/** The id or the name holds one of the texts. */
const has =
  (...texts: string[]): Test =>
  ({ id, name }) =>
    texts.some(text => id.includes(text) || name.includes(text));
const but =
  (test: Test, ...others: Test[]): Test =>
  identity =>
    test(identity) && !others.some(other => other(identity));

const naomi2 = called(["naomi2"], "naomi2");
const n3ds = called(["n3ds", "3ds"], "nintendo3ds");
const atari7800 = called(["atari7800"], "atari7800");
const wiiU = called(["wiiu"], "wiiu");
const gbc = called(["gbc"], "gameboycolor");
const gba = called(["gba"], "gameboyadvance");

/** Stored tables hold their entries under any of these names. */
const FAMILIES: [Test, string[]][] = [
  [naomi2, ["naomi2", "Naomi2", "Sega Naomi 2", "Naomi 2"]],
  [but(called(["naomi"], "naomi"), naomi2), ["naomi", "Naomi", "Sega Naomi"]],
  [n3ds, ["n3ds", "N3DS", "3ds", "Nintendo 3DS"]],
  [but(called(["nds"], "nintendods"), n3ds), ["nds", "NDS", "Nintendo DS"]],
  [called(["ps1"], "playstation1"), ["ps1", "PS1", "PlayStation 1"]],
  [called(["ps2"], "playstation2"), ["ps2", "PS2", "PlayStation 2"]],
  [called(["ps3"], "playstation3"), ["ps3", "PS3", "PlayStation 3"]],
  [atari7800, ["atari7800", "Atari7800", "Atari 7800"]],
  [but(called(["atari2600"], "atari2600"), atari7800), ["atari2600", "Atari2600", "Atari 2600"]],
  [wiiU, ["wiiu", "WiiU", "Wii U"]],
  [but(({ id }) => id === "wii", wiiU), ["wii", "Wii"]],
  [gbc, ["gbc", "GBC", "Game Boy Color"]],
  [gba, ["gba", "GBA", "Game Boy Advance"]],
  [but(({ id, name }) => id === "gb" || name === "gameboy", gbc, gba), ["gb", "GB", "Game Boy"]],
  [has("mastersystem"), ["mastersystem", "MasterSystem", "Master System"]],
  [has("gamegear"), ["gamegear", "GameGear", "Game Gear"]],
  [has("genesis", "megadrive"), ["genesis", "Genesis", "Mega Drive"]],
  [has("segacd"), ["segacd", "SegaCD", "Sega CD"]],
  [has("gamecube"), ["gamecube", "GameCube"]],
  [has("dreamcast"), ["dreamcast", "Dreamcast"]],
  [has("atomiswave"), ["atomiswave", "Atomiswave"]],
  [
    identity => has("arcademame")(identity) || identity.id === "mame" || identity.name === "mame",
    ["arcade_mame", "Arcade_MAME", "mame", "MAME"],
  ],
  [has("psp"), ["psp", "PSP"]],
  [has("xbox360"), ["xbox360", "Xbox360", "Xbox 360"]],
  [but(has("xbox"), has("xbox360")), ["xbox", "Xbox"]],
  [has("pcengine"), ["pcengine", "PCEngine", "pce", "tg16", "turbografx16"]],
  [has("supergrafx"), ["supergrafx", "SuperGrafx"]],
  [has("ngpc", "neogeopocket"), ["ngpc", "NeoGeoPocketColor", "neogeopocketcolor"]],
  [has("wonderswancolor"), ["wonderswancolor", "WonderSwanColor", "WonderSwan Color", "wsc"]],
  [but(has("wonderswan"), has("wonderswancolor")), ["wonderswan", "WonderSwan", "ws"]],
  [has("saturn"), ["saturn", "Saturn", "Sega Saturn", "sat"]],
];

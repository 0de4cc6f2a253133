import { cleanKey } from "../../common/text.ts";

/** A system as the lobby lists it. */
export interface LobbyRow {
  readonly id: string;
  /** What it is called where the library has no name for it. */
  readonly name: string;
  /** One to three characters that stand for it. */
  readonly symbol: string;
  readonly group: string;
  /** Further words that find it. */
  readonly aliases: readonly string[];
}

export const lobbySystems: readonly LobbyRow[] = [
  row("arcade_mame", "Arcade", "M", "ARCADE", "arcade, mame, arcade mame"),
  row("naomi", "Sega Naomi", "N", "SEGA", "naomi, sega naomi, flycast"),
  row("naomi2", "Sega Naomi 2", "N2", "SEGA", "naomi2, naomi 2, sega naomi 2, flycast, flycast naomi2"),
  row("atomiswave", "Atomiswave", "A", "ARCADE", "atomiswave, flycast"),
  row("dreamcast", "Dreamcast", "D", "SEGA", "dreamcast, sega dreamcast, flycast"),
  row(
    "ps1",
    "PlayStation",
    "PS",
    "PLAYSTATION",
    "ps1, psx, playstation, playstation 1, swanstation, retroarch swanstation",
  ),
  row("ps2", "PlayStation 2", "2", "PLAYSTATION", "ps2, playstation 2, pcsx2"),
  row("ps3", "PlayStation 3", "3", "PLAYSTATION", "ps3, playstation 3, rpcs3"),
  row("psp", "PSP", "P", "PLAYSTATION", "psp, playstation portable, ppsspp"),
  row("psvita", "PS Vita", "V", "PLAYSTATION", "ps vita, psvita, playstation vita, vita3k"),
  row("xbox", "Xbox clásico", "X", "XBOX", "xbox, xbox clasico, xbox classic, xemu"),
  row("xbox360", "Xbox 360", "360", "XBOX", "xbox360, xbox 360, xenia, xenia manager"),
  row("gamecube", "GameCube", "GC", "NINTENDO", "gamecube, game cube, dolphin"),
  row("wiiu", "Wii U", "WU", "NINTENDO", "wiiu, wii u, cemu"),
  row("wii", "Wii", "W", "NINTENDO", "wii, nintendo wii, dolphin"),
  row("n3ds", "Nintendo 3DS", "3D", "NINTENDO", "3ds, n3ds, nintendo 3ds, azahar"),
  row("nds", "Nintendo DS", "DS", "NINTENDO", "nds, nintendo ds, melonds"),
  row("nes", "NES", "N", "NINTENDO", "nes, nintendo entertainment system, retroarch"),
  row("snes", "SNES", "S", "NINTENDO", "snes, super nintendo, super nes, retroarch"),
  row("sneshack", "SNES HACK", "SH", "NINTENDO", "snes hack, sneshack, rom hack, retroarch, supafaust"),
  row("n64", "Nintendo 64", "64", "NINTENDO", "n64, nintendo 64, retroarch"),
  row("gb", "Game Boy", "GB", "NINTENDO", "gb, game boy, retroarch"),
  row("gbc", "Game Boy Color", "C", "NINTENDO", "gbc, game boy color, retroarch"),
  row("gba", "Game Boy Advance", "A", "NINTENDO", "gba, game boy advance, retroarch"),
  row("mastersystem", "Master System", "MS", "SEGA", "master system, mastersystem, sega master system"),
  row("gamegear", "Game Gear", "GG", "SEGA", "game gear, gamegear, sega game gear"),
  row(
    "genesis",
    "Genesis / Mega Drive",
    "MD",
    "SEGA",
    "genesis, mega drive, megadrive, sega genesis, retroarch",
  ),
  row("segacd", "Sega CD / Mega CD", "CD", "SEGA", "sega cd, segacd, mega cd, megacd, ares"),
  row("saturn", "Sega Saturn", "ST", "SEGA", "saturn, sega saturn"),
  row(
    "pcengine",
    "PC Engine / TurboGrafx-16",
    "PC",
    "NEC",
    "pc engine, pcengine, turbografx, turbografx 16, retroarch",
  ),
  row(
    "supergrafx",
    "PC Engine SuperGrafx",
    "SG",
    "NEC",
    "supergrafx, super grafx, pc engine supergrafx, retroarch",
  ),
  row("atari2600", "Atari 2600", "26", "ATARI", "atari 2600, atari2600, a2600, stella, retroarch"),
  row("atari7800", "Atari 7800", "78", "ATARI", "atari 7800, atari7800, a7800, prosystem, retroarch"),
  row("wonderswan", "WonderSwan", "WS", "BANDAI", "wonderswan, wonder swan, ares"),
  row(
    "wonderswancolor",
    "WonderSwan Color",
    "WC",
    "BANDAI",
    "wonderswan color, wonderswancolor, wonder swan color, ares",
  ),
  row(
    "neogeopocketcolor",
    "Neo Geo Pocket Color",
    "NG",
    "SNK",
    "neo geo pocket color, neogeopocketcolor, neo geo pocket, ngpc, ares",
  ),
];

/** Further names under which the library may know a system of the lobby, as clean keys. */
const otherNames: Readonly<Record<string, string>> = {
  arcade_mame: "arcade mame",
  naomi: "seganaomi flycastnaomi",
  naomi2: "seganaomi2 flycastnaomi2",
  ps1: "playstation playstation1",
  ps2: "playstation2",
  ps3: "playstation3",
  psvita: "vita",
  xbox: "xboxclasico",
  n3ds: "nintendo3ds 3ds",
  nds: "nintendods",
  sneshack: "sneshacks",
  n64: "nintendo64",
  gb: "gameboy",
  gbc: "gameboycolor",
  gba: "gameboyadvance",
  mastersystem: "segamastersystem",
  genesis: "megadrive",
  segacd: "megacd",
  saturn: "segasaturn",
  pcengine: "turbografx16 turbografx",
  supergrafx: "pcenginesupergrafx",
  neogeopocketcolor: "ngpc",
};

const idsByName = new Map(
  lobbySystems.flatMap(({ id }) =>
    [cleanKey(id), ...(otherNames[id]?.split(" ") ?? [])].map(name => [name, id] as const),
  ),
);

/** The lobby's id for a system, however the library names it; undefined for one without a place here. */
export function lobbySystemId(name: string): string | undefined {
  return idsByName.get(cleanKey(name));
}

function row(id: string, name: string, symbol: string, group: string, aliases: string): LobbyRow {
  return { id, name, symbol, group, aliases: aliases.split(", ") };
}

/** The emulators as settings lists them, and those that a notice about a missing one names. */

import { EMULATORS, programPath } from "../../systems/emulators.ts";

export interface EngineRow {
  readonly name: string;
  readonly type: string;
  /** Shown while engine detection has reported nothing under this name. */
  readonly status: string;
  /** The program's own copy, below the installation. */
  readonly path: string;
  readonly systems: string;
}

export const engineTable: readonly EngineRow[] = Object.values(EMULATORS).flatMap(
  ({ offered, name, listed, systems, ...emulator }) =>
    offered
      ? [{ name, type: offered, status: "Pendiente", path: listed ?? programPath(emulator), systems }]
      : [],
);

export interface EngineFolderRow {
  readonly systemId: string;
  readonly systemName: string;
  readonly engineName: string;
  readonly engineFolder: string;
  readonly aliases: readonly string[];
}

/** Tried in this order: the first row that fits a failed game names its emulator. */
export const systemEngineFolderTable: readonly EngineFolderRow[] = [
  {
    systemId: "arcade_mame",
    systemName: "Arcade",
    engineName: "MAME",
    engineFolder: "Engine\\MAME",
    aliases: ["arcade_mame", "arcade mame", "arcade / mame", "mame"],
  },
  {
    systemId: "naomi",
    systemName: "Sega Naomi",
    engineName: "Flycast",
    engineFolder: "Engine\\Flycast_Naomi",
    aliases: ["naomi", "sega naomi", "flycast_naomi"],
  },
  {
    systemId: "naomi2",
    systemName: "Sega Naomi 2",
    engineName: "Flycast",
    engineFolder: "Engine\\Flycast_Naomi2",
    aliases: ["naomi2", "naomi 2", "sega naomi 2", "flycast_naomi2"],
  },
  {
    systemId: "atomiswave",
    systemName: "Atomiswave",
    engineName: "Flycast",
    engineFolder: "Engine\\Flycast_Atomiswave",
    aliases: ["atomiswave", "flycast_atomiswave"],
  },
  {
    systemId: "dreamcast",
    systemName: "Dreamcast",
    engineName: "Flycast",
    engineFolder: "Engine\\Flycast",
    aliases: ["dreamcast", "sega dreamcast", "flycast"],
  },
  {
    systemId: "ps1",
    systemName: "PlayStation",
    engineName: "RetroArch + SwanStation",
    engineFolder: "Engine\\RetroArch\\cores",
    aliases: ["ps1", "playstation", "playstation 1", "retroarch", "swanstation"],
  },
  {
    systemId: "ps2",
    systemName: "PlayStation 2",
    engineName: "PCSX2",
    engineFolder: "Engine\\PCSX2",
    aliases: ["ps2", "playstation 2", "pcsx2"],
  },
  {
    systemId: "ps3",
    systemName: "PlayStation 3",
    engineName: "RPCS3",
    engineFolder: "Engine\\RPCS3",
    aliases: ["ps3", "playstation 3", "rpcs3"],
  },
  {
    systemId: "psp",
    systemName: "PSP",
    engineName: "PPSSPP",
    engineFolder: "Engine\\PPSSPP",
    aliases: ["psp", "playstation portable", "ppsspp"],
  },
  {
    systemId: "psvita",
    systemName: "PlayStation Vita",
    engineName: "Vita3K",
    engineFolder: "Engine\\Vita3K",
    aliases: ["psvita", "ps vita", "playstation vita", "vita3k"],
  },
  {
    systemId: "xbox",
    systemName: "Xbox",
    engineName: "xemu",
    engineFolder: "Engine\\xemu",
    aliases: ["xbox", "xbox clasico", "xbox clásico", "xemu"],
  },
  {
    systemId: "xbox360",
    systemName: "Xbox 360",
    engineName: "Xenia",
    engineFolder: "Engine\\Xenia",
    aliases: ["xbox360", "xbox 360", "xenia"],
  },
  {
    systemId: "gamecube",
    systemName: "GameCube",
    engineName: "Dolphin",
    engineFolder: "Engine\\Dolphin",
    aliases: ["gamecube", "game cube", "nintendo gamecube"],
  },
  {
    systemId: "wiiu",
    systemName: "Wii U",
    engineName: "Cemu",
    engineFolder: "Engine\\Cemu",
    aliases: ["wiiu", "wii u", "nintendo wii u", "cemu"],
  },
  {
    systemId: "wii",
    systemName: "Wii",
    engineName: "Dolphin",
    engineFolder: "Engine\\Dolphin",
    aliases: ["wii", "nintendo wii"],
  },
  {
    systemId: "n3ds",
    systemName: "Nintendo 3DS",
    engineName: "Azahar",
    engineFolder: "Engine\\Azahar",
    aliases: ["n3ds", "3ds", "nintendo 3ds", "azahar"],
  },
  {
    systemId: "nds",
    systemName: "Nintendo DS",
    engineName: "melonDS",
    engineFolder: "Engine\\melonDS",
    aliases: ["nds", "nintendo ds", "melonds"],
  },
  {
    systemId: "nes",
    systemName: "Nintendo Entertainment System",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["nes", "nintendo entertainment system"],
  },
  {
    systemId: "snes",
    systemName: "Super Nintendo",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["snes", "super nintendo"],
  },
  {
    systemId: "sneshack",
    systemName: "SNES HACK",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["sneshack", "snes hack"],
  },
  {
    systemId: "n64",
    systemName: "Nintendo 64",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["n64", "nintendo 64"],
  },
  {
    systemId: "gb",
    systemName: "Game Boy",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["gb", "game boy"],
  },
  {
    systemId: "gbc",
    systemName: "Game Boy Color",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["gbc", "game boy color"],
  },
  {
    systemId: "gba",
    systemName: "Game Boy Advance",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["gba", "game boy advance"],
  },
  {
    systemId: "mastersystem",
    systemName: "Master System",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["mastersystem", "master system", "sega master system"],
  },
  {
    systemId: "gamegear",
    systemName: "Game Gear",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["gamegear", "game gear", "sega game gear"],
  },
  {
    systemId: "genesis",
    systemName: "Genesis / Mega Drive",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["genesis", "mega drive", "sega genesis"],
  },
  {
    systemId: "segacd",
    systemName: "Sega CD",
    engineName: "Ares",
    engineFolder: "Engine\\Ares",
    aliases: ["segacd", "sega cd", "mega cd"],
  },
  {
    systemId: "saturn",
    systemName: "Sega Saturn",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["saturn", "sega saturn"],
  },
  {
    systemId: "pcengine",
    systemName: "PC Engine",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["pcengine", "pc engine", "turbografx", "turbografx 16"],
  },
  {
    systemId: "supergrafx",
    systemName: "SuperGrafx",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["supergrafx", "super grafx", "pc engine supergrafx"],
  },
  {
    systemId: "atari2600",
    systemName: "Atari 2600",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["atari2600", "atari 2600", "a2600", "stella"],
  },
  {
    systemId: "atari7800",
    systemName: "Atari 7800",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["atari7800", "atari 7800", "a7800", "prosystem"],
  },
  {
    systemId: "wonderswan",
    systemName: "WonderSwan",
    engineName: "Ares",
    engineFolder: "Engine\\Ares",
    aliases: ["wonderswan", "wonder swan"],
  },
  {
    systemId: "wonderswancolor",
    systemName: "WonderSwan Color",
    engineName: "Ares",
    engineFolder: "Engine\\Ares",
    aliases: ["wonderswancolor", "wonderswan color", "wonder swan color"],
  },
  {
    systemId: "neogeopocketcolor",
    systemName: "Neo Geo Pocket Color",
    engineName: "RetroArch",
    engineFolder: "Engine\\RetroArch",
    aliases: ["neogeopocketcolor", "neo geo pocket color", "neo geo pocket", "ngpc"],
  },
];

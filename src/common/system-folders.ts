/**
 * The folders below `Roms` in which a system's games may lie, the usual one first. Detection and launching
 * both take them from here: a game that is shown as available must also start.
 */
export const SYSTEM_FOLDERS = {
  arcade: ["Arcade_MAME", "arcade_mame"],
  atari2600: ["Atari2600"],
  atomiswave: ["Atomiswave", "ATOMISWAVE", "Sammy Atomiswave", "Atomi", "ATOMI"],
  dreamcast: ["Dreamcast", "DREAMCAST", "DC", "Sega Dreamcast"],
  gamecube: ["GameCube", "GAMECUBE", "GC", "Nintendo GameCube", "gamecube"],
  gamegear: ["GameGear", "Game Gear", "GAME GEAR", "GG"],
  gb: ["GB", "Game Boy", "GameBoy"],
  gba: ["GBA", "Game Boy Advance", "GameBoyAdvance"],
  gbc: ["GBC", "Game Boy Color", "GameBoyColor"],
  genesis: ["Genesis", "GENESIS", "MegaDrive", "Mega Drive", "Genesis Mega Drive"],
  mastersystem: ["MasterSystem", "Master System", "MASTER SYSTEM", "SMS"],
  n3ds: ["N3DS", "3DS", "Nintendo 3DS", "Nintendo3DS"],
  n64: ["N64", "Nintendo 64", "Nintendo64"],
  naomi: ["Naomi", "NAOMI"],
  naomi2: ["Naomi2", "NAOMI2", "Naomi 2", "naomi2"],
  nds: ["NDS", "Nintendo DS", "NintendoDS", "DS"],
  nes: ["NES", "Nes", "nes", "Nintendo Entertainment System"],
  ngpc: ["NeoGeoPocketColor"],
  ps2: ["PS2", "PlayStation 2"],
  ps3: ["PS3"],
  segacd: ["SegaCD", "SEGACD", "Sega CD", "MegaCD", "Mega CD"],
  snes: ["SNES", "SFC", "Super Nintendo", "SuperNintendo", "snes"],
  sneshack: ["SNES HACK", "SNESHACK", "SnesHack", "sneshack"],
  wii: ["Wii", "WII", "Nintendo Wii", "NintendoWii", "wii"],
  wiiu: ["WiiU", "Wii_U", "Wii U"],
  wonderswan: ["WonderSwan"],
  xbox: ["Xbox"],
  xbox360: ["Xbox360"],
} as const;

const SNES_FILES = [".sfc", ".smc", ".fig", ".swc", ".bs", ".zip", ".7z"] as const;

/** What the files of a system's games are called, the form that is preferred first. */
export const SYSTEM_FILES = {
  atari2600: [".a26", ".bin", ".rom", ".zip", ".7z"],
  dreamcast: [".m3u", ".chd", ".gdi", ".cdi", ".cue", ".iso"],
  gamecube: [".iso", ".gcm", ".rvz", ".gcz", ".ciso", ".wia", ".tgc", ".wbfs"],
  gamegear: [".gg", ".sms", ".bin", ".rom", ".zip", ".7z"],
  gb: [".gb", ".dmg", ".zip", ".7z"],
  gba: [".gba", ".agb", ".bin", ".rom", ".zip", ".7z"],
  gbc: [".gbc", ".gb", ".dmg", ".zip", ".7z"],
  genesis: [".md", ".gen", ".smd", ".bin", ".zip", ".7z"],
  mastersystem: [".sms", ".bin", ".rom", ".zip", ".7z"],
  n3ds: [".cci", ".3ds", ".cxi", ".3dsx", ".app", ".elf", ".axf", ".cia"],
  n64: [".z64", ".n64", ".v64", ".zip", ".7z"],
  nds: [".nds", ".srl", ".dsi"],
  nes: [".nes", ".unf", ".unif", ".zip", ".7z"],
  ngpc: [".ngc", ".ngp", ".ngpc", ".npc"],
  segacd: [".m3u", ".chd", ".cue", ".iso"],
  snes: SNES_FILES,
  sneshack: SNES_FILES,
  wii: [".iso", ".wbfs", ".rvz", ".wia", ".gcz", ".ciso", ".nkit"],
  wiiu: [".wua", ".wux", ".wud", ".rpx"],
  xbox: [".iso", ".xiso", ".xbe"],
  xbox360: [".iso", ".xex", ".zar"],
} as const;

/**
 * The game systems, in the order in which the library shows them. Detection and the launchers recognise a
 * system by these very words, and each of them must take only its own: "Sega Naomi 2" needs both words, and
 * "SuperGrafx" must not read "PC Engine". Change one only together with the tests of those modules.
 */
export interface SystemRow {
  id: string;
  name: string;
  /** The folder under `Roms`. */
  folder: string;
  engine: string;
  tag: string;
  /** The form by which launchers know the system's game ids. No other system may use it. */
  ids?: RegExp;
  /** What no id of this system may hold, because a launcher would take the game for another's. */
  neverInIds?: RegExp;
  /** The number of games that detection or a launcher expects exactly. */
  count?: number;
  /** Every game names exactly one file, and it has this extension. */
  onlyFile?: string;
  /** A game without a file of its own is the archive named after its id. */
  sets?: true;
  /**
   * Games stand in the order of their titles, unless they keep that of their file. The library sorts arcade
   * games by itself, by letters and numbers alone, and they ship in the same order.
   */
  order?: "file" | "letters";
}

export const SYSTEMS: readonly SystemRow[] = [
  {
    id: "Arcade_MAME",
    name: "Arcade / MAME",
    folder: "Arcade_MAME",
    engine: "mame",
    tag: "ARCADE",
    sets: true,
    order: "letters",
  },
  { id: "Naomi", name: "Sega Naomi", folder: "Naomi", engine: "flycast_naomi", tag: "NAOMI" },
  {
    id: "Naomi2",
    name: "Sega Naomi 2",
    folder: "Naomi2",
    engine: "flycast_naomi2",
    tag: "NAOMI2",
    // The launcher also compares ids with folder names, and the folder itself is called Naomi2.
    neverInIds: /naomi2/,
  },
  {
    id: "Atomiswave",
    name: "Sammy Atomiswave",
    folder: "Atomiswave",
    engine: "flycast_atomiswave",
    tag: "ATOMI",
    count: 13,
  },
  { id: "NES", name: "NES", folder: "NES", engine: "retroarch", tag: "NES" },
  { id: "SNES", name: "Super Nintendo", folder: "SNES", engine: "retroarch", tag: "SNES" },
  {
    id: "sneshack",
    name: "SNES HACK",
    folder: "SNES HACK",
    engine: "retroarch",
    tag: "HACK",
    ids: /^sneshack/,
  },
  { id: "N64", name: "Nintendo 64", folder: "N64", engine: "retroarch", tag: "N64" },
  { id: "GameCube", name: "GameCube", folder: "GameCube", engine: "dolphin", tag: "GC", ids: /^gc_/ },
  { id: "Wii", name: "Wii", folder: "Wii", engine: "dolphin", tag: "WII", ids: /^wii_/ },
  { id: "WiiU", name: "Wii U", folder: "WiiU", engine: "cemu", tag: "WIIU" },
  { id: "GB", name: "Game Boy", folder: "GB", engine: "retroarch", tag: "GB", count: 23 },
  { id: "GBC", name: "Game Boy Color", folder: "GBC", engine: "retroarch", tag: "GBC", count: 32 },
  { id: "GBA", name: "Game Boy Advance", folder: "GBA", engine: "retroarch", tag: "GBA", count: 33 },
  { id: "NDS", name: "Nintendo DS", folder: "NDS", engine: "melonds", tag: "NDS", count: 109 },
  {
    id: "N3DS",
    name: "Nintendo 3DS",
    folder: "N3DS",
    engine: "azahar",
    tag: "3DS",
    ids: /^n3ds_/,
    count: 39,
    order: "file",
  },
  {
    id: "MasterSystem",
    name: "Master System",
    folder: "MasterSystem",
    engine: "retroarch",
    tag: "SMS",
    ids: /_sms$/,
  },
  { id: "GameGear", name: "Game Gear", folder: "GameGear", engine: "retroarch", tag: "GG", ids: /^gg_/ },
  {
    id: "Genesis",
    name: "Genesis / Mega Drive",
    folder: "Genesis",
    engine: "retroarch",
    tag: "GEN",
    ids: /_genesis$/,
  },
  {
    id: "SegaCD",
    name: "Sega CD",
    folder: "SegaCD",
    engine: "ares",
    tag: "SCD",
    ids: /^(?:segacd|scd)_|_segacd$/,
  },
  {
    id: "Saturn",
    name: "Sega Saturn",
    folder: "Saturn",
    engine: "retroarch",
    tag: "SAT",
    ids: /^sat_/,
    count: 25,
  },
  {
    id: "Dreamcast",
    name: "Dreamcast",
    folder: "Dreamcast",
    engine: "flycast",
    tag: "DC",
    ids: /^dreamcast_|_dreamcast$/,
  },
  { id: "PS1", name: "PlayStation 1", folder: "PS1", engine: "retroarch", tag: "PS1", ids: /^ps1_/ },
  {
    id: "PS2",
    name: "PlayStation 2",
    folder: "PS2",
    engine: "pcsx2",
    tag: "PS2",
    ids: /^ps2_/,
    count: 150,
    order: "file",
  },
  { id: "PSP", name: "PSP", folder: "PSP", engine: "ppsspp", tag: "PSP", ids: /^psp_/ },
  { id: "PS3", name: "PlayStation 3", folder: "PS3", engine: "rpcs3", tag: "PS3", ids: /^ps3_/ },
  { id: "PSVita", name: "PS Vita", folder: "PSVita", engine: "vita3k", tag: "VITA", ids: /vita/ },
  { id: "Xbox", name: "Xbox clásico", folder: "Xbox", engine: "xemu", tag: "XBOX" },
  { id: "Xbox360", name: "Xbox 360", folder: "Xbox360", engine: "xenia_canary", tag: "X360" },
  {
    id: "Atari2600",
    name: "Atari 2600",
    folder: "Atari2600",
    engine: "retroarch",
    tag: "2600",
    ids: /a2600|atari2600/,
  },
  {
    id: "Atari7800",
    name: "Atari 7800",
    folder: "Atari7800",
    engine: "retroarch",
    tag: "7800",
    ids: /^a7800/,
  },
  {
    id: "PCEngine",
    name: "PC Engine / TurboGrafx-16",
    folder: "PCEngine",
    engine: "retroarch",
    tag: "PCE",
    ids: /^pce_/,
    neverInIds: /supergrafx|sgx|pcecd|pcenginecd/,
  },
  {
    id: "SuperGrafx",
    name: "SuperGrafx",
    folder: "SuperGrafx",
    engine: "retroarch",
    tag: "SGFX",
    ids: /^sgfx_/,
  },
  {
    id: "ngpc",
    name: "Neo Geo Pocket Color",
    folder: "NeoGeoPocketColor",
    engine: "ares",
    tag: "NGPC",
    ids: /ngpc/,
  },
  {
    id: "WonderSwan",
    name: "WonderSwan",
    folder: "WonderSwan",
    engine: "ares",
    tag: "WS",
    ids: /^ws_/,
    count: 31,
    onlyFile: ".ws",
  },
  {
    id: "WonderSwanColor",
    name: "WonderSwan Color",
    folder: "WonderSwanColor",
    engine: "ares",
    tag: "WSC",
    ids: /^wsc_/,
    count: 37,
    onlyFile: ".wsc",
  },
];

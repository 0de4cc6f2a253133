/** The emulator that the configuration of a game recommends, by the catalogue's system ids as they are written. */

export interface RecommendedEngine {
  readonly engineName: string;
  /** Below the installation. */
  readonly enginePath: string;
}

const rows: readonly (readonly [systems: string, engineName: string, enginePath: string])[] = [
  ["Ares ares segacd SegaCD", "Ares", "Engine\\Ares\\ares.exe"],
  ["Arcade_MAME NeoGeo", "MAME", "Engine\\MAME\\mame.exe"],
  ["Naomi", "Flycast", "Engine\\Flycast_Naomi\\flycast.exe"],
  ["Atomiswave", "Flycast", "Engine\\Flycast_Atomiswave\\flycast.exe"],
  ["Dreamcast", "Flycast", "Engine\\Flycast\\flycast.exe"],
  [
    "NES SNES N64 GB GBC GBA MasterSystem Genesis Saturn Atari2600 Atari7800 PCEngine",
    "RetroArch",
    "Engine\\RetroArch\\retroarch.exe",
  ],
  ["GameCube Wii", "Dolphin", "Engine\\Dolphin\\Dolphin.exe"],
  ["WiiU", "Cemu", "Engine\\Cemu\\Cemu.exe"],
  ["NDS", "melonDS", "Engine\\melonDS\\melonDS.exe"],
  ["N3DS", "Azahar", "Engine\\Azahar\\azahar.exe"],
  ["PS1", "RetroArch + SwanStation", "Engine\\RetroArch\\cores\\swanstation_libretro.dll"],
  ["PS2", "PCSX2", "Engine\\PCSX2\\pcsx2-qt.exe"],
  ["PSP", "PPSSPP", "Engine\\PPSSPP\\PPSSPPWindows64.exe"],
  ["PS3", "RPCS3", "Engine\\RPCS3\\rpcs3.exe"],
  ["PSVita", "Vita3K", "Engine\\Vita3K\\Vita3K.exe"],
  ["Xbox", "xemu", "Engine\\xemu\\xemu.exe"],
  ["Xbox360", "Xenia Manager", "Engine\\Xenia\\xenia_manager\\XeniaManager.exe"],
];

export const configEngineTable: ReadonlyMap<string, RecommendedEngine> = new Map(
  rows.flatMap(([systems, engineName, enginePath]) =>
    systems.split(" ").map(system => [system, { engineName, enginePath }] as const),
  ),
);

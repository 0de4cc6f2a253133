/** The emulator that the configuration of a game recommends, by the system's id in lower case. */

export interface RecommendedEngine {
  readonly engineName: string;
  /** Below the installation. */
  readonly enginePath: string;
}

const rows: readonly (readonly [systems: string, engineName: string, enginePath: string])[] = [
  ["ares segacd ngpc wonderswan wonderswancolor", "Ares", "Engine\\Ares\\ares.exe"],
  ["arcade arcade_mame neogeo", "MAME", "Engine\\MAME\\mame.exe"],
  ["naomi", "Flycast", "Engine\\Flycast_Naomi\\flycast.exe"],
  ["naomi2", "Flycast", "Engine\\Flycast_Naomi2\\flycast.exe"],
  ["atomiswave", "Flycast", "Engine\\Flycast_Atomiswave\\flycast.exe"],
  ["dreamcast", "Flycast", "Engine\\Flycast\\flycast.exe"],
  [
    "nes snes sneshack n64 gb gbc gba mastersystem gamegear genesis saturn atari2600 atari7800 pcengine supergrafx",
    "RetroArch",
    "Engine\\RetroArch\\retroarch.exe",
  ],
  ["gamecube wii", "Dolphin", "Engine\\Dolphin\\Dolphin.exe"],
  ["wiiu", "Cemu", "Engine\\Cemu\\Cemu.exe"],
  ["nds", "melonDS", "Engine\\melonDS\\melonDS.exe"],
  ["n3ds", "Azahar", "Engine\\Azahar\\azahar.exe"],
  ["ps1", "RetroArch + SwanStation", "Engine\\RetroArch\\cores\\swanstation_libretro.dll"],
  ["ps2", "PCSX2", "Engine\\PCSX2\\pcsx2-qt.exe"],
  ["psp", "PPSSPP", "Engine\\PPSSPP\\PPSSPPWindows64.exe"],
  ["ps3", "RPCS3", "Engine\\RPCS3\\rpcs3.exe"],
  ["psvita", "Vita3K", "Engine\\Vita3K\\Vita3K.exe"],
  ["xbox", "xemu", "Engine\\xemu\\xemu.exe"],
  ["xbox360", "Xenia Manager", "Engine\\Xenia\\xenia_manager\\XeniaManager.exe"],
];

export const configEngineTable: ReadonlyMap<string, RecommendedEngine> = new Map(
  rows.flatMap(([systems, engineName, enginePath]) =>
    systems.split(" ").map(system => [system, { engineName, enginePath }] as const),
  ),
);

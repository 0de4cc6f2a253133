/** What the settings screen lists: the folder of each system's games, the BIOS folders and the emulators. */

import { type Fields, own, recordOf, textOf } from "../../common/read.ts";
import { librarySystems } from "../data/systems.ts";

export interface RomFolderCard {
  readonly systemId: string;
  readonly systemName: string;
  readonly tag: string;
  readonly subtitle: string;
  readonly internalRomFolder: string;
}

export interface BiosFolderCard {
  /** Gives the card its colour. */
  readonly systemId: string;
  readonly tag: string;
  readonly name: string;
  readonly subtitle: string;
  /** Below the installation. */
  readonly folder: string;
}

/** Neo Geo's games lie with those of the arcade. */
export const romFolderCards: readonly RomFolderCard[] = librarySystems
  .filter(({ id }) => id !== "neogeo")
  .map(({ id, name, tag, subtitle, folder }) => ({
    systemId: id,
    systemName: name,
    tag,
    subtitle,
    internalRomFolder: `Roms\\${folder}`,
  }));

const biosFolders: readonly (readonly [
  systemId: string,
  tag: string,
  name: string,
  subtitle: string,
  folder: string,
])[] = [
  [
    "dreamcast",
    "DC",
    "Dreamcast / Flycast",
    "BIOS opcional o recomendada para compatibilidad.",
    "Bios\\Dreamcast",
  ],
  ["atomiswave", "ATOMI", "Sammy Atomiswave", "BIOS propia para Atomiswave en Flycast.", "Bios\\Atomiswave"],
  ["naomi", "NAOMI", "Sega Naomi", "BIOS propia para Naomi en Flycast.", "Bios\\Naomi"],
  ["naomi2", "NAOMI2", "Sega Naomi 2", "BIOS propia para Naomi 2 en Flycast.", "Bios\\Naomi2"],
  ["ps1", "PS1", "PlayStation 1", "BIOS de PlayStation 1 usada por SwanStation en RetroArch.", "Bios\\PS1"],
  ["ps2", "PS2", "PlayStation 2", "BIOS propia para PCSX2.", "Bios\\PS2"],
  [
    "arcade",
    "ARC",
    "Arcade",
    "Archivos de sistema arcade cuando un juego los requiera.",
    "Bios\\Arcade_MAME",
  ],
  ["neogeo", "NG", "Neo Geo", "BIOS para juegos de Neo Geo en MAME.", "Bios\\NeoGeo"],
  ["segacd", "SCD", "Sega CD", "BIOS propia para juegos de Sega CD.", "Bios\\SegaCD"],
  [
    "ngpc",
    "NGPC",
    "Neo Geo Pocket Color / Ares",
    "BIOS / firmware World para Neo Geo Pocket Color en Ares.",
    "Bios\\NeoGeoPocketColor",
  ],
  ["saturn", "SAT", "Sega Saturn", "BIOS propia para compatibilidad de Saturn.", "Bios\\Saturn"],
  ["xbox", "XBOX", "Xbox clásico / xemu", "Archivos de sistema propios requeridos por xemu.", "Bios\\Xbox"],
  ["ps3", "PS3", "PlayStation 3 / RPCS3", "Firmware oficial instalado por el usuario.", "Bios\\PS3_Firmware"],
  [
    "psvita",
    "VITA",
    "PS Vita / Vita3K",
    "Firmware y paquetes del sistema instalados por el usuario.",
    "Bios\\PSVita_Firmware",
  ],
  [
    "nds",
    "NDS",
    "Nintendo DS / melonDS",
    "BIOS o firmware opcional/recomendado según configuración.",
    "Bios\\NDS",
  ],
  [
    "snes",
    "SNES",
    "Super Nintendo",
    "Firmware opcional para chips especiales y máxima compatibilidad.",
    "Engine\\RetroArch\\system",
  ],
];

export const biosFolderCards: readonly BiosFolderCard[] = biosFolders.map(
  ([systemId, tag, name, subtitle, folder]) => ({ systemId, tag, name, subtitle, folder }),
);

export function biosDetected(biosStatusMap: Fields, folder: string): boolean {
  return recordOf(own(biosStatusMap, folder.replaceAll("\\", "/"))).detected === true;
}

/** The executable of the user's own that an emulator runs with; empty when there is none. */
export function externalEnginePath(enginePathMap: Fields, engineName: string): string {
  return textOf(recordOf(own(enginePathMap, engineIdForName(engineName))).path);
}

/** The key under which the user's own executable is stored: never change one. */
export function engineIdForName(name: string): string {
  return engineIds.get(name) ?? name.toLowerCase().replace(/[^a-z0-9]/g, "");
}

const engineIds = new Map([
  ["flycast atomiswave", "flycast_atomiswave"],
  ["flycast_atomiswave", "flycast_atomiswave"],
  ["atomiswave", "flycast_atomiswave"],
  ["sammy atomiswave", "flycast_atomiswave"],
  ["atomi", "flycast_atomiswave"],
  ["Azahar", "lime3ds"],
  ["Lime3DS / Azahar", "lime3ds"],
  ["Xenia Manager", "xenia"],
  ["Xenia Canary", "xenia"],
]);

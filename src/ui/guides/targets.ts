/**
 * Which record each guide is for. What a system refuses names its siblings and differs from system to system on
 * purpose: one list for all would change which guide opens.
 */

import type { Clauses, Target } from "./clauses.ts";

const SYSTEM = ["id", "systemId", "systemName", "system", "platform", "console", "folder", "tag"];
const ENGINE = ["engineName", "engine", "engineId", "enginePath", "romFolder"];
const FILE = ["foundFile", "filePath", "romPath", "romFile"];

const bySystem = [...SYSTEM, ...ENGINE];
const byFile = [...bySystem, ...FILE];
const byKey = ["id", "systemId", "systemKey", ...SYSTEM.slice(2), ...ENGINE, ...FILE];

const wiiUNames: Clauses = {
  words: ["wiiu"],
  phrases: ["wii u", "nintendo wii u"],
  folders: ["roms wii u", "roms dolphin wii u", "wiiu"],
};
const gameCubeNames: Clauses = {
  words: ["gc"],
  phrases: ["gamecube", "game cube", "nintendo gamecube"],
  folders: ["roms dolphin game cube", "roms gamecube", "gamecube"],
};
const superNintendoNames: Clauses = {
  words: ["snes"],
  phrases: ["super nintendo", "super famicom"],
  folders: ["roms snes", "snes"],
};
const gameBoyColorNames: Clauses = {
  words: ["gbc"],
  phrases: ["game boy color"],
  compact: ["gameboycolor"],
  folders: ["roms gbc"],
};
const gameBoyAdvanceNames: Clauses = {
  words: ["gba"],
  phrases: ["game boy advance"],
  compact: ["gameboyadvance"],
  folders: ["roms gba"],
};
const masterSystemNames: Clauses = {
  phrases: ["master system"],
  compact: ["mastersystem"],
  folders: ["roms master system"],
  texts: [".sms"],
};
const gameGearNames: Clauses = {
  words: ["gg"],
  phrases: ["game gear"],
  compact: ["gamegear"],
  folders: ["roms game gear"],
  texts: [".gg"],
};
const genesisNames: Clauses = {
  phrases: ["genesis", "mega drive"],
  compact: ["megadrive"],
  folders: ["roms genesis", "roms mega drive"],
};
const segaCdNames: Clauses = {
  phrases: ["sega cd", "mega cd"],
  compact: ["segacd", "megacd"],
  folders: ["roms sega cd"],
};
const ps1Names: Clauses = {
  words: ["ps1", "psx"],
  phrases: ["playstation 1", "juegos psx", "roms ps1", "roms psx"],
  compact: ["playstation1"],
  texts: [".sbi"],
};
const ps2Names: Clauses = {
  words: ["ps2"],
  phrases: ["playstation 2", "juegos iso pcsx2", "roms ps2"],
  compact: ["playstation2", "pcsx2"],
};
const ps3Names: Clauses = {
  words: ["ps3"],
  phrases: ["playstation 3"],
  compact: ["playstation3", "rpcs3"],
};
const ps3Places: Clauses = { phrases: ["roms play 3", "roms ps3", "ps3 firmware"] };
const pspNames: Clauses = {
  words: ["psp"],
  phrases: ["playstation portable"],
  compact: ["playstationportable", "ppsspp"],
};
const pspPlaces: Clauses = { phrases: ["roms psp"] };
const vitaNames: Clauses = {
  phrases: ["ps vita", "playstation vita"],
  compact: ["psvita", "playstationvita"],
};

/** In the order in which they are tried: a record that fits several systems gets the guide of the first. */
export const targets = {
  saturn: {
    fields: byKey,
    letters: "folded",
    accepts: { phrases: ["saturn"] },
  },
  wonderSwanColor: {
    fields: byKey,
    letters: "folded",
    accepts: { words: ["wsc"], phrases: ["wonderswan color"], compact: ["wonderswancolor"] },
  },
  wonderSwan: {
    fields: byKey,
    letters: "folded",
    accepts: { words: ["wonderswan", "ws"], whole: "wonderswan", compact: ["romswonderswan"] },
    refuses: [{ words: ["wsc"], phrases: ["wonderswan color"], compact: ["wonderswancolor"] }],
  },
  superGrafx: {
    fields: byFile,
    letters: "accented",
    accepts: { compact: ["supergrafx"] },
  },
  neoGeoPocketColor: {
    fields: byFile,
    letters: "accented",
    accepts: { compact: ["ngpc", "neogeopocket", "neopop"] },
  },
  pcEngine: {
    fields: byFile,
    letters: "accented",
    accepts: {
      words: ["pce", "pcengine"],
      phrases: ["pc engine", "turbografx 16", "turbo grafx 16", "beetle pce fast"],
      compact: ["pcengine", "turbografx16", "beetlepcefast"],
    },
    refuses: [
      {
        phrases: ["pc engine cd", "turbografx cd", "turbo grafx cd", "sega cd"],
        compact: ["supergrafx", "pcenginecd", "turbografxcd", "segacd"],
      },
    ],
  },
  atari7800: {
    fields: byFile,
    letters: "accented",
    accepts: { words: ["a7800"], phrases: ["atari 7800"], compact: ["atari7800", "prosystem"] },
    refuses: [
      {
        words: ["a2600", "a5200"],
        phrases: ["atari 2600", "atari 5200"],
        compact: ["atari2600", "stella", "atari5200"],
      },
    ],
  },
  atari2600: {
    fields: byFile,
    letters: "accented",
    accepts: { words: ["a2600"], phrases: ["atari 2600"], compact: ["atari2600", "stella"] },
    refuses: [
      {
        words: ["a7800", "a5200"],
        phrases: ["atari 7800", "atari 5200"],
        compact: ["atari7800", "atari5200"],
      },
    ],
  },
  xbox360: {
    fields: byFile,
    letters: "accented",
    accepts: {
      words: ["x360"],
      phrases: ["xbox 360", "roms x360"],
      compact: ["xbox360", "xenia"],
    },
  },
  xbox: {
    fields: byFile,
    letters: "accented",
    accepts: {
      words: ["xbox"],
      phrases: ["xbox clásico", "xbox clasico", "xbox classic", "roms xiso", "roms xbox", "bios xbox"],
      compact: ["xboxclasico", "xboxclassic", "xemu"],
    },
    refuses: [{ words: ["x360"], phrases: ["xbox 360", "roms x360"], compact: ["xbox360", "xenia"] }],
  },
  psVita: {
    fields: byFile,
    letters: "plain",
    accepts: { ...vitaNames, compact: ["psvita", "playstationvita", "vita3k"] },
    refuses: [ps1Names, ps2Names, ps3Names, ps3Places, pspNames, pspPlaces],
  },
  ps3: {
    fields: byFile,
    letters: "plain",
    accepts: { ...ps3Names, phrases: ["playstation 3", "roms play 3", "roms ps3", "ps3 firmware"] },
    refuses: [ps1Names, ps2Names, pspNames, pspPlaces, vitaNames],
  },
  psp: {
    fields: byFile,
    letters: "plain",
    accepts: { ...pspNames, phrases: ["playstation portable", "roms psp"] },
    refuses: [ps1Names, ps2Names, ps3Names, vitaNames],
  },
  ps2: {
    fields: byFile,
    letters: "plain",
    accepts: ps2Names,
    refuses: [ps1Names, ps3Names, pspNames, vitaNames],
  },
  ps1: {
    fields: byFile,
    letters: "plain",
    accepts: {
      words: ["ps1", "psx"],
      phrases: ["playstation"],
      compact: ["playstation1"],
      folders: ["juegos psx", "roms ps1", "roms psx"],
      texts: [".sbi"],
    },
    refuses: [
      {
        words: ["ps2"],
        phrases: ["playstation 2"],
        compact: ["playstation2", "pcsx2"],
        folders: ["roms ps2"],
      },
      ps3Names,
      { folders: ["roms ps3"] },
      pspNames,
      { folders: ["roms psp"] },
      vitaNames,
      { folders: ["roms ps vita", "roms psvita"] },
      segaCdNames,
    ],
  },
  dreamcast: {
    fields: byFile,
    letters: "plain",
    accepts: {
      words: ["dc"],
      phrases: ["dreamcast"],
      compact: ["dreamcast"],
      folders: ["roms flycast", "roms dreamcast"],
    },
    refuses: [
      { phrases: ["naomi"], compact: ["naomi2"], folders: ["roms naomi"] },
      { phrases: ["atomiswave"], folders: ["roms atomiswave"] },
      segaCdNames,
    ],
  },
  segaCd: {
    fields: byFile,
    letters: "plain",
    accepts: { ...segaCdNames, folders: ["roms sega cd", "sega cd", "mega cd"] },
  },
  genesis: {
    fields: byFile,
    letters: "plain",
    accepts: {
      phrases: ["genesis", "mega drive"],
      compact: ["megadrive", "blastem"],
      folders: ["roms sega genesis", "roms genesis", "roms sega genesis o megadrive", "megadrive"],
      texts: [".md", ".gen", ".smd"],
    },
    refuses: [segaCdNames, { texts: [".chd", ".cue"] }, gameGearNames, masterSystemNames],
  },
  gameGear: {
    fields: byFile,
    letters: "plain",
    accepts: gameGearNames,
    refuses: [masterSystemNames, genesisNames],
  },
  masterSystem: {
    fields: byFile,
    letters: "plain",
    accepts: masterSystemNames,
    refuses: [gameGearNames, genesisNames],
  },
  nintendo3ds: {
    fields: byFile,
    letters: "plain",
    accepts: {
      words: ["3ds", "n3ds"],
      phrases: ["nintendo 3ds"],
      compact: ["nintendo3ds", "azahar"],
      folders: ["roms nintendo 3ds", "roms 3ds"],
      texts: [".3ds", ".cci", ".cxi", ".cia"],
    },
  },
  nintendoDs: {
    fields: byFile,
    letters: "plain",
    accepts: {
      words: ["nds", "ds"],
      phrases: ["nintendo ds"],
      compact: ["nintendods", "melonds"],
      folders: ["roms nintendo ds", "roms nds"],
      texts: [".nds"],
    },
    refuses: [
      {
        words: ["3ds", "n3ds"],
        phrases: ["nintendo 3ds"],
        compact: ["nintendo3ds", "azahar"],
        folders: ["roms 3ds"],
        texts: [".3ds", ".cia", ".cci", ".cxi"],
      },
    ],
  },
  gameBoyAdvance: {
    fields: byFile,
    letters: "plain",
    accepts: { ...gameBoyAdvanceNames, texts: [".gba"] },
  },
  gameBoyColor: {
    fields: byFile,
    letters: "plain",
    accepts: { ...gameBoyColorNames, texts: [".gbc"] },
    refuses: [gameBoyAdvanceNames],
  },
  gameBoy: {
    fields: byFile,
    letters: "plain",
    accepts: { words: ["gb"], phrases: ["game boy"], whole: "gameboy", folders: ["roms gb"] },
    refuses: [gameBoyColorNames, gameBoyAdvanceNames],
  },
  wiiU: {
    fields: byFile,
    letters: "plain",
    accepts: {
      phrases: ["wii u"],
      compact: ["wiiu", "cemu"],
      folders: ["roms wii u", "wiiu"],
      texts: [".wua", ".wux", ".wud", ".rpx"],
    },
  },
  wii: {
    fields: bySystem,
    letters: "plain",
    accepts: {
      words: ["wii"],
      phrases: ["nintendo wii"],
      folders: ["roms dolphin wii", "roms wii", "wii"],
    },
    refuses: [wiiUNames, gameCubeNames],
  },
  gameCube: {
    fields: bySystem,
    letters: "plain",
    accepts: gameCubeNames,
    refuses: [
      {
        words: ["wii", "wiiu"],
        phrases: ["wii u", "nintendo wii"],
        folders: ["roms dolphin wii", "roms wii"],
      },
      { words: ["gbc"], phrases: ["game boy color"], folders: ["roms gbc"] },
    ],
  },
  nintendo64: {
    fields: bySystem,
    letters: "plain",
    accepts: {
      words: ["n64"],
      phrases: ["nintendo 64", "mupen64"],
      folders: ["roms n64", "roms nintendo n64", "roms nintendo 64", "n64"],
    },
  },
  superNintendo: {
    fields: bySystem,
    letters: "plain",
    accepts: superNintendoNames,
  },
  nes: {
    fields: bySystem,
    letters: "plain",
    accepts: { words: ["nes"], phrases: ["nintendo entertainment system"], folders: ["roms nes", "nes"] },
    refuses: [superNintendoNames],
  },
  atomiswave: {
    fields: bySystem,
    letters: "plain",
    accepts: {
      words: ["atomiswave", "atomi"],
      phrases: ["sammy atomiswave"],
      folders: ["roms atomiswave", "atomiswave"],
    },
  },
  naomi2: {
    fields: bySystem,
    letters: "plain",
    accepts: {
      phrases: ["naomi 2"],
      compact: ["naomi2"],
      folders: ["roms naomi 2", "flycast_naomi2", "flycast_naomi_2"],
    },
  },
  naomi: {
    fields: bySystem,
    letters: "plain",
    accepts: { words: ["naomi"], phrases: ["sega naomi"], folders: ["roms naomi", "flycast_naomi"] },
    refuses: [{ phrases: ["naomi 2"], compact: ["naomi2"] }],
  },
  arcade: {
    fields: bySystem,
    letters: "plain",
    accepts: { phrases: ["arcade mame"], texts: ["arcade_mame"] },
  },
} satisfies Readonly<Record<string, Target>>;

import { SYSTEM_KINDS, SYSTEMS, type SystemKind } from "../src/systems/systems.ts";

/**
 * What the shipped catalogue must keep to. Detection and the launchers recognise a system by the words of its record,
 * and each of them must take only its own.
 */
interface Rule {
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

const RULES: Partial<Record<SystemKind, Rule>> = {
  arcade: { sets: true, order: "letters" },
  // The launcher also compares ids with folder names, and the folder itself is called Naomi2.
  naomi2: { neverInIds: /naomi2/ },
  atomiswave: { count: 13 },
  gb: { count: 23 },
  gbc: { count: 32 },
  gba: { count: 33 },
  nds: { count: 109 },
  n3ds: { count: 39, order: "file" },
  saturn: { count: 25 },
  ps2: { count: 150, order: "file" },
  pcengine: { neverInIds: /supergrafx|sgx|pcecd|pcenginecd/ },
  wonderswan: { count: 31, onlyFile: ".ws" },
  wonderswancolor: { count: 37, onlyFile: ".wsc" },
};

/** The systems, in the order in which the library shows them. */
export const CATALOGUE_SYSTEMS = SYSTEM_KINDS.map(kind => ({ kind, ...SYSTEMS[kind], ...RULES[kind] }));

export type CatalogueSystem = (typeof CATALOGUE_SYSTEMS)[number] & Rule;

import { join } from "node:path";
import { nebrixRootBaseV1 } from "./root.ts";

/** Files that several features read, under the names that players' installations have: never change one. */

const inConfig =
  (name: string) =>
  (root = nebrixRootBaseV1()): string =>
    join(root, "Config", name);
const inData =
  (name: string) =>
  (root = nebrixRootBaseV1()): string =>
    join(root, "Data", name);

/** Shipped with the program. */
export const catalogueFile = inConfig("games_catalog_v13.json");
export const knownGamesFile = inConfig("known_games_v1.json");
export const emulatorsFile = inConfig("emulators_v12.json");
export const coresFile = inConfig("retroarch_cores_v33.json");

/** What the player has chosen. The older tables come from earlier versions. */
export const romPathsFile = inConfig("rom_paths_v14.json");
export const olderRomPathsFile = inConfig("external_rom_paths_v14_6.json");
export const enginePathsFile = inConfig("external_engine_paths_v14_5.json");
export const olderEnginePathsFile = inConfig("engine_paths_v14.json");

/** What was found: the list of games, and the emulators. */
export const statusFile = inData("rom_status_v14_1.json");
export const engineStatusFile = inData("engine_status_v13.json");

import { basename, join } from "node:path";
import { type Fields, recordOf, recordsOf, textOf } from "../common/read.ts";
import {
  AVAILABLE,
  type GameStatus,
  type StatusReport,
  type SystemStatus,
  verdict,
} from "../contract/status.ts";
import { isFile, isFolder, walk } from "../system/folders.ts";
import { readJson } from "../system/json.ts";
import { writeReport } from "../system/report-file.ts";
import { readRomPaths } from "../system/route-store.ts";
import { arcadeCatalogueSystem, arcadeRoute, findArchive, indexArchives, setKeys } from "./arcade.ts";
import { systemsOf } from "./identity.ts";
import type { PassPayload } from "./passes.ts";
import { engineFields, statusFields } from "./report.ts";

/**
 * Settles the arcade system: a game is there when an archive bears exactly one of its set names, the engine
 * when the program's own MAME is installed.
 */
export function nebrixMainMameFinalV5(report: StatusReport, { root, outputPath }: PassPayload): StatusReport {
  const engine = isFile(join(root, "Engine", "MAME", "mame.exe"));
  const catalogue = recordOf(readJson(join(root, "Config", "games_catalog_v13.json")));
  for (const system of systemsOf("mame", report.systems)) settle(system, catalogue, engine, root);
  recount(report);
  writeReport(outputPath, report);
  return report;
}

function settle(system: SystemStatus, catalogue: Fields, engine: boolean, root: string): void {
  const folders = activeFolders(system, root);
  const files = folders.flatMap(folder => walk(folder, { accept: entry => entry.kind !== "folder" }));
  const archives = indexArchives(files);
  const listed = arcadeCatalogueSystem(catalogue, "mame", system);
  const games = new Map(recordsOf(listed?.games).map(game => [textOf(game.id), game]));
  Object.assign(system, engineFields(engine), {
    folderExists: folders.length > 0,
    folderSource: folders.length > 0 ? "external/internal" : "missing",
    folder: folders[0] ?? textOf(system.folder),
    scannedFiles: files.length,
  });
  for (const game of system.games) {
    const known = games.get(textOf(game.id)) ?? {};
    const archive = findArchive(archives, [...setKeys(known), ...setKeys(game)]);
    Object.assign(game, engineFields(engine), fileLists(game, known), fileFields(archive));
    Object.assign(game, statusFields(verdict(archive !== null, engine)));
  }
}

/** The user's own folder instead of the internal ones, which are one folder where letter case is none. */
function activeFolders(system: SystemStatus, root: string): string[] {
  const external = arcadeRoute(readRomPaths(root), "mame", system, root);
  if (external) return [external];
  return ["Arcade_MAME", "arcade_mame"]
    .map(name => join(root, "Roms", name))
    .filter(isFolder)
    .slice(0, 1);
}

function fileLists(game: GameStatus, known: Fields) {
  return {
    requiredFiles: known.requiredFiles ?? game.requiredFiles ?? [],
    optionalFiles: known.optionalFiles ?? game.optionalFiles ?? [],
    foundOptionalFiles: [],
  };
}

function fileFields(archive: string | null) {
  return {
    romDetected: archive !== null,
    foundFile: archive,
    filePath: archive,
    romPath: archive,
    romFile: archive && basename(archive),
  };
}

/** Sets the three totals of every system, of the report and of its summary. */
function recount(report: StatusReport): void {
  const sums = { totalGames: 0, availableGames: 0, missingGames: 0 };
  for (const system of report.systems) {
    const totalGames = system.games.length;
    const availableGames = system.games.filter(
      game => game.available === true || game.status === AVAILABLE,
    ).length;
    const missingGames = totalGames - availableGames;
    Object.assign(system, { totalGames, availableGames, missingGames });
    sums.totalGames += totalGames;
    sums.availableGames += availableGames;
    sums.missingGames += missingGames;
  }
  Object.assign(report, sums, { summary: { ...report.summary, ...sums } });
}

import { join, relative } from "node:path";
import type { Fields } from "../../common/read.ts";
import { cleanKey } from "../../common/text.ts";
import { type GameStatus, type StatusReport, verdict } from "../../contract/status.ts";
import { isFolder } from "../../system/folders.ts";
import { writeLog, writeReport } from "../../system/report-file.ts";
import { systemsOf } from "../identity.ts";
import type { PassPayload, SyncBlock } from "../passes.ts";
import { countStatuses, engineFields, statusFields } from "../report.ts";
import { GAME_GEAR, GENESIS } from "./cartridges.ts";
import { DREAMCAST, MEGA_CD_SYSTEM, SEGA_CD } from "./discs.ts";
import { MASTER_SYSTEM, N3DS } from "./names.ts";
import { emptyFiles, gameKey, pathOf, type Scan, type Scanner, scanSystem } from "./scan.ts";

/** How a scanner's result is carried over into the report. */
interface Sync {
  scanner: Scanner;
  engine: { engineId: string; engineName: string };
  /**
   * "file" marks a game by its file alone and leaves the engine to the step that judges it last; "both" settles
   * the system here, with its counters, and stores the report.
   */
  judges: "file" | "both";
  /** Set where the report keeps its own games; the others are made anew from the catalogue. */
  keepsGames?: true;
  /** The members in which a game's file is written, and what stands there without one. */
  paths: readonly string[];
  none: null | "";
  /** Where the engine is, on the system as on its games. */
  program?: (place: Place) => Fields;
  system?: (scan: Scan) => Fields;
  game?: (path: string | null, scan: Scan, place: Place, key: string) => Fields;
  log: { file: string; heading: string; lines: (facts: ReturnType<typeof factsOf>) => string[] };
}

/** The full path of one of the scanner's programs. */
type Place = (name: string) => string;

function syncBlock(sync: Sync): SyncBlock {
  return (report, payload) => {
    const [system] = systemsOf(sync.scanner.kind, report.systems);
    if (!system) return;
    const scan = scanSystem(sync.scanner, payload.root);
    const counts = carryOver(sync, scan, system, payload.root);
    if (sync.judges === "both") writeReport(payload.outputPath, report);
    writeSyncLog(sync, scan, counts, payload);
  };
}

function carryOver(sync: Sync, scan: Scan, system: StatusReport["systems"][number], root: string) {
  const { scanner, engine, judges, paths, none } = sync;
  const place: Place = name => join(root, scanner.engine[name] ?? "");
  const byFile = judges === "file";
  if (!sync.keepsGames) system.games = mergeGames(system.games, scan.games);
  for (const game of system.games) {
    const key = gameKey(game);
    const [first] = scan.given.get(key) ?? [];
    const path = first ? pathOf(first) : null;
    const status = verdict(path !== null, byFile || scan.engineDetected);
    Object.assign(game, engine, engineFields(scan.engineDetected), statusFields(status), {
      ...Object.fromEntries(paths.map(member => [member, path ?? none])),
      ...(byFile ? presence(status, path !== null) : { romDetected: path !== null }),
      ...sync.program?.(place),
      ...sync.game?.(path, scan, place, key),
    });
  }
  const counts = countStatuses(system.games.map(({ status }) => status));
  const { folder, source } = scan.route;
  Object.assign(system, engine, engineFields(scan.engineDetected), {
    ...{ folder, folderSource: source },
    ...(byFile ? { source } : settled(scan, counts)),
    ...sync.program?.(place),
    ...sync.system?.(scan),
  });
  return counts;
}

function presence(state: string, available: boolean): Fields {
  return { state, exists: available, installed: available, present: available };
}

type Counts = ReturnType<typeof countStatuses>;

function settled({ route, candidates }: Scan, counts: Counts): Fields {
  return {
    romFolder: route.folder,
    activeRomFolder: route.folder,
    romSource: route.source,
    externalConfigured: route.externalConfigured,
    folderExists: route.exists,
    scannedFiles: candidates.length,
    ...counts,
    missingGames: counts.totalGames - counts.availableGames,
    summary: counts,
  };
}

/** The catalogue's games in its order, each with what the report already knew of it. */
function mergeGames(known: readonly GameStatus[], games: readonly Fields[]): GameStatus[] {
  const byKey = new Map<string, GameStatus>();
  for (const game of known) {
    for (const key of keysOf(game)) if (!byKey.has(key)) byKey.set(key, game);
  }
  return games.map(game => {
    const key = keysOf(game).find(name => byKey.has(name)) ?? "";
    return { ...byKey.get(key), ...game };
  });
}

function keysOf({ id, gameId, title, name }: Fields): string[] {
  return [id, gameId, title, name].map(cleanKey).filter(Boolean);
}

function writeSyncLog({ log }: Sync, scan: Scan, counts: Counts, { root }: PassPayload): void {
  const lines = [
    log.heading,
    `Fecha: ${new Date().toISOString()}`,
    `Fuente: ${scan.route.source}`,
    `Ruta activa: ${scan.route.folder}`,
    ...log.lines(factsOf(scan, counts, root)),
  ];
  writeLog(join(root, "Data", log.file), lines, "\r\n");
}

/** What a log may tell. */
function factsOf(scan: Scan, counts: Counts, root: string) {
  return {
    exists: scan.route.exists,
    engine: scan.engineDetected,
    games: scan.games.length,
    files: scan.candidates.length,
    ambiguous: scan.ambiguous.length,
    unmatched: scan.unmatched.length,
    available: counts.availableGames,
    missing: counts.missingRomGames,
    megaCd: isFolder(join(root, MEGA_CD_SYSTEM)),
    empty: emptyFiles(scan),
  };
}

const PATHS = "foundFile filePath romPath detectedPath realPath absolutePath launchPath".split(" ");
const RETROARCH = { engineId: "retroarch", engineName: "RetroArch" };

const core = (name: string) => (place: Place) => ({ core: place(name), corePath: place(name) });

/** By the name under which each scan is published. */
export const syncBlocks: Record<string, SyncBlock> = {
  __nebrixGameGearScanV2: syncBlock({
    scanner: GAME_GEAR,
    engine: RETROARCH,
    judges: "file",
    paths: ["foundFile", "launchPath", "romPath"],
    none: "",
    program: core("gearsystemCore"),
    system: ({ candidates }) => ({ scannedFiles: candidates.length }),
    log: {
      file: "gamegear_post_worker_ruta_libre_estado_real_v2_log.txt",
      heading: "NEBRIX GAME GEAR RUTA LIBRE / ESTADO REAL / GEARSYSTEM V2",
      lines: ({ exists, engine, files, ambiguous, available, missing }) => [
        `Ruta existe: ${exists}`,
        `RetroArch + Gearsystem detectados: ${engine}`,
        `Archivos candidatos válidos: ${files}`,
        `Archivos ambiguos rechazados: ${ambiguous}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
      ],
    },
  }),

  __nebrixDreamcastScanV1: syncBlock({
    scanner: DREAMCAST,
    engine: { engineId: "flycast", engineName: "Flycast" },
    judges: "file",
    paths: [...PATHS, "romFile"],
    none: null,
    program: place => ({ enginePath: place("flycastExe") }),
    game: (_, scan, place, key) => ({
      foundOptionalFiles: scan.further.get(key) ?? [],
      executable: place("flycastExe"),
    }),
    log: {
      file: "dreamcast_post_worker_ruta_libre_estado_real_v1_log.txt",
      heading: "NEBRIX DREAMCAST / FLYCAST V1",
      lines: ({ engine, games, files, ambiguous, unmatched, available, missing }) => [
        `Flycast detectado: ${engine}`,
        `Juegos de catálogo: ${games}`,
        `Archivos iniciables válidos: ${files}`,
        `Archivos ambiguos rechazados: ${ambiguous}`,
        `Archivos sin asociación: ${unmatched}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
      ],
    },
  }),

  __nebrixSegaCdScanV1: syncBlock({
    scanner: SEGA_CD,
    engine: { engineId: "ares", engineName: "Ares" },
    judges: "file",
    paths: [...PATHS, "romFile"],
    none: null,
    game: (_, scan, __, key) => ({ foundOptionalFiles: scan.further.get(key) ?? [], aresSystem: "Mega CD" }),
    log: {
      file: "segacd_post_worker_ruta_libre_estado_real_v1_log.txt",
      heading: "NEBRIX SEGA CD / MEGA CD V1",
      lines: ({ engine, megaCd, games, files, ambiguous, unmatched, available, missing }) => [
        `Ares detectado: ${engine}`,
        `Mega CD.sys detectado: ${megaCd}`,
        `Juegos de catálogo: ${games}`,
        `Archivos candidatos: ${files}`,
        `Archivos ambiguos rechazados: ${ambiguous}`,
        `Archivos sin asociación: ${unmatched}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
      ],
    },
  }),

  __nebrixGenesisScanV1: syncBlock({
    scanner: GENESIS,
    engine: RETROARCH,
    judges: "file",
    paths: [...PATHS, "romFile"],
    none: null,
    program: core("blastemCore"),
    game: () => ({ foundOptionalFiles: [] }),
    log: {
      file: "genesis_post_worker_ruta_libre_estado_real_v1_log.txt",
      heading: "NEBRIX GENESIS / MEGA DRIVE V1",
      lines: ({ exists, engine, games, files, ambiguous, unmatched, available, missing }) => [
        `Ruta existe: ${exists}`,
        `RetroArch + BlastEm detectados: ${engine}`,
        `Juegos de catálogo: ${games}`,
        `Archivos candidatos válidos: ${files}`,
        `Archivos ambiguos rechazados: ${ambiguous}`,
        `Archivos sin asociación: ${unmatched}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
      ],
    },
  }),

  __nebrixMasterSystemScanV1: syncBlock({
    scanner: MASTER_SYSTEM,
    engine: RETROARCH,
    judges: "both",
    paths: [...PATHS, "path"],
    none: null,
    program: core("gearsystemCore"),
    system: ({ unmatched, ambiguous }) => ({
      unmatchedFiles: unmatched.length,
      ambiguousFiles: ambiguous.length,
    }),
    game: (path, { route }) => ({ romFile: path === null ? "" : relative(route.folder, path) }),
    log: {
      file: "mastersystem_post_worker_ruta_libre_estado_real_v1_log.txt",
      heading: "NEBRIX MASTER SYSTEM RUTA LIBRE / ESTADO REAL / GEARSYSTEM V1",
      lines: ({ exists, engine, files, unmatched, ambiguous, available, missing }) => [
        `Ruta existe: ${exists}`,
        `RetroArch + Gearsystem detectados: ${engine}`,
        `Archivos candidatos válidos: ${files}`,
        `Archivos sin asociar: ${unmatched}`,
        `Archivos ambiguos rechazados: ${ambiguous}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
      ],
    },
  }),

  __nebrix3dsRouteFreeScanV1: syncBlock({
    scanner: N3DS,
    engine: { engineId: "azahar", engineName: "Azahar" },
    judges: "both",
    keepsGames: true,
    paths: [...PATHS, "path"],
    none: null,
    system: scan => ({ zeroByteFiles: emptyFiles(scan).length }),
    game: (path, { route }, place) => ({
      romSource: route.source,
      azaharPath: path && place("azaharExe"),
      ...(path !== null && { romFile: relative(route.folder, path) }),
    }),
    log: {
      file: "n3ds_post_worker_ruta_libre_estado_real_azahar_v1_log.txt",
      heading: "NEBRIX NINTENDO 3DS RUTA LIBRE / ESTADO REAL / AZAHAR V1",
      lines: ({ exists, engine, files, empty, available, missing }) => [
        `Ruta existe: ${exists}`,
        `Azahar detectado: ${engine}`,
        `ROMs validas: ${files}`,
        `Archivos de 0 bytes rechazados: ${empty.length}`,
        `Disponibles: ${available}`,
        `ROM faltante: ${missing}`,
        "",
        "Archivos de 0 bytes:",
        ...(empty.length > 0 ? empty : ["[Ninguno]"]),
      ],
    },
  }),
};

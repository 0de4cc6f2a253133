import { dirname, isAbsolute, join, normalize, resolve } from "node:path";
import { firstText, isRecord, textOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";
import { type GameStatus, type StatusReport, type SystemStatus, verdict } from "../contract/status.ts";
import { entriesOf, fileSize, isFile, isFolder } from "../system/folders.ts";
import { readJson } from "../system/json.ts";
import { settleReports, writeReport } from "../system/report-file.ts";
import type { PassPayload } from "./passes.ts";
import { engineFields, nebrixXboxClassicPublicRecountV3, statusFields } from "./report.ts";

/**
 * Settles the systems below: whether their engine is really there, and whether each game's stored file is.
 * What earlier steps made of a game's availability does not count, only the paths that they stored.
 */
export function judgeEngines(report: StatusReport, { root, outputPath }: PassPayload): void {
  const judged = report.systems.filter(system => ENGINES.has(keyOf(system)));
  const complete = judged.length === ENGINES.size;
  // An incomplete report is corrected for the answer alone.
  if (!complete) settleReports();
  const findEngine = engineSearch(root);
  for (const system of judged) {
    const engine = ENGINES.get(keyOf(system));
    const found = engine === undefined ? system.engineDetected === true : findEngine(engine);
    judge(system, found, root);
  }
  if (!complete) throw new Error(`Se esperaban ${ENGINES.size} sistemas y se corrigieron ${judged.length}`);
  nebrixXboxClassicPublicRecountV3(report);
  writeReport(outputPath, report);
}

interface Engine {
  /** The file names that serve, the preferred first. */
  names: string[];
  /** Where they lie in the installation. */
  places: string[];
  /** Cores need RetroArch and may lie beside it. */
  core?: true;
}

/** Systems without an engine here keep the state that their own step has found. */
const ENGINES = new Map<string, Engine | undefined>([
  ["arcademame", executable("mame.exe", "MAME")],
  ["naomi", executable("flycast.exe", "Flycast_Naomi", "Flycast")],
  ["naomi2", executable("flycast.exe", "Flycast_Naomi2", "Flycast_Naomi_2", "Flycast")],
  ["atomiswave", executable("flycast.exe", "Flycast_Atomiswave", "Flycast")],
  ["nes", core("fceumm_libretro.dll")],
  ["gamegear", core("gearsystem_libretro.dll")],
  ["atari2600", core("stella_libretro.dll")],
  ["atari7800", core("prosystem_libretro.dll", "a7800_libretro.dll")],
  ["pcengine", core("mednafen_pce_fast_libretro.dll")],
  ["supergrafx", core("mednafen_supergrafx_libretro.dll")],
  ["ngpc", executable("ares.exe", "Ares")],
  ["wonderswan", executable("ares.exe", "Ares")],
  ["wonderswancolor", executable("ares.exe", "Ares")],
  ["saturn", core("mednafen_saturn_libretro.dll")],
  ["genesis", undefined],
  ["segacd", undefined],
  ["dreamcast", undefined],
  ["ps1", undefined],
]);

const RETROARCH = executable("retroarch.exe", "RetroArch", "retroarch");

function executable(name: string, ...folders: string[]): Engine {
  return { names: [name], places: folders.map(folder => join("Engine", folder, name)) };
}

function core(...names: string[]): Engine {
  return { names, places: names.map(name => join("Engine", "RetroArch", "cores", name)), core: true };
}

function keyOf(system: SystemStatus): string {
  const name = firstText(system, ["id", "systemId", "tag", "name", "systemName"]);
  return cleanKey(name || lastComponent(textOf(system.folder)));
}

function judge(system: SystemStatus, engine: boolean, root: string): void {
  Object.assign(system, engineFields(engine));
  for (const game of system.games) {
    const romDetected = hasFile(game, root);
    Object.assign(game, engineFields(engine), { romDetected }, statusFields(verdict(romDetected, engine)));
  }
}

const PATH_FIELDS = `foundFile filePath romPath detectedPath realPath absolutePath launchPath gamePath isoPath
  discPath sourcePath romSourcePath`.split(/\s+/);

/** The first stored path at which there is anything decides; a file of no bytes is no game. */
function hasFile(game: GameStatus, root: string): boolean {
  for (const field of PATH_FIELDS) {
    const stored = textOf(game[field]).trim();
    if (stored === "") continue;
    const path = resolve(root, stored);
    const size = fileSize(path);
    if (size !== undefined) return size > 0;
    if (entriesOf(path)?.length) return true;
  }
  return false;
}

/** The files in which the user and the installation name their engines. */
const CONFIGURATIONS = [
  "emulators_v12.json",
  "engine_paths_v14.json",
  "external_engine_paths_v14_5.json",
  "retroarch_cores_v33.json",
];

/** Tells of each engine whether it is in the installation or at any place that the configuration names. */
function engineSearch(root: string): (engine: Engine) => boolean {
  const configured = CONFIGURATIONS.flatMap(name => textsIn(readJson(join(root, "Config", name))))
    .flatMap(text => (isAbsolute(text) ? [normalize(text)] : [join(root, text), join(root, "Engine", text)]))
    .map(path => ({ path, key: cleanKey(lastComponent(path)), folder: isFolder(path) }));

  const find = ({ names, places, core }: Engine, beside: string[] = []): string | undefined => {
    const keys = names.map(cleanKey);
    const within = (folder: string) =>
      names.flatMap(name => [join(folder, name), ...(core ? [join(folder, "cores", name)] : [])]);
    const elsewhere = configured.flatMap(({ path, key, folder }) => [
      ...(keys.includes(key) ? [path] : []),
      ...(folder ? within(path) : []),
    ]);
    return [...places.map(place => join(root, place)), ...beside.flatMap(within), ...elsewhere].find(isFile);
  };

  const retroArch = find(RETROARCH);
  return engine => {
    if (!engine.core) return find(engine) !== undefined;
    return retroArch !== undefined && find(engine, [dirname(retroArch)]) !== undefined;
  };
}

/** The texts that are members of objects, at any depth; the items of a list are no places. */
function textsIn(value: unknown): string[] {
  if (Array.isArray(value)) return value.flatMap(item => (typeof item === "string" ? [] : textsIn(item)));
  if (!isRecord(value)) return [];
  return Object.values(value).flatMap(member =>
    typeof member === "string" ? [member.trim()].filter(Boolean) : textsIn(member),
  );
}

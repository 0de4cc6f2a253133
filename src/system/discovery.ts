import { existsSync } from "node:fs";
import { isAbsolute, join, relative } from "node:path";
import { own, recordOf, textOf } from "../common/read.ts";
import { cleanKey, extensionOf, lastComponent } from "../common/text.ts";
import { entriesOf, isFile, isFolder, isInside } from "./folders.ts";
import { readJson } from "./json.ts";
import { nebrixRootBaseV1 } from "./root.ts";
import {
  enginePathsFile,
  normalizeEngineIdV14_5,
  normalizeSystemIdV14_6,
  readRomPaths,
} from "./route-store.ts";
import { entryFolders } from "./routes.ts";

/**
 * Emulators and ROM folders outside the places that the catalogue names, for launches that have nothing more
 * exact. Each look-up gives a path or nothing; none ever fails.
 */

/** The executable that the user chose for an engine in the settings. */
export function chosenEngine(engineId: string): string | undefined {
  const store = recordOf(readJson(enginePathsFile()));
  const path = textOf(recordOf(own(store, normalizeEngineIdV14_5(engineId))).path);
  return isFile(path) ? path : undefined;
}

/** An executable of the engine's own file name that any file under `Data` mentions. */
export function loadExternalEnginePathV15_5(engineExe: string): string | undefined {
  const wanted = lastComponent(engineExe).toLowerCase();
  for (const { value } of textsUnder(["Data"])) {
    if (lastComponent(value).toLowerCase() !== wanted || extensionOf(value) !== ".exe") continue;
    const path = fromRoot(value);
    if (isFile(path)) return path;
  }
  return undefined;
}

/** The folder that the user chose for a catalogue system, under whichever of its names it is stored. */
export function getExternalRomFolderForLaunchV20_1(system: unknown): string | undefined {
  const table = readRomPaths();
  const { id, systemId, name, systemName, folder } = recordOf(system);
  const names = [id, systemId, name, systemName, folder].map(textOf);
  const stored = names.flatMap(text => [
    cleanKey(text),
    normalizeSystemIdV14_6(text),
    text.toLowerCase().trim(),
  ]);
  const aliases = new Set([...buildSystemRomAliasesV15_6(system), ...stored].filter(Boolean));
  const related = Object.keys(table).filter(
    key => aliases.has(cleanKey(key)) || aliases.has(normalizeSystemIdV14_6(key)),
  );
  return [...aliases, ...related]
    .flatMap(key => entryFolders(own(table, key), { fields: ["path"] }))
    .map(fromRoot)
    .find(existsSync);
}

/** A folder that any file under `Data` or `Config` mentions together with one of the system's names. */
export function loadExternalRomFolderV15_6(system: unknown): string | undefined {
  const aliases = buildSystemRomAliasesV15_6(system);
  for (const { value, context } of textsUnder(["Data", "Config"])) {
    if (extensionOf(value) === ".exe") continue;
    const path = fromRoot(value);
    const place = isInside(path, nebrixRootBaseV1()) ? relative(nebrixRootBaseV1(), path) : path;
    const mention = cleanKey(`${context} ${place}`);
    if (aliases.some(alias => mention.includes(alias)) && isFolder(path)) return path;
  }
  return undefined;
}

/** The clean keys under which a catalogue system may be mentioned. */
export function buildSystemRomAliasesV15_6(system: unknown): string[] {
  const { id, systemId, name, systemName, folder } = recordOf(system);
  const names = [id, systemId, name, systemName, lastComponent(textOf(folder))].map(cleanKey).filter(Boolean);
  const related = RELATED.flatMap(([marks, aliases]) =>
    names.some(key => marks.some(mark => key.includes(mark))) ? aliases : [],
  );
  return [...new Set([...names, ...related])];
}

const RELATED: [marks: string[], aliases: string[]][] = [
  [
    ["ps1", "playstation1"],
    ["psx", "ps1", "playstation", "playstation1", "psone"],
  ],
  [
    ["ps2", "playstation2"],
    ["ps2", "playstation2"],
  ],
  [["psp"], ["psp"]],
  [["dreamcast"], ["dreamcast", "dc"]],
  [["gamecube"], ["gamecube", "gc"]],
  [["wii"], ["wii"]],
  [
    ["arcade", "mame"],
    ["arcade", "mame"],
  ],
  [["neogeo"], ["neogeo", "neo geo"]],
];

interface Mention {
  value: string;
  /** The file's path below the installation and the keys that lead to the text. */
  context: string;
}

/** Every text of the JSON files that lie directly in these folders of the installation. */
function* textsUnder(folders: string[]): Generator<Mention> {
  const root = nebrixRootBaseV1();
  for (const { name, path, kind } of folders.flatMap(folder => entriesOf(join(root, folder)) ?? [])) {
    if (kind !== "folder" && extensionOf(name) === ".json") {
      yield* textsIn(readJson(path, undefined), relative(root, path));
    }
  }
}

function* textsIn(value: unknown, context: string): Generator<Mention> {
  if (typeof value === "string" && value.trim() !== "") yield { value: value.trim(), context };
  if (typeof value !== "object" || value === null) return;
  for (const [key, member] of Object.entries(value)) yield* textsIn(member, `${context} ${key}`);
}

function fromRoot(path: string): string {
  return isAbsolute(path) ? path : join(nebrixRootBaseV1(), path);
}

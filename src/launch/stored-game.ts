import { isAbsolute, join, resolve } from "node:path";
import { type Fields, firstText, recordsOf, textOf } from "../common/read.ts";
import { SYSTEM_FOLDERS } from "../common/system-folders.ts";
import { cleanKey, compactKey } from "../common/text.ts";
import { areNamesOf, systemsOf } from "../detection/identity.ts";
import { type ActiveFolders, activeFolders } from "../detection/passes/rom-files.ts";
import { isInside } from "../system/folders.ts";
import { writeLog } from "../system/report-file.ts";
import { nebrixRootBaseV1 } from "../system/root.ts";
import type { RouteRule } from "../system/routes.ts";
import { internalFolders } from "./active-folders.ts";
import { type Emulator, missingPart } from "./emulators.ts";
import { answered, type Outcome, PASS, refusalLog, refuse, startGame } from "./launcher.ts";
import { fill } from "./messages.ts";
import { type Source, textsIn, throughout } from "./request.ts";
import { isRomOf, type RomSystem } from "./rom-names.ts";
import { findGame, isAvailable, knownSystems } from "./status-cache.ts";

/**
 * A system whose games start with the file that detection stored, as long as that lies in the folders that are
 * the system's now. Requests that name no system are taken for the games that only this system has.
 */
export interface StoredSystem {
  kind: RomSystem;
  /** Where a request may name its system besides the usual members. */
  signals?: readonly Source[];
  /** The form of the ids that belong to the system, whatever a request calls it. */
  gameId?: RegExp;
  /** Set where a request has to name the system. */
  onlyNamed?: true;
  /** The fewest letters of a part of a title by which a game is found. Left out where only whole titles count. */
  partOfTitle?: number;
  route?: Partial<RouteRule>;
  /** Set where the internal folders count besides those that the user chose. */
  alsoInternal?: true;
  emulator: (root: string) => Emulator;
  /** The file that is played in place of the stored one. */
  image?: (game: Fields, file: string, folder: string) => string;
  /** Why the game should not start right now. */
  hold?: () => string | undefined;
  answer: (file: string) => Fields;
  messages: StoredMessages;
  /** What a game without any name is called in the log and in messages. */
  title: string;
  log: { file: string; header: string; refused: string; lines: (run: Run) => string[] };
}

/** A request is passed on where there are no words for what is missing. */
interface StoredMessages {
  gameMissing?: string;
  engineMissing?: string;
  coreMissing?: string;
  romMissing: string;
  failed?: string;
  started: string;
}

export interface Run extends ActiveFolders {
  game: Fields;
  title: string;
  /** The file that detection stored; empty when it is no whole path. */
  stored: string;
  available: boolean;
  exists: boolean;
  inside: boolean;
  /** What is played: the stored file, as a rule. */
  file: string;
  emulator: Emulator;
}

export function launchStored(member: StoredSystem, payload: Fields): Outcome {
  const { kind, messages, partOfTitle } = member;
  const names = textsIn(payload, [...SIGNALS, ...(member.signals ?? [])]).map(cleanKey);
  const ids = textsIn(payload, IDS);
  const named = areNamesOf(kind, names) || ids.some(id => member.gameId?.test(id.trim()));
  if (!named && (names.length > 0 || member.onlyNamed)) return PASS;

  const root = nebrixRootBaseV1();
  const systems = knownSystems(root);
  const [system] = systemsOf(kind, systems);
  const game = findWanted(system, [...ids, ...textsIn(payload, TITLES)], partOfTitle);
  if (!game) return named && messages.gameMissing ? answered(refuse(messages.gameMissing)) : PASS;
  const id = cleanKey(firstText(game, ["id", "gameId", "slug"]));
  if (!named && systems.some(other => other !== system && findGame(other, id, ""))) return PASS;
  return start(member, game, root);
}

const MEMBERS = ["game", "selectedGame", "libraryGame", "item", "entry", "rom"];
const SIGNALS = throughout(
  MEMBERS,
  "systemId searchSystemId selectedSystemId system systemName platform platformId console".split(" "),
);
const IDS = throughout(MEMBERS, ["gameId", "id", "game_id", "romId", "slug"]);
const TITLES = throughout(MEMBERS, ["title", "name", "gameTitle", "displayName"]);

/** The first game with one of the wanted names as its id, else as its title, else as a part of that. */
function findWanted(
  system: Fields | undefined,
  wanted: readonly string[],
  partOfTitle = Number.POSITIVE_INFINITY,
) {
  const keys = wanted.map(compactKey).filter(Boolean);
  const games = recordsOf(system?.games);
  const bearing = (fields: readonly string[]) =>
    games.find(game => fields.some(field => keys.includes(compactKey(game[field]))));
  const resembles = (game: Fields) => {
    const title = compactKey(firstText(game, ["title", "name"]));
    const long = title.length >= partOfTitle ? keys.filter(key => key.length >= partOfTitle) : [];
    return long.some(key => key.includes(title) || title.includes(key));
  };
  return (
    bearing(["id", "gameId", "slug"]) ?? bearing(["title", "name", "gameTitle"]) ?? games.find(resembles)
  );
}

function start(member: StoredSystem, game: Fields, root: string): Outcome {
  const { kind, messages, log } = member;
  const { source, folders: active } = activeFolders(kind, root, member.route);
  const folders = member.alsoInternal ? [...active, ...internalFolders(SYSTEM_FOLDERS[kind], root)] : active;
  const stored = FILE_FIELDS.map(field => textOf(game[field]).trim()).find(isAbsolute) ?? "";
  const title = firstText(game, ["title", "name", "id"]) || member.title;
  const available = isAvailable(game);
  const exists = isRomOf(kind, stored);
  const places = stored === "" ? [] : folders.map(place => resolve(root, place));
  const folder = places.find(place => isInside(stored, place));
  const inside = folder !== undefined;
  const emulator = member.emulator(root);
  const isReady = available && exists && inside;
  const file = isReady && member.image ? member.image(game, stored, folder) : stored;
  const run: Run = { game, title, source, folders, stored, available, exists, inside, file, emulator };
  writeLog(join(root, "Data", log.file), [log.header, ...log.lines(run)]);

  const missing = missingPart(emulator);
  const words = missing && messages[missing];
  if (words) return answered(refuse(fill(words, { exe: emulator.exe, core: emulator.core ?? "" })));
  if (!isReady) {
    const searched = folders.join("\n");
    return answered(refuse(fill(messages.romMissing, { title, source, folders: searched })));
  }
  if (missing) return PASS;
  const reason = member.hold?.();
  if (reason) return answered(refuse(reason));

  const result = startGame(
    {
      exe: emulator.exe,
      args: emulator.args(file),
      root: emulator.root,
      refused: refusalLog(join(root, "Data", log.refused)),
    },
    { message: messages.started, ...member.answer(file) },
    cause => fill(messages.failed ?? "{reason}", { reason: cause }),
  );
  // Where there are no words for it, the catalogue's engine is tried next.
  return result.ok || messages.failed ? answered(result) : PASS;
}

const FILE_FIELDS = "foundFile filePath romPath detectedPath realPath absolutePath launchPath".split(" ");

export function gameLines({ title, game }: Run): string[] {
  return [`Juego: ${title}`, `Game ID: ${firstText(game, ["id", "gameId"])}`];
}

/** What was found out about the file, with what some logs say between its folders and itself. */
export function romLines(run: Run, ...between: string[]): string[] {
  return [
    `Fuente activa: ${run.source}`,
    `Carpetas activas: ${JSON.stringify(run.folders)}`,
    ...between,
    `ROM status: ${run.stored}`,
    `ROM existe: ${run.exists}`,
    `ROM dentro de ruta activa: ${run.inside}`,
  ];
}

import { basename, dirname, extname, isAbsolute, join } from "node:path";
import { type Fields, firstText, textOf } from "../common/read.ts";
import { cleanKey, distinct, lastComponent } from "../common/text.ts";
import { boardSets } from "../detection/board-sets.ts";
import { isFolder, isInsideOne } from "../system/folders.ts";
import { emulatorOf } from "../system/installed-emulator.ts";
import { writeLog } from "../system/report-file.ts";
import { romFolders } from "../system/rom-folders.ts";
import { nebrixRootBaseV1 } from "../system/root.ts";
import { nameKeys } from "../system/routes.ts";
import { areNamesOf, systemsOf } from "../systems/systems.ts";
import type { CatalogueGame } from "./catalogue-game.ts";
import { flycastBios } from "./emulators.ts";
import { answered, type LaunchResult, type Outcome, PASS, refuse, startGame } from "./launcher.ts";
import { engineMessages, fill, naomiMessages as messages } from "./messages.ts";
import { isFor, memberOf, type Source, textIn } from "./request.ts";
import { firstPlayable, namesIn } from "./rom-names.ts";
import { catalogueSystems, findGame, knownSystems } from "./status-cache.ts";

/**
 * Starts a game of the first NAOMI board with whatever file can be found for it, be it marked as available
 * or not. The file must lie in one of the system's folders.
 */
export function launchNaomi(payload: Fields): Outcome {
  if (!isFor("naomi", payload, SIGNALS)) return PASS;
  const root = nebrixRootBaseV1();
  const id = cleanKey(textIn(payload, sources("gameId", "id")));
  const title = textIn(payload, sources("title", "name"));
  const known = findGame(systemsOf("naomi", knownSystems(root))[0], id, cleanKey(title));
  const listed = findGame(systemsOf("naomi", catalogueSystems(root))[0], id, cleanKey(title));

  const records = [known, memberOf(payload, ["game"]), memberOf(payload, ["selectedGame"]), payload, listed];
  const names = namesIn(records.flatMap(record => FILE_FIELDS.map(field => record?.[field])));
  const file = findFile(names, romFolders("naomi", root).folders);
  if (!file) {
    const shown = title || firstText(known ?? {}, ["title", "name"]) || "este juego";
    return answered(refuse(fill(messages.romMissing, { title: shown })));
  }
  const { exe, missing } = emulatorOf("naomi", root);
  if (missing) return answered(refuse(messages.engineMissing));
  const args = [...flycastBios(root, "Naomi"), file];
  const details = { earlyFastLaunch: true, engine: "flycast_naomi", romPath: file };
  return answered(
    startGame({ exe, args, root }, { message: messages.started, ...details }, reason =>
      fill(messages.startRefused, { reason }),
    ),
  );
}

const NAMES = ["id", "systemId", "name", "systemName"];
const GAME_SIGNALS = ["systemId", "searchSystemId", "systemName", "system", "platform"];
const SIGNALS: Source[] = [
  { fields: ["systemId", "requestedSystemId", "systemName", "system", "platform", "console"] },
  { in: ["game"], fields: GAME_SIGNALS },
  { in: ["selectedGame"], fields: GAME_SIGNALS },
];

function sources(...fields: string[]): Source[] {
  return [{ fields }, { in: ["game"], fields }, { in: ["selectedGame"], fields }];
}

const FILE_FIELDS = [
  "foundFile",
  "launchPath",
  "romPath",
  "filePath",
  "absolutePath",
  "realPath",
  "detectedPath",
  "path",
  "romFile",
  "launchFile",
  "file",
  "requiredFiles",
  "requiredFile",
];

/** A stored path counts only inside the folders; a file that has moved is looked for by its name. */
function findFile(names: readonly string[], folders: readonly string[]): string | undefined {
  const places = names.flatMap(name => {
    const base = lastComponent(name);
    const files = extname(base) === "" ? [base, `${base}.zip`] : [base];
    const moved = base === "" ? [] : files.flatMap(file => folders.map(folder => join(folder, file)));
    return isAbsolute(name) ? [name, ...moved] : moved;
  });
  return firstPlayable(places.filter(place => isInsideOne(place, folders))) ?? boardSets(folders)(names);
}

/**
 * The same for a game that only the catalogue knows, of either board. For the first board the file is looked for
 * once more, by its own name before the one that was found: the set of another version may lie beside it.
 */
export function launchListedNaomi(found: CatalogueGame): LaunchResult | undefined {
  const { root, gameId, title, game, system, engineId, engine, romFolder, foundFile } = found;
  const engineNames = [
    engineId,
    ...["id", "name"].map(field => engine[field]),
    ...["engine", "engineId", "engineName"].map(field => game[field]),
  ];
  const keys = engineNames.map(cleanKey);
  if (!keys.some(key => key.includes("flycastnaomi"))) return undefined;
  const systemKeys = [...nameKeys(system, NAMES), ...nameKeys(game, ["systemId", "systemName"])];
  const second = areNamesOf("naomi2", [...keys, ...systemKeys]);

  const [board] = systemsOf("naomi", catalogueSystems(root));
  const listed = findGame(board, cleanKey(gameId), cleanKey(title));
  const names = namesIn([
    ...[game.romFile, game.launchFile, game.file],
    ...[listed?.requiredFiles, listed?.romFile, listed?.launchFile],
    ...[basename(foundFile), foundFile],
  ]);
  const rom = findAnywhere(
    names,
    distinct([...romFolders("naomi", root).folders, romFolder]).filter(isFolder),
  );
  if (!rom) {
    const shown = title || textOf(game.name) || gameId;
    return refuse(fill(engineMessages.naomiRomMissing, { title: shown }));
  }
  const { exe, missing } = emulatorOf(second ? "naomi2" : "naomi", root);
  if (missing) return refuse(second ? engineMessages.naomi2Missing : engineMessages.naomiMissing);
  writeLog(join(root, "Data", "last_launch_naomi_debug.txt"), [
    "NEBRIX NAOMI DEBUG",
    `Juego: ${title}`,
    `Game ID: ${gameId}`,
    `Motor: ${engineNames.map(textOf).filter(Boolean).join(" ").toLowerCase()}`,
    `Exe: ${exe}`,
    `CWD: ${dirname(exe)}`,
    `ROM folder: ${dirname(rom)}`,
    `ROM enviada: ${rom}`,
  ]);
  const args = second ? [rom] : ["-config", `Dreamcast:BiosPath=${join(root, "Bios", "Naomi")}`, rom];
  return startGame({ exe, args, root }, { message: engineMessages.naomiStarted });
}

/** Folders of a game's own come before single files. */
function findAnywhere(names: readonly string[], folders: readonly string[]): string | undefined {
  const placesOf = (name: string) => folders.map(folder => join(folder, lastComponent(name)));
  const ownFolders = names
    .filter(name => extname(lastComponent(name)) === "")
    .flatMap(placesOf)
    .filter(isFolder);
  const places = names.flatMap(name => [...(isAbsolute(name) ? [name] : []), ...placesOf(name)]);
  return firstPlayable([...ownFolders, ...places]);
}

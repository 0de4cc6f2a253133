import { basename, join } from "node:path";
import { type Fields, firstText } from "../../common/read.ts";
import { stemOf } from "../../common/text.ts";
import type { GameStatus } from "../../contract/status.ts";
import { isFile } from "../../system/folders.ts";
import { engineFields } from "../report.ts";
import { type GameRow, IDS } from "./system-games.ts";

/** An emulator as the report names it, and the files without which it counts as missing. */
export interface Engine {
  id: string;
  name: string;
  /** Below the installation. Of several names for one file the first that exists serves. */
  files: readonly (readonly string[])[];
  /** Null where games say in so many words that they need none. */
  core?: string | null;
}

export function retroArch(core: string): Engine {
  const files = [["Engine/RetroArch/retroarch.exe"], [`Engine/RetroArch/cores/${core}`]];
  return { id: "retroarch", name: "RetroArch", files, core };
}

export const DOLPHIN: Engine = {
  id: "dolphin",
  name: "Dolphin",
  files: [["Dolphin.exe", "DolphinQt2.exe", "DolphinQt.exe"].map(name => `Engine/Dolphin/${name}`)],
};

export interface EngineState {
  detected: boolean;
  /** The program that serves, or the place where it should be. */
  path: string;
}

export function engineState({ files }: Engine, root: string): EngineState {
  const found = files.map(names => names.map(name => join(root, name)).find(isFile));
  return { detected: !found.includes(undefined), path: found[0] ?? join(root, files[0]?.[0] ?? "") };
}

/**
 * All members in which readers look for a game's file: the same path in each, or null in all of them. Like the
 * other members here they stand in the order in which the status file shows them.
 */
export function pathFields(path: string | null) {
  return {
    foundFile: path,
    filePath: path,
    romPath: path,
    detectedPath: path,
    realPath: path,
    absolutePath: path,
    launchPath: path,
    romFile: path && basename(path),
    romName: path && stemOf(path),
  };
}

/** What all games of a system say about their emulator. */
export function emulatorFields({ id, name, core }: Engine, detected: boolean) {
  return {
    engine: id,
    engineId: id,
    engineName: name,
    defaultEngine: id,
    launcher: id,
    type: "file",
    ...(core !== undefined && { core }),
    ...engineFields(detected),
  };
}

/** What they call their system. */
export function systemFields({ systemId, searchSystemId, systemName }: SystemNames) {
  return { systemId, searchSystemId, system: systemName, systemName, platform: systemName };
}

export interface SystemNames {
  systemId: string;
  searchSystemId: string;
  systemName: string;
}

/** Which pass decided about a game, and why. */
export function lastFix(block: string, reason: string, more: Fields = {}) {
  return { nebrixLastFix: { block, reason, ...more, date: new Date().toISOString() } };
}

export interface Change {
  id: string;
  title: string;
  beforeStatus: string;
  afterStatus: string;
  beforeFile: string;
  afterFile: string;
}

/** Rewrites a game, and tells how its status or file differ afterwards. */
export function changeGame({ game, title }: GameRow, ...fields: (object | undefined | false)[]): Change[] {
  const before = stateOf(game);
  Object.assign(game, ...fields);
  const after = stateOf(game);
  if (before.status === after.status && before.file === after.file) return [];
  return [
    {
      id: firstText(game, IDS),
      title,
      beforeStatus: before.status,
      afterStatus: after.status,
      beforeFile: before.file,
      afterFile: after.file,
    },
  ];
}

function stateOf(game: GameStatus) {
  return {
    status: firstText(game, ["status", "currentStatus", "statusLabel"]),
    file: firstText(game, ["foundFile", "filePath", "romPath"]),
  };
}

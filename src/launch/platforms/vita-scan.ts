import { dirname, join, resolve } from "node:path";
import { type Fields, recordOf, recordsOf } from "../../common/read.ts";
import { otherGameTest, usualTitles } from "../../detection/names/usual-names.ts";
import { activeRoute } from "../../detection/scanners/place.ts";
import { linesOf } from "../../system/file-parts.ts";
import { isFolder } from "../../system/folders.ts";
import { emulatorOf } from "../../system/installed-emulator.ts";
import { readJson } from "../../system/json.ts";
import { catalogueFile } from "../../system/stored-files.ts";
import { systemsOf } from "../../systems/systems.ts";
import { assignCandidates } from "./vita-matching.ts";
import { scanFolder, scanInstalled } from "./vita-sources.ts";

export type VitaScan = ReturnType<typeof scanVita>;

/** Looks for all Vita games anew, and for the games of the catalogue that they are. */
export function scanVita(root: string) {
  const catalog = readJson(catalogueFile(root));
  const system = findVitaSystem(catalog);
  const cards = recordsOf(system?.games);
  const route = activeRoute("psvita", root);
  const prefPath = getPrefPath(root);
  const engineDetected = !emulatorOf("psvita", root).missing;
  // Without its emulator an installed title is no more than files that nobody asked for.
  const installed = engineDetected ? scanInstalled(prefPath) : [];
  const { folders, archives, pkgs } = scanFolder(route.folder, otherGameTest("psvita", root));
  const candidates = [...installed, ...folders, ...archives, ...pkgs];
  return {
    ...{ catalog, system, cards, route, installed, folders, archives, pkgs, candidates },
    ...assignCandidates(cards, candidates, usualTitles("psvita", root)),
    ...{ prefPath, engineDetected },
  };
}

const vitaConfig = (root: string): string => join(dirname(emulatorOf("psvita", root).exe), "config.yml");

/** The one Vita system of a catalogue or a report; with two of them nobody could tell which one is meant. */
export function findVitaSystem(content: unknown): Fields | undefined {
  const systems = recordsOf(Array.isArray(content) ? content : recordOf(content).systems);
  const [found, another] = systemsOf("psvita", systems);
  return another ? undefined : found;
}

/** Where Vita3K keeps its user's data, installed titles among them; nothing when that is unknown. */
export function getPrefPath(root: string): string {
  const config = vitaConfig(root);
  for (const line of linesOf(config)) {
    const [, value = ""] = /^\s*pref-path\s*:\s*(.*?)\s*$/i.exec(line) ?? [];
    const path = value.replace(/^(["'])(.*)\1$/, "$2").trim();
    if (path !== "") return resolve(dirname(config), path);
  }
  const usual = process.env.APPDATA ? join(process.env.APPDATA, "Vita3K", "Vita3K") : "";
  return isFolder(usual) ? usual : "";
}

import { firstText, own, textOf } from "../common/read.ts";
import { cleanKey } from "../common/text.ts";
import type { StatusReport, SystemStatus } from "../contract/status.ts";
import { walk } from "../system/folders.ts";
import { readRomPaths, type Store } from "../system/route-store.ts";
import { entryFolders, firstFolder, nameKeys, routeFolders } from "../system/routes.ts";
import { storeChanges } from "./change-log.ts";
import type { PassPayload } from "./passes.ts";

/** Makes the folder that the user chose win for the systems below. Their games are not looked at again. */
export function nebrixRutasCriticasMainOnlyV3B(report: StatusReport, payload: PassPayload): StatusReport {
  const routes = readRomPaths(payload.root);
  const changes = report.systems.flatMap(system => {
    const row = rowOf(system);
    const after = row && chosenFolder(routes, row, payload.root);
    if (!after) return [];
    const before = textOf(system.folder);
    const scannedFiles = walk(after, { depth: 8 }).length;
    Object.assign(system, { folder: after, folderExists: true, folderSource: "external", scannedFiles });
    return [{ system: row.label, before, after }];
  });
  storeChanges(report, payload, LOG, changes);
  return report;
}

const LOG = {
  file: "rutas_criticas_main_only_v3b_log.txt",
  heading: "NEBRIX RUTAS CRITICAS MAIN ONLY V3B",
  warning: "[Nebrix V3B rutas criticas] No se pudo guardar estado corregido:",
};

interface Row {
  label: string;
  ids: string[];
  /** A part of the system's name as a clean key. */
  name: string;
  /** The keys of its route, the preferred first. */
  keys: [string, string];
}

const ROWS: Row[] = [
  { label: "Naomi2", ids: ["naomi2"], name: "naomi2", keys: ["Naomi2", "naomi2"] },
  { label: "N3DS", ids: ["n3ds", "3ds"], name: "nintendo3ds", keys: ["n3ds", "N3DS"] },
  { label: "PS2", ids: ["ps2"], name: "playstation2", keys: ["ps2", "PS2"] },
  { label: "PS3", ids: ["ps3"], name: "playstation3", keys: ["ps3", "PS3"] },
  { label: "Atari7800", ids: ["atari7800"], name: "atari7800", keys: ["atari7800", "Atari7800"] },
];

function rowOf(system: SystemStatus): Row | undefined {
  const id = cleanKey(firstText(system, ["systemId", "id", "system"]));
  const name = cleanKey(firstText(system, ["systemName", "name", "title"]));
  return ROWS.find(row => row.ids.includes(id) || name.includes(row.name));
}

/** The folder under one of the row's own keys, else that of the first entry that names the system. */
function chosenFolder(routes: Store, { keys }: Row, root: string): string | undefined {
  const fields = ["path", "externalPath", "folder"];
  const direct = keys.flatMap(key => entryFolders(own(routes, key), { fields }));
  const named = routeFolders(routes, {
    entry: (key, value) =>
      nameKeys(value, ["systemId", "id", "systemName", "name"], key).includes(cleanKey(keys[0])),
    fields,
  });
  return firstFolder([...direct, ...named], root);
}

import { isAbsolute, win32 } from "node:path";
import { isRecord, own, recordOf, textOf } from "../common/read.ts";
import { cleanKey } from "../common/text.ts";
import { answering, type Program } from "../system/program.ts";
import {
  changeEnginePaths,
  changeRomPaths,
  loadExternalEnginePathsV14_5,
  loadExternalRomPathsV14_6,
  normalizeEngineIdV14_5,
  normalizeSystemIdV14_6,
  type Store,
} from "../system/route-store.ts";

const CANCELLED = { ok: false, canceled: true, message: "Selección cancelada." };

/** The channels through which the settings screen reads, sets and clears the user's own places. */
export function registerRouteChannels({ handle, desktop }: Program): void {
  handle(
    "get-rom-paths",
    answering(() => ({ ok: true, paths: loadExternalRomPathsV14_6() }), { paths: {} }),
  );
  handle("select-rom-path", answering(selectRomPath));
  handle("clear-rom-path", answering(clearRomPath));
  handle(
    "get-engine-paths",
    answering(() => ({ ok: true, paths: loadExternalEnginePathsV14_5() }), { paths: {} }),
  );
  handle("select-engine-path", answering(selectEnginePath));
  handle("clear-engine-path", answering(clearEnginePath));

  async function selectRomPath(payload: unknown) {
    const { systemId, systemName } = systemOf(payload);
    if (!systemId) return { ok: false, message: "No se recibió el sistema a configurar." };
    const path = await desktop.pickFolder(`Seleccionar carpeta de ROMs para ${systemName}`);
    if (!path) return CANCELLED;
    // Loaded only now: another choice may have been saved while the picker was open.
    return changeRomPaths(paths => {
      const deletedKeys = deleteSystem(paths, systemId, systemName);
      paths[systemId] = {
        systemId,
        systemName,
        path,
        externalPath: path,
        folder: path,
        enabled: true,
        isExternal: true,
        updatedAt: new Date().toISOString(),
      };
      return { ok: true, systemId, systemName, path, deletedKeys, paths };
    });
  }

  async function selectEnginePath(payload: unknown) {
    const { engineId: id, engineName: name } = recordOf(payload);
    const engineId = normalizeEngineIdV14_5(id);
    if (!engineId) return { ok: false, message: "No se recibió el motor a configurar." };
    const engineName = textOf(name) || engineId;
    const path = await desktop.pickFile(`Seleccionar ejecutable para ${engineName}`, [
      { name: "Ejecutables", extensions: ["exe"] },
      { name: "Todos los archivos", extensions: ["*"] },
    ]);
    if (!path) return CANCELLED;
    const entry = { engineId, engineName, path, updatedAt: new Date().toISOString() };
    return changeEnginePaths(store => {
      return { ok: true, engineId, engineName, path, paths: withEntry(store, engineId, entry) };
    });
  }
}

async function clearRomPath(payload: unknown) {
  if (namesNgpc(payload)) await changeRomPaths(clearNgpcKeys);
  const record = isRecord(payload) ? payload : { systemId: payload };
  if (isClassicWonderSwan(signals(record, WONDERSWAN_PAYLOAD_FIELDS)))
    await changeRomPaths(clearClassicWonderSwan);
  const { systemId, systemName } = systemOf(payload);
  if (!systemId) return { ok: false, message: "No se recibió el sistema a limpiar." };
  return changeRomPaths(paths => {
    const deletedKeys = deleteSystem(paths, systemId, systemName);
    return { ok: true, systemId, systemName, deletedKeys, paths };
  });
}

function clearEnginePath(payload: unknown) {
  const engineId = normalizeEngineIdV14_5(recordOf(payload).engineId);
  if (!engineId) return { ok: false, message: "No se recibió el motor a limpiar." };
  return changeEnginePaths(paths => {
    delete paths[engineId];
    return { ok: true, engineId, paths };
  });
}

function systemOf(payload: unknown): { systemId: string; systemName: string } {
  const record = recordOf(payload);
  const systemId = normalizeSystemIdV14_6(record.systemId);
  return { systemId, systemName: textOf(record.systemName) || systemId };
}

/** Deletes every entry of a system, however its key is written, and returns the keys. */
function deleteSystem(table: Store, systemId: string, systemName: string): string[] {
  const saturnKeys = nebrixSaturnRouteTargetV2B(systemId, systemName)
    ? nebrixSaturnDeleteRouteAliasesV2B(table)
    : [];
  return [...nebrixRomPathDeleteAliasesV5B(table, systemId, systemName), ...saturnKeys];
}

function nebrixRomPathTargetV5B(systemId?: unknown, systemName?: unknown): "mame" | "" {
  return cleanKey(`${textOf(systemId)} ${textOf(systemName)}`).includes("mame") ? "mame" : "";
}

function nebrixRomPathAliasesV5B(systemId?: unknown, systemName?: unknown): Set<string> {
  const mame = nebrixRomPathTargetV5B(systemId, systemName) ? ["arcademame", "mame", "arcade"] : [];
  return new Set([cleanKey(systemId), cleanKey(systemName), ...mame].filter(Boolean));
}

function nebrixRomPathEntryMatchesV5B(key: string, value: unknown, aliases: Set<string>): boolean {
  const { systemId, systemName, name, folder } = recordOf(value);
  // A full path says nothing of the system: "G:\BA" is not the Game Boy Advance.
  const folderName = isFullPath(textOf(folder)) ? "" : folder;
  return [key, systemId, systemName, name, folderName].some(text => aliases.has(cleanKey(text)));
}

function nebrixRomPathDeleteAliasesV5B(table: Store, systemId: string, systemName: string): string[] {
  const aliases = nebrixRomPathAliasesV5B(systemId, systemName);
  return deleteEntries(table, (key, value) => nebrixRomPathEntryMatchesV5B(key, value, aliases));
}

const SATURN = new Set(["sat", "saturn", "segasaturn"]);

function nebrixSaturnRouteTargetV2B(systemId?: unknown, systemName?: unknown): boolean {
  return [systemId, systemName].some(text => SATURN.has(cleanKey(text)));
}

function nebrixSaturnDeleteRouteAliasesV2B(table: Store): string[] {
  return deleteEntries(table, (key, value) =>
    signals({ ...recordOf(value), key }, ["key", "systemId", "systemName", "name"]).some(text =>
      SATURN.has(text),
    ),
  );
}

const WONDERSWAN_FIELDS = ["key", "systemId", "id", "systemName", "name", "tag", "platform"];
const WONDERSWAN_PAYLOAD_FIELDS = [...WONDERSWAN_FIELDS, "system"];

function isClassicWonderSwan(keys: string[]): boolean {
  const colour = keys.some(key => key === "wsc" || key.includes("wonderswancolor"));
  return !colour && keys.some(key => key === "ws" || key.includes("wonderswan"));
}

function clearClassicWonderSwan(paths: Store) {
  deleteEntries(paths, (key, value) =>
    isClassicWonderSwan(signals({ ...recordOf(value), key }, WONDERSWAN_FIELDS)),
  );
  return { paths };
}

function namesNgpc(payload: unknown): boolean {
  const { systemId, id, key, folder, systemName, name } = recordOf(payload);
  const signal =
    typeof payload === "string"
      ? payload
      : [systemId, id, key, folder, systemName, name].map(textOf).join(" ");
  const clean = cleanKey(signal);
  return clean === "ngpc" || clean.includes("neogeopocketcolor");
}

/** Spellings that older tables hold and that no alias rule finds. */
function clearNgpcKeys(paths: Store) {
  for (const key of ["ngpc", "neogeopocketcolor", "neoGeoPocketColor", "NeoGeoPocketColor"])
    delete paths[key];
  return { paths };
}

function signals(record: Record<string, unknown>, fields: readonly string[]): string[] {
  return fields.map(field => cleanKey(record[field])).filter(Boolean);
}

function deleteEntries(table: Store, matches: (key: string, value: unknown) => boolean): string[] {
  const keys = Object.keys(table).filter(key => matches(key, own(table, key)));
  for (const key of keys) delete table[key];
  return keys;
}

/** Sets an own entry even for a name that objects treat specially, such as "__proto__". */
function withEntry(store: Store, key: string, value: unknown): Store {
  return Object.fromEntries(new Map(Object.entries(store)).set(key, value));
}

function isFullPath(text: string): boolean {
  return isAbsolute(text) || win32.isAbsolute(text);
}

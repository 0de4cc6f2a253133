/**
 * What the installer dialogs stand on: `installerFor(record)` finds the package that serves a game, system or
 * notice, progress events fill `state.installers`, `cancelInstaller(id)` stops one that runs.
 */

import { errorText, type Fields, isRecord, textOf } from "../../common/read.ts";
import { cleanKey } from "../../common/text.ts";
import {
  type InstallerId,
  type InstallerRow,
  type InstallerTarget,
  installerTable,
  installerTargets,
} from "../data/installers.ts";
import type { InstallerState, Kernel } from "./app-state.ts";

const UNITS = ["B", "KB", "MB", "GB"];
const NO_INSTALLER = "La instalación automática se conectará sistema por sistema.";

export function installerFor(record: object): InstallerTarget | undefined {
  const fields = new Map<string, unknown>(Object.entries(record));
  return installerTargets.find(target => serves(target, fields));
}

/** What the install button of a notice says when it is pointed at. */
export function installerHint(record: object): string {
  return installerFor(record)?.hint ?? NO_INSTALLER;
}

/** The dialog's record after a progress event; most packages open their dialog with it. */
export function withProgress(row: InstallerRow, known: InstallerState | undefined, event: unknown) {
  if (!isRecord(event) || (row.installedPath && !known)) return known;
  const said = textOf(event.phase) || textOf(event.stage);
  const phase = row.titles ? said.toLowerCase() : said;
  return {
    ...known,
    ...event,
    phase: phase || known?.phase || "preparing",
    title: textOf(event.title) || row.titles?.get(phase) || known?.title || row.name,
    message: textOf(event.message) || known?.message || "",
    ...(row.installedPath && {
      installedPath: textOf(event.installedPath) || known?.installedPath || row.installedPath,
    }),
  };
}

export function installerActions({ bridge, set }: Kernel) {
  /** Returns what ends the subscriptions. */
  function watchInstallers(): () => void {
    const stops = Object.entries(installerTable).map(([id, row]) =>
      bridge.nebrix?.[row.progress]?.(event =>
        set(({ installers }) => ({
          installers: { ...installers, [id]: withProgress(row, installers[id as InstallerId], event) },
        })),
      ),
    );
    return () => {
      for (const stop of stops) stop?.();
    };
  }

  /**
   * The install request itself reports that it was cancelled. Only of packages that end on the cancel request is
   * the answer given back, to be shown like that of an install.
   */
  async function cancelInstaller(id: InstallerId): Promise<Fields | undefined> {
    const { cancel, endsOnCancel } = installerTable[id];
    const request = bridge.nebrix?.[cancel];
    const cancelled = { ok: true, cancelled: true, phase: "cancelled", status: "CANCELLED" };
    try {
      const answer = request ? await request() : cancelled;
      return endsOnCancel && { ...answer };
    } catch (error) {
      return endsOnCancel && { ok: false, phase: "error", message: errorText(error) };
    }
  }

  return { watchInstallers, cancelInstaller };
}

/** The texts of the dialog that GameCube and Wii share. */
export function dolphinDialogText(text: string, system: "GameCube" | "Wii"): string {
  if (system === "GameCube") return text;
  return text
    .replaceAll("GAMECUBE", "WII")
    .replaceAll("GameCube", "Wii")
    .replace(
      "Esta misma instalación podrá ser reutilizada por Wii cuando trabajemos ese sistema.",
      "Esta misma instalación podrá ser reutilizada por GameCube cuando trabajemos ese sistema.",
    );
}

export function formatInstallerBytes(value: unknown): string {
  const bytes = Number(value);
  if (!Number.isFinite(bytes) || bytes <= 0) return "0 MB";
  const unit = Math.min(UNITS.length - 1, Math.max(0, Math.floor(Math.log(bytes) / Math.log(1024))));
  return `${(bytes / 1024 ** unit).toFixed(unit === 0 ? 0 : 1)} ${UNITS[unit]}`;
}

export function formatInstallerEta(value: unknown): string {
  const seconds = Number(value);
  if (!Number.isFinite(seconds) || seconds <= 0) return "";
  return seconds < 60 ? `${Math.ceil(seconds)} s` : `${Math.ceil(seconds / 60)} min`;
}

function serves(target: InstallerTarget, record: ReadonlyMap<string, unknown>): boolean {
  const { fields, equals = [], contains = [], never = [] } = target;
  const keys = fields.map(field => cleanKey(record.get(field))).filter(Boolean);
  const holds = (words: readonly string[]) => keys.some(key => words.some(word => key.includes(word)));
  return !holds(never) && (holds(contains) || keys.some(key => equals.includes(key)));
}

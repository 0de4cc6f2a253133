import { mkdirSync } from "node:fs";
import { textOf } from "../../common/read.ts";
import { fileSize, isFolder } from "../../system/folders.ts";
import type { Program } from "../../system/program.ts";
import { nebrixRootBaseV1 } from "../../system/root.ts";
import { exists } from "../commit.ts";
import { placeOf } from "./steps.ts";

/** ares shows a console only when there is a folder for it, which these requests create. */
export function registerAresSystems(program: Program): void {
  program.handle("get-ares-portable-system-status-v70", statusOf);
  program.handle("install-ares-portable-system-v70", payload => {
    const status = statusOf(payload);
    if (status.conflict) return { ...status, ok: false, phase: "error" };
    if (!status.aresPresent)
      return {
        ...status,
        ok: false,
        phase: "error",
        message: "Ares v148 no está instalado. Nebrix no preparará el sistema hasta que Ares esté listo.",
      };
    if (status.systemInstalled) return { ...status, phase: "alreadyInstalled", alreadyInstalled: true };
    mkdirSync(placeOf(nebrixRootBaseV1(), status.installedPath), { recursive: true });
    return { ...statusOf(payload), phase: "success", status: "INSTALLED", percent: 100 };
  });
}

function statusOf(payload: unknown) {
  const systemId = textOf(payload).toLowerCase();
  const systemName = SYSTEMS.get(systemId);
  if (!systemName) throw new Error("Sistema Ares no autorizado para este instalador.");
  const root = nebrixRootBaseV1();
  const sysFolder = `${systemName}.sys`;
  const installedPath = `Engine\\Ares\\Systems\\${sysFolder}`;
  const folder = placeOf(root, installedPath);
  const aresPresent = (fileSize(placeOf(root, "Engine\\Ares\\ares.exe")) ?? 0) > SMALLEST;
  const systemInstalled = isFolder(folder);
  const conflict = !systemInstalled && exists(folder);
  return {
    ok: true,
    systemId,
    systemName,
    sysFolder,
    aresPresent,
    systemInstalled,
    conflict,
    installed: aresPresent && systemInstalled,
    installedPath,
    message: conflict ? `Existe ${sysFolder} pero no es una carpeta válida. Nebrix no lo sobrescribirá.` : "",
  };
}

const SYSTEMS = new Map([
  ["ngpc", "Neo Geo Pocket Color"],
  ["wonderswan", "WonderSwan"],
  ["wonderswancolor", "WonderSwan Color"],
]);
const SMALLEST = 1024 * 1024;

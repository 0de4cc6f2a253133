import { mkdirSync } from "node:fs";
import { dirname, join } from "node:path";
import type { Fields } from "../../common/read.ts";
import { fileSize, isFile } from "../../system/folders.ts";
import { mameDigests, SERVICE_MISSING, serviceAddress } from "../../system/services.ts";
import { systemTool } from "../../system/system-tool.ts";
import { exists, moveFolder, remove } from "../commit.ts";
import { type DownloadRules, download, type Transfer } from "../download.ts";
import { Cancelled, type Installer, type Run, withWorkFolder, workFolder } from "../installer.ts";
import { runTool } from "../tools.ts";
import { verifies } from "../verify.ts";
import { findProgram } from "./program-folder.ts";
import { isOccupied, onlyFrom } from "./steps.ts";

/** Installs the maker's own build of MAME, the only one with which players can meet online. */
export function mame(smallest = 50 * MIB): Installer {
  /** What the window was told last; each event adds to it. */
  let record: Fields = { stage: "idle", message: "MAME no está instalándose." };
  const tell = (run: Run, stage: string, message: string, more: Fields = {}) => {
    record = { ...record, stage, message, percent: null, ...more };
    run.send(record);
  };

  return {
    channels: {
      status: "get-mame-install-status-v1",
      install: "install-mame-v1",
      cancel: "cancel-mame-install-v1",
      progress: "mame-install-progress-v1",
    },
    status: (_payload, running) => ({ ok: true, running, ...record }),
    busy: () => ({
      ok: false,
      code: "ALREADY_RUNNING",
      message: "La instalación de MAME ya está en curso.",
    }),
    async install(run) {
      record = {};
      tell(run, "preparing", "Comprobando la instalación y preparando la descarga de MAME…");
      const folder = join(run.root, "Engine", "MAME");
      const installed = { version: "0.289", installedPath: join(folder, "mame.exe") };
      if (exists(installed.installedPath)) {
        // Verified before it is run: nobody knows what else bears this name.
        if (!(await isMakers(installed.installedPath, run.signal)) || (await flawOf(installed.installedPath)))
          throw new Error(
            "Existe mame.exe, pero no corresponde a la compilación exacta de MAME 0.289 para Nebrix. Nebrix no lo sobrescribirá automáticamente.",
          );
        return {
          ok: true,
          code: "ALREADY_INSTALLED",
          ...installed,
          message:
            "Nebrix encontró la compilación exacta de MAME 0.289 para Nebrix. No se realizó otra descarga.",
        };
      }
      if (isOccupied(folder))
        throw new Error(
          "Engine\\MAME contiene archivos de una instalación incompleta o diferente. Nebrix no los sobrescribirá automáticamente.",
        );

      const staging = `${folder}.__INSTALLING__`;
      try {
        await remove(staging);
        await withWorkFolder(workFolder(run, "MAME"), async work => {
          const archive = join(work, PACKAGE);
          await fetchPackage(run, archive, smallest, tell);
          tell(run, "extracting", "Extrayendo los archivos de MAME en Engine\\MAME…");
          // Fails when something is left of an earlier run, which would get mixed up with the new build.
          mkdirSync(dirname(staging), { recursive: true });
          mkdirSync(staging);
          await expand(run, archive, staging);
        });
        const program = findProgram(staging, "mame.exe");
        if (!program) throw new Error("La extracción terminó, pero no produjo mame.exe.");
        tell(run, "checking", "Ejecutando una comprobación oculta de la versión instalada…");
        const flaw = await flawOf(program, run.signal);
        if (flaw) throw new Error(flaw);
        await moveFolder(
          dirname(program),
          folder,
          "Engine\\MAME dejó de estar vacío durante la instalación. No se sobrescribió nada.",
          // Scanning a program of this size takes virus scanners half a minute.
          { signal: run.signal, limit: 35_000 },
        );
      } finally {
        await remove(staging);
      }

      const flaw = await flawOf(installed.installedPath);
      if (flaw)
        throw new Error(`MAME fue movido a la carpeta final, pero la comprobación final falló: ${flaw}`);
      tell(run, "success", "MAME 0.289 se instaló correctamente.", { percent: 100 });
      return {
        ok: true,
        code: "INSTALLED",
        ...installed,
        message: "MAME 0.289 para Nebrix fue instalado correctamente.",
      };
    },
    failed({ error, message }, run) {
      // A cancel that came too late to stop the install does not excuse its failure.
      if (!(error instanceof Cancelled)) {
        tell(run, "error", message);
        return { ok: false, code: "INSTALL_FAILED", message };
      }
      tell(run, "cancelled", "La instalación fue cancelada y se limpiaron los archivos temporales.");
      return {
        ok: false,
        code: "CANCELLED",
        message: "La instalación fue cancelada. No se modificó Engine\\MAME.",
      };
    },
    cancel: running =>
      running
        ? { ok: true, code: "CANCELLING", message: "Cancelando la instalación de MAME." }
        : { ok: true, code: "NOT_RUNNING", message: "No hay una instalación de MAME en curso." },
  };
}

type Tell = (run: Run, stage: string, message: string, more?: Fields) => void;

async function fetchPackage(run: Run, archive: string, smallest: number, tell: Tell): Promise<void> {
  const service = serviceAddress("mamePackage");
  if (!service) throw new Error(SERVICE_MISSING);
  const sha256 = mameDigests().package;
  const mismatch =
    "La verificación SHA-256 no coincide con el paquete esperado de Nebrix. El archivo fue descartado.";
  if (!sha256) throw new Error(mismatch);
  const speedOf = speedometer();
  await download(
    `${service}/downloads/mame/${PACKAGE}`,
    archive,
    { ...RULES, allow: onlyFrom(service, "La descarga intentó salir del dominio permitido de Nebrix.") },
    run.signal,
    transfer => {
      const { received, announced: total = 0 } = transfer;
      const speed = speedOf(transfer);
      tell(run, "downloading", "Descargando MAME 0.289 desde los servidores de Nebrix…", {
        received,
        total,
        percent: total > 0 ? (100 * received) / total : null,
        speed,
        eta: speed > 0 ? Math.max(0, total - received) / speed : 0,
      });
    },
  );
  tell(run, "verifying", "Comprobando el SHA-256 del paquete de MAME para Nebrix…");
  if ((fileSize(archive) ?? 0) < smallest)
    throw new Error("La descarga terminó con un tamaño demasiado pequeño para ser el paquete oficial.");
  if (!(await verifies(archive, { sha256 }, run.signal))) throw new Error(mismatch);
}

/** The speed of a download in bytes per second, without its short ups and downs. */
function speedometer(): (transfer: Transfer) => number {
  let speed = 0;
  let last = { received: 0, time: 0 };
  return ({ received, time }) => {
    if (time - last.time < 500) return speed;
    const now = (1000 * (received - last.received)) / (time - last.time);
    speed = speed === 0 ? now : 0.72 * speed + 0.28 * now;
    last = { received, time };
    return speed;
  };
}

/** Unpacks the package with PowerShell. */
async function expand(run: Run, archive: string, folder: string): Promise<void> {
  // PowerShell takes brackets in this path for a pattern, which no folder would fit.
  const pattern = folder.replace(/[[\]]/g, "`$&");
  const command = `$ErrorActionPreference = 'Stop'; Expand-Archive -LiteralPath ${quote(archive)} -DestinationPath ${quote(pattern)} -Force`;
  const options = ["-NoProfile", "-NonInteractive", "-ExecutionPolicy", "Bypass", "-Command", command];
  const { code, errors } = await runTool(systemTool("powershell.exe"), options, run.signal, {
    cwd: dirname(archive),
  });
  if (code !== 0)
    throw new Error(
      `La extracción ZIP de MAME terminó con código ${code}${errors.trim() ? `: ${errors.trim()}` : "."}`,
    );
}

/** PowerShell takes typographic quotes for plain ones, so these are doubled as well. */
function quote(text: string): string {
  return `'${text.replace(/['\u2018-\u201b]/g, "$&$&")}'`;
}

/** What is wrong with a build, or undefined when it is the maker's. */
async function flawOf(exe: string, signal?: AbortSignal): Promise<string | undefined> {
  if (!isFile(exe)) return "No se encontró mame.exe.";
  const run = await runTool(exe, ["-version"], AbortSignal.timeout(20_000), { cwd: dirname(exe) }).catch(
    () => undefined,
  );
  const output = run ? `${run.output}\n${run.errors}`.trim() : "";
  if (run?.code !== 0 || !/0\.289(?!\w)/.test(output))
    return output
      ? `La versión detectada no corresponde a MAME 0.289: ${output.split(/\r?\n/, 1)[0]}`
      : "mame.exe no pudo confirmar la versión 0.289.";
  return (await isMakers(exe, signal))
    ? undefined
    : "mame.exe no coincide con la compilación exacta de MAME 0.289 preparada para Nebrix.";
}

function isMakers(exe: string, signal?: AbortSignal): Promise<boolean> {
  const sha256 = mameDigests().program;
  return verifies(exe, sha256 ? { sha256 } : undefined, signal);
}

const PACKAGE = "Nebrix_MAME_0.289_Rollback_v1.zip";
const MIB = 1024 * 1024;

const RULES: DownloadRules = {
  headers: { "User-Agent": "Nebrix-MAME-Installer/1.0", Accept: "application/octet-stream" },
  redirects: 8,
  tooManyRedirects: "La descarga de MAME superó el límite de redirecciones permitidas.",
  badAddress: "La dirección de descarga de MAME no es válida.",
  badStatus: code => `El servidor oficial respondió con el código ${code}.`,
  interval: 220,
  check(received, announced = 0) {
    if (announced > 200 * MIB) throw new Error("El archivo oficial supera el tamaño máximo permitido.");
    if (received > 200 * MIB) throw new Error("La descarga excedió el tamaño máximo permitido.");
  },
};

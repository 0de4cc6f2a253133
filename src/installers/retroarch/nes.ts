import { dirname, join } from "node:path";
import { errorText, type Fields } from "../../common/read.ts";
import { cachedArchive, freshArchive, type ReleaseFile } from "../archive.ts";
import { exists } from "../commit.ts";
import { type DownloadRules, download, pace } from "../download.ts";
import { type Installer, plainStep, type Run, UNPROVEN, withWorkFolder, workFolder } from "../installer.ts";
import { isGenuine, likenessOf } from "../release-files.ts";
import { type ToolEnd, unpack } from "../tools.ts";
import { isX64, verifies } from "../verify.ts";
import { inTurn } from "./lock.ts";
import { leaveNotice, mergeRetroArch, type Notice, placeCore } from "./place.ts";
import { archivedCore, coreFor, filesNamed, memberOf, placesOf, shownPath } from "./places.ts";
import type { RetroArchRelease } from "./release.ts";

const CORE_FILE = coreFor("nes");
const INSTALLED = { installedPath: "Engine\\RetroArch\\retroarch.exe", corePath: shownPath(CORE_FILE) };

const NOTICE: Notice = {
  file: "NEBRIX_NES_THIRD_PARTY.txt",
  lines: [
    "NEBRIX - SOFTWARE DE TERCEROS PARA NES",
    "",
    "RetroArch 1.22.2",
    "Licencia: GPLv3",
    "Proyecto oficial: https://www.retroarch.com/",
    "Código fuente: https://github.com/libretro/RetroArch",
    "",
    "FCEUmm libretro core",
    "Licencia: GPLv2",
    "Documentación oficial: https://docs.libretro.com/library/fceumm/",
    "Código fuente: https://github.com/libretro/libretro-fceumm",
    "",
    "Nebrix no incluye ni descarga ROMs o BIOS.",
  ],
};

/** Adds what is missing of RetroArch to the folder that is there, and then the core of the NES. */
export function nesInstaller(root: string, release: RetroArchRelease): Installer {
  const places = placesOf(root, CORE_FILE);
  const archived = archivedCore(CORE_FILE, release);

  async function inspect() {
    const retroarchInstalled = exists(places.exe);
    const coreInstalled = exists(places.core);
    const likeness = await likenessOf(places.core, archived, root);
    const isReady = retroarchInstalled && likeness !== "other";
    const isProven = likeness === "same" && (await verifies(places.exe, release.exe));
    return {
      found: { retroarchInstalled, coreInstalled, coreVerified: likeness === "same" },
      isOther: coreInstalled && likeness === "other",
      isReady,
      more: isReady && !isProven ? UNPROVEN : {},
    };
  }

  async function status(): Promise<Fields> {
    try {
      const { isReady, found, more } = await inspect();
      const word = isReady ? "ALREADY_INSTALLED" : "NOT_INSTALLED";
      return { ok: true, status: word, installed: isReady, ...found, ...INSTALLED, ...more };
    } catch (error) {
      return { ok: false, status: "ERROR", phase: "error", message: errorText(error) };
    }
  }

  async function settled(): Promise<Fields | undefined> {
    const { isOther, isReady, more } = await inspect();
    if (isOther)
      return {
        ok: false,
        status: "CONFLICT",
        phase: "error",
        message:
          "Ya existe fceumm_libretro.dll, pero no coincide con la compilación estable verificada para NES. Nebrix no lo sobrescribió.",
        installedPath: INSTALLED.corePath,
      };
    if (!isReady) return undefined;
    return {
      ok: true,
      status: "ALREADY_INSTALLED",
      phase: "alreadyInstalled",
      title: "NES ya está listo",
      message: "RetroArch y el núcleo FCEUmm ya están instalados para NES.",
      ...INSTALLED,
      percent: 100,
      ...more,
    };
  }

  async function installRetroArch(run: Run, archive: string, folder: string): Promise<void> {
    run.send(
      plainStep(
        "extracting",
        "Extrayendo RetroArch",
        "Nebrix está preparando la instalación portátil de RetroArch 1.22.2.",
      ),
    );
    await unpack(run, { archive, folder, failure: unpackFailure });
    const [exe] = filesNamed(folder, "retroarch.exe");
    if (!exe) throw new Error("El paquete oficial se extrajo, pero no contiene retroarch.exe.");
    if (!isX64(exe)) throw new Error("retroarch.exe no corresponde a Windows de 64 bits.");
    run.send(
      plainStep(
        "installing",
        "Instalando RetroArch",
        "Nebrix está instalando RetroArch sin borrar configuraciones o cores existentes.",
      ),
    );
    await leaveNotice(dirname(exe), NOTICE);
    await mergeRetroArch(dirname(exe), places.folder, { signal: run.signal });
    if (!exists(places.exe))
      throw new Error("RetroArch no apareció en Engine\\RetroArch después de la instalación.");
  }

  async function installCore(run: Run, archive: string, folder: string): Promise<void> {
    run.send(
      plainStep(
        "extracting",
        "Extrayendo FCEUmm",
        "Nebrix está extrayendo únicamente el núcleo estable requerido por NES.",
      ),
    );
    await unpack(run, { archive, folder, member: memberOf(CORE_FILE), failure: unpackFailure });
    const [core] = filesNamed(folder, CORE_FILE);
    if (!core) throw new Error("No se encontró fceumm_libretro.dll dentro del paquete estable.");
    if (!(await isGenuine(run, core, archived)))
      throw new Error("FCEUmm no coincide con la compilación estable verificada.");
    if (!isX64(core)) throw new Error("FCEUmm no corresponde a Windows de 64 bits.");
    run.send(
      plainStep(
        "installing",
        "Instalando FCEUmm",
        "Nebrix está colocando el núcleo de NES dentro de RetroArch\\cores.",
      ),
    );
    const occupied = "Apareció un archivo FCEUmm durante la instalación. Nebrix no lo sobrescribió.";
    await placeCore({ from: core, to: places.core, occupied, damaged: FINAL_CHECK, notice: NOTICE });
  }

  async function installInto(run: Run, work: string): Promise<Fields> {
    run.send(
      plainStep(
        "preparing",
        "Preparando NES",
        "Nebrix está comprobando RetroArch 1.22.2 y el núcleo estable FCEUmm.",
        0,
      ),
    );
    // Both downloads come first: nothing is changed when one of them fails.
    const program = exists(places.exe)
      ? undefined
      : await freshArchive(run, {
          file: join(work, "RetroArch_1.22.2.7z"),
          pin: release.program.pin,
          mismatch: "El paquete de RetroArch no superó la verificación de integridad.",
          fetch: part => fetchFrom(run, release.program, part, RETROARCH),
        });
    const cores = exists(places.core)
      ? undefined
      : await cachedArchive(run, {
          file: places.coresArchive,
          pin: release.cores.pin,
          mismatch: "El paquete estable de cores no superó la verificación de integridad.",
          fetch: part => fetchFrom(run, release.cores, part, CORES),
        });
    if (program) await installRetroArch(run, program, join(work, "retroarch_stage"));
    if (cores) await installCore(run, cores, join(work, "core_stage"));

    if (!(await inspect()).isReady) throw new Error(FINAL_CHECK);
    const title = "NES está listo";
    run.send({
      ...plainStep("success", title, "RetroArch 1.22.2 y FCEUmm se instalaron correctamente para NES."),
      downloadedBytes: 0,
      totalBytes: 0,
      speedBytesPerSecond: 0,
      etaSeconds: 0,
    });
    return {
      ok: true,
      status: "SUCCESS",
      phase: "success",
      title,
      message: "RetroArch 1.22.2 y el núcleo estable FCEUmm están instalados correctamente.",
      ...INSTALLED,
      cachePath: "Cache\\Installers\\RetroArch\\RetroArch_cores_1.22.2.7z",
      percent: 100,
    };
  }

  return {
    channels: {
      status: "get-nes-retroarch-install-status-v1",
      install: "install-nes-retroarch-v1",
      cancel: "cancel-nes-retroarch-install-v1",
      progress: "nes-retroarch-install-progress-v1",
    },
    status,
    install: run =>
      inTurn(run, settled, () =>
        withWorkFolder(workFolder(run, "NES_RetroArch_FCEUmm_V1"), work => installInto(run, work)),
      ),
    busy: () => ({
      ok: false,
      status: "BUSY",
      phase: "error",
      message: "La instalación de RetroArch para NES ya está en curso.",
    }),
    failed({ cancelled, message }, run) {
      if (cancelled) {
        const told = "La instalación de RetroArch y FCEUmm para NES fue cancelada.";
        run.send(plainStep("cancelled", "Instalación cancelada", told, 0));
        const answer = { ok: false, status: "CANCELLED", phase: "cancelled" };
        return { ...answer, message: "La instalación de NES fue cancelada." };
      }
      run.send(plainStep("error", "No se pudo completar la instalación", message, 0));
      return { ok: false, status: "ERROR", phase: "error", message };
    },
    cancel: () => ({
      ok: true,
      status: "CANCEL_REQUESTED",
      phase: "cancelling",
      message: "Nebrix está cancelando la instalación de NES.",
    }),
  };
}

const FINAL_CHECK = "La verificación final de RetroArch y FCEUmm no fue correcta.";

interface Wanted {
  label: string;
  verifying: Fields;
}

const RETROARCH: Wanted = {
  label: "RetroArch 1.22.2",
  verifying: plainStep(
    "verifying",
    "Verificando RetroArch",
    "Nebrix está verificando el tamaño y SHA-256 del paquete oficial de RetroArch.",
  ),
};

const CORES: Wanted = {
  label: "paquete estable de cores 1.22.2",
  verifying: plainStep(
    "verifying",
    "Verificando FCEUmm",
    "Nebrix está verificando el paquete estable de cores de Libretro.",
  ),
};

/** Downloads from the official server alone, and no more than the wanted archive has. */
async function fetchFrom(run: Run, source: ReleaseFile, part: string, { label, verifying }: Wanted) {
  const official = new URL(source.url);
  const size = source.pin?.size ?? 0;
  let received = 0;
  const rules: DownloadRules = {
    headers: { "User-Agent": "Nebrix-NES-Installer/1.0", Accept: "application/octet-stream" },
    redirects: 8,
    tooManyRedirects: "Se superó el límite de redirecciones.",
    badAddress: `La URL oficial de ${label} no es válida.`,
    badStatus: code => `La descarga de ${label} respondió HTTP ${code}.`,
    silence: { limit: 120_000, message: "La descarga permaneció inactiva demasiado tiempo." },
    interval: 250,
    fullSize: 0,
    allow({ protocol, hostname }) {
      if (protocol !== official.protocol || hostname !== official.hostname)
        throw new Error(`La descarga de ${label} intentó salir del servidor oficial permitido.`);
    },
    check(bytes, announced = size) {
      received = bytes;
      if (size > 0 && announced !== size)
        throw new Error(`El tamaño anunciado de ${label} no coincide con el paquete verificado.`);
      if (size > 0 && bytes > size)
        throw new Error(`La descarga de ${label} superó el tamaño máximo verificado.`);
    },
  };
  await download(source.url, part, rules, run.signal, transfer => {
    const total = transfer.announced ?? size;
    run.send({
      phase: "downloading",
      title: `Descargando ${label}`,
      message: `Nebrix está descargando ${label} desde los servidores oficiales de Libretro.`,
      percent: total > 0 ? Math.min(100, (transfer.received / total) * 100) : 0,
      component: label,
      downloadedBytes: transfer.received,
      totalBytes: total,
      ...pace(transfer.received, total, transfer.time),
    });
  });
  if (size > 0 && received !== size)
    throw new Error(
      `El tamaño descargado de ${label} no coincide. Esperado: ${size}. Recibido: ${received}.`,
    );
  run.send(verifying);
}

function unpackFailure({ code, errors, output }: ToolEnd): string {
  return `Windows no pudo extraer el paquete oficial.\n\n${errors || output || `tar.exe terminó con el código ${code}`}`;
}

import { dirname, join } from "node:path";
import type { Fields } from "../../common/read.ts";
import { sha256Of } from "../../system/digest.ts";
import { fileSize, isFile, isFolder, provideFolder } from "../../system/folders.ts";
import { movePatiently } from "../../system/move.ts";
import { freshArchive, type ReleaseFile } from "../archive.ts";
import { exists } from "../commit.ts";
import { download, noLarger } from "../download.ts";
import {
  Cancelled,
  type Installer,
  type Run,
  step,
  UNPROVEN,
  withWorkFolder,
  workFolder,
} from "../installer.ts";
import { isGenuine, likenessOf } from "../release-files.ts";
import { type ToolEnd, unpack } from "../tools.ts";
import { verifies } from "../verify.ts";
import { inTurn } from "./lock.ts";
import { isFreeForRetroArch, leaveNotice, mergeRetroArch, type Notice, placeCore } from "./place.ts";
import { archivedCore, coreFor, filesNamed, memberOf, placesOf, SMALLEST_CORE, shownPath } from "./places.ts";
import type { RetroArchRelease } from "./release.ts";

interface Member {
  channels: Installer["channels"];
  systemId: string;
  system: string;
  core: string;
  coreFile: string;
  userAgent: string;
  workFolder: string;
  /** Any file that is not empty counts as the core, and the status tells its digest. */
  anyCore?: true;
  /** Any file of a core's size counts as the core, although its pin may be known. */
  unpinned?: true;
  checkingCore: string;
  wrongCore: string;
  /** The folder for firmware is created ahead. */
  firmwareFolder?: true;
  notice?: Notice;
}

const CHECKING_CORE = "Nebrix está comprobando el tamaño y la huella del core.";
const SOURCE = "se obtienen desde los servidores oficiales de Libretro.";
const NO_GAMES = "Nebrix no distribuye ROMs ni firmware propietario.";
const OWN_FIRMWARE = [
  "Los archivos de coprocesadores deben ser aportados",
  "legalmente por el usuario dentro de:",
  "",
  "Engine\\RetroArch\\system",
];

export const superNintendo: Member = {
  channels: {
    status: "get-snes-bsnes-install-status-v1",
    install: "install-snes-bsnes-v1",
    cancel: "cancel-snes-bsnes-install-v1",
    progress: "snes-bsnes-install-progress-v1",
  },
  systemId: "snes",
  system: "Super Nintendo",
  core: "bsnes-mercury Balanced",
  coreFile: coreFor("snes"),
  userAgent: "Nebrix-SNES-Installer/1.0",
  workFolder: "SNES_BSNES_V1",
  checkingCore: CHECKING_CORE,
  wrongCore: "El core bsnes-mercury Balanced no superó la verificación.",
  firmwareFolder: true,
  notice: {
    file: "NEBRIX_SNES_THIRD_PARTY.txt",
    lines: [
      "NEBRIX - SUPER NINTENDO",
      "",
      "RetroArch 1.22.2 y bsnes-mercury Balanced",
      SOURCE,
      "",
      NO_GAMES,
      ...OWN_FIRMWARE,
    ],
  },
};

export const saturn: Member = {
  channels: {
    status: "get-saturn-beetle-install-status-v1",
    install: "install-saturn-beetle-v1",
    cancel: "cancel-saturn-beetle-install-v1",
    progress: "saturn-beetle-install-progress-v1",
  },
  systemId: "saturn",
  system: "Sega Saturn",
  core: "Beetle Saturn",
  coreFile: coreFor("saturn"),
  userAgent: "Nebrix-Saturn-Installer/1.0",
  workFolder: "SATURN_BEETLE_V1",
  unpinned: true,
  checkingCore: "Nebrix está comprobando el core extraído del paquete oficial verificado.",
  wrongCore: "El core Beetle Saturn no superó la verificación.",
};

export const playStation: Member = {
  channels: {
    status: "get-ps1-swanstation-install-status-v1",
    install: "install-ps1-swanstation-v1",
    cancel: "cancel-ps1-swanstation-install-v1",
    progress: "ps1-swanstation-install-progress-v1",
  },
  systemId: "ps1",
  system: "PlayStation 1",
  core: "SwanStation",
  coreFile: coreFor("ps1"),
  userAgent: "Nebrix-PlayStation 1-Installer/1.0",
  workFolder: "PlayStation 1_BPS1_SWAN_V1",
  anyCore: true,
  checkingCore: CHECKING_CORE,
  wrongCore: "El core SwanStation extraído está vacío o no es un archivo válido.",
  firmwareFolder: true,
  notice: {
    file: "NEBRIX_PlayStation 1_THIRD_PARTY.txt",
    lines: [
      "NEBRIX - PLAYSTATION 1",
      "",
      "RetroArch 1.22.2 y SwanStation",
      SOURCE,
      "",
      NO_GAMES,
      ...OWN_FIRMWARE,
    ],
  },
};

export const nintendo64: Member = {
  channels: {
    status: "get-n64-mupen-install-status-v1",
    install: "install-n64-mupen-v1",
    cancel: "cancel-n64-mupen-install-v1",
    progress: "n64-mupen-install-progress-v1",
  },
  systemId: "n64",
  system: "Nintendo 64",
  core: "Mupen64Plus-Next",
  coreFile: coreFor("n64"),
  userAgent: "Nebrix-Nintendo 64-Installer/1.0",
  workFolder: "N64_MUPEN_V1",
  checkingCore: CHECKING_CORE,
  wrongCore: "El core Mupen64Plus-Next no superó la verificación.",
  firmwareFolder: true,
  notice: {
    file: "NEBRIX_N64_THIRD_PARTY.txt",
    lines: [
      "NEBRIX - NINTENDO 64",
      "",
      "RetroArch 1.22.2 y Mupen64Plus-Next",
      SOURCE,
      "",
      NO_GAMES,
      "Nintendo 64 normal no requiere una BIOS adicional",
      "para los juegos compatibles con este core.",
      "",
      "",
    ],
  },
};

/** Adds what is missing of RetroArch to the folder that is there, and then the console's core. */
export function consoleInstaller(member: Member, root: string, release: RetroArchRelease): Installer {
  const { system, core, coreFile } = member;
  const places = placesOf(root, coreFile);
  const installedPath = shownPath(coreFile);
  const archived = archivedCore(coreFile, release);
  /** Where any core counts as the wanted one, this release's takes its place; elsewhere what is there stays. */
  const replace = member.anyCore ?? member.unpinned;

  /** Where any version will do, the size decides. */
  function isAnyVersion(file: string): boolean | undefined {
    if (!member.anyCore && !member.unpinned) return undefined;
    return (fileSize(file) ?? 0) > (member.anyCore ? 0 : SMALLEST_CORE);
  }

  async function status(signal?: AbortSignal): Promise<Fields> {
    const retroarchInstalled = isFile(places.exe);
    const likeness = await likenessOf(places.core, archived, root, signal);
    const coreInstalled = isAnyVersion(places.core) ?? likeness !== "other";
    const installed = retroarchInstalled && coreInstalled;
    const isProven = likeness === "same" && (await verifies(places.exe, release.exe, signal));
    const isHashed = !member.unpinned && coreInstalled;
    return {
      ok: true,
      status: installed ? "ALREADY_INSTALLED" : "MISSING",
      installed,
      retroarchInstalled,
      coreInstalled,
      coreHash: isHashed ? await sha256Of(places.core) : "",
      installedPath,
      ...(member.anyCore && {
        conflict: !retroarchInstalled && isFolder(places.folder) && !isFreeForRetroArch(places.folder),
      }),
      ...(installed && !isProven && UNPROVEN),
    };
  }

  async function settled(): Promise<Fields | undefined> {
    const { installed, coreInstalled, verified } = await status();
    if (installed) {
      const message = `RetroArch 1.22.2 y ${core} ya están instalados.`;
      const title = `${system} ya está listo`;
      return {
        ok: true,
        phase: "alreadyInstalled",
        status: "ALREADY_INSTALLED",
        title,
        message,
        installedPath,
        ...(verified === false && UNPROVEN),
      };
    }
    if (isFile(places.core) && !coreInstalled)
      throw new Error(
        `Ya existe una DLL diferente con el nombre de ${core}. Nebrix no la sobrescribió.\n\n${places.core}`,
      );
    return undefined;
  }

  function archive(run: Run, source: ReleaseFile, file: string, texts: ArchiveTexts): Promise<string> {
    const { pin } = source;
    return freshArchive(run, {
      file,
      pin,
      mismatch: texts.mismatch,
      keepPart: true,
      async fetch(part) {
        await fetchFrom(run, source, part, texts);
        run.send(step("verifying", ...texts.verify));
      },
    });
  }

  async function fetchFrom(
    run: Run,
    { url, pin }: ReleaseFile,
    part: string,
    { download: [title, message], mismatch }: ArchiveTexts,
  ) {
    const rules = {
      headers: { "User-Agent": member.userAgent },
      redirects: 8,
      tooManyRedirects: "La descarga superó el límite de redirecciones.",
      badStatus: (code: number) => `El servidor oficial respondió con el código ${code}.`,
      check: noLarger(pin, mismatch),
    };
    // The speed is that since the last event, and the first event comes when there is something to measure.
    let last = { received: 0, time: 0 };
    await download(url, part, rules, run.signal, ({ received, announced, time }) => {
      if (time - last.time < 140) return;
      const total = announced ?? pin?.size ?? 0;
      const speed = (received - last.received) / ((time - last.time) / 1000);
      last = { received, time };
      run.send({
        ...step("downloading", title, message, total > 0 ? Math.min(100, (received / total) * 100) : 0),
        downloadedBytes: received,
        receivedBytes: received,
        totalBytes: total,
        speedBytesPerSecond: speed,
        etaSeconds: speed > 0 && total > received ? (total - received) / speed : 0,
      });
    });
  }

  async function installRetroArch(run: Run, work: string): Promise<void> {
    const file = await archive(run, release.program, join(work, "RetroArch.7z"), RETROARCH);
    run.send(
      step(
        "extracting",
        "Extrayendo RetroArch",
        "Nebrix está preparando la instalación portátil de RetroArch.",
        35,
      ),
    );
    const folder = join(work, "retroarch_extract");
    await unpack(run, { archive: file, folder, failure: unpackFailure });
    const [exe] = filesNamed(folder, "retroarch.exe");
    if (!exe) throw new Error("El paquete oficial no contenía retroarch.exe.");
    run.send(
      step(
        "installing",
        "Instalando RetroArch",
        "Nebrix está copiando la instalación portátil sin sobrescribir configuraciones existentes.",
        52,
      ),
    );
    if (member.notice) await leaveNotice(dirname(exe), member.notice);
    await mergeRetroArch(dirname(exe), places.folder, { signal: run.signal });
  }

  async function coresArchive(run: Run): Promise<string> {
    const { coresArchive: file } = places;
    const { cores } = release;
    if (isFile(file)) {
      run.send(
        step(
          "verifying",
          "Verificando la caché de cores",
          "Nebrix está comprobando el paquete estable ya descargado.",
          58,
        ),
      );
      if (await verifies(file, cores.pin, run.signal)) return file;
      await movePatiently(file, `${file}.invalid_${Date.now()}`, run.signal);
    }
    return archive(run, cores, file, {
      ...CORES,
      verify: [
        "Verificando paquete de cores",
        `Nebrix está comprobando el paquete antes de extraer ${core}.`,
        78,
      ],
    });
  }

  async function installCore(run: Run, work: string): Promise<void> {
    const file = await coresArchive(run);
    const aim = `Nebrix está extrayendo únicamente el core estable de ${system}.`;
    run.send(step("extracting", `Extrayendo ${core}`, aim, 84));
    const folder = join(work, "core_extract");
    await unpack(run, { archive: file, folder, member: memberOf(coreFile), failure: unpackFailure });
    const [unpacked] = filesNamed(folder, coreFile);
    if (!unpacked) throw new Error(`No se encontró ${coreFile} dentro del paquete estable.`);
    run.send(step("verifying", `Verificando ${core}`, member.checkingCore, 90));
    const isWanted = isAnyVersion(unpacked) ?? true;
    if (!isWanted || !(await isGenuine(run, unpacked, archived))) throw new Error(member.wrongCore);
    const placing = `Nebrix está instalando ${core} en RetroArch.`;
    run.send(step("installing", `Instalando ${system}`, placing, 96));
    const damaged = `La verificación final de ${system} no fue correcta.`;
    const { notice } = member;
    await placeCore({ from: unpacked, to: places.core, replace, occupied: damaged, damaged, notice });
  }

  async function installInto(run: Run, work: string): Promise<Fields> {
    if (!isFile(places.exe)) await installRetroArch(run, work);
    run.signal.throwIfAborted();
    if (replace || !exists(places.core)) await installCore(run, work);
    if (member.firmwareFolder) provideFolder(join(places.folder, "system"));
    if (!(await status(run.signal)).installed)
      throw new Error(`La verificación final de ${system} no fue correcta.`);
    const title = `${system} está listo`;
    const message = `RetroArch 1.22.2 y ${core} se instalaron correctamente.`;
    run.send(step("success", title, message, 100));
    return { ok: true, phase: "success", status: "INSTALLED", title, message, installedPath };
  }

  return {
    channels: member.channels,
    eventFields: () => ({
      systemId: member.systemId,
      systemName: system,
      engineName: "RetroArch",
      coreName: core,
      installedPath,
    }),
    status: () => status(),
    install(run) {
      const aim = `Nebrix está comprobando RetroArch 1.22.2 y ${core}.`;
      run.send(step("preparing", `Preparando ${system}`, aim, 0));
      const folder = workFolder(run, member.workFolder);
      return inTurn(run, settled, () => withWorkFolder(folder, work => installInto(run, work)));
    },
    busy: () => ({
      ok: false,
      phase: "error",
      status: "BUSY",
      message: `Ya existe una instalación de ${system} en curso.`,
    }),
    failed: ({ error, message }) =>
      error instanceof Cancelled
        ? {
            ok: false,
            phase: "cancelled",
            status: "CANCELLED",
            title: "Instalación cancelada",
            message: "La instalación fue cancelada y los archivos temporales se limpiaron.",
          }
        : { ok: false, phase: "error", status: "ERROR", title: `No se pudo instalar ${system}`, message },
    cancel: () => ({ ok: true, status: "CANCEL_REQUESTED" }),
  };
}

interface ArchiveTexts {
  download: [title: string, message: string];
  verify: [title: string, message: string, percent: number];
  mismatch: string;
}

const RETROARCH: ArchiveTexts = {
  download: [
    "Descargando RetroArch 1.22.2",
    "Nebrix está descargando RetroArch desde los servidores oficiales de Libretro.",
  ],
  verify: ["Verificando RetroArch", "Nebrix está comprobando la integridad del paquete oficial.", 100],
  mismatch: "El paquete oficial de RetroArch no superó la verificación.",
};

const CORES: Omit<ArchiveTexts, "verify"> = {
  download: [
    "Descargando paquete estable de cores 1.22.2",
    "Nebrix está descargando el paquete estable desde los servidores oficiales de Libretro.",
  ],
  mismatch: "El paquete estable de cores no superó la verificación.",
};

function unpackFailure({ code, errors }: ToolEnd): string {
  return `Windows no pudo extraer el paquete oficial.\n\n${errors || `tar.exe terminó con el código ${code}`}`;
}

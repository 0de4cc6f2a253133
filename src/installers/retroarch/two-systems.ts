import { mkdirSync } from "node:fs";
import { dirname, join } from "node:path";
import { type Fields, textOf } from "../../common/read.ts";
import { sha256Of } from "../../system/digest.ts";
import { fileSize } from "../../system/folders.ts";
import { systemTool } from "../../system/system-tool.ts";
import { cachedArchive, type ReleaseFile } from "../archive.ts";
import { exists, remove } from "../commit.ts";
import { type Installer, plainStep, type Run, withWorkFolder, workFolder } from "../installer.ts";
import { requireUnpacker, runCurl, type ToolEnd, unpack } from "../tools.ts";
import { inTurn } from "./lock.ts";
import { isFreeForRetroArch, placeCore, placeRetroArch } from "./place.ts";
import { coreFor, filesNamed, memberOf, placesOf, SMALLEST_CORE, shownPath } from "./places.ts";
import type { RetroArchRelease } from "./release.ts";

interface System {
  systemId: string;
  systemName: string;
  coreName: string;
  coreFile: string;
}

interface Package {
  channels: Installer["channels"];
  /** The second is meant only by its own id, the first by everything else. */
  systems: readonly [System, System];
  workFolder: string;
}

export const atari: Package = {
  channels: {
    status: "get-atari-retroarch-install-status-v63c",
    install: "install-atari-retroarch-v63c",
    cancel: "cancel-atari-retroarch-install-v63c",
    progress: "atari-retroarch-install-progress-v63c",
  },
  systems: [
    { systemId: "atari2600", systemName: "Atari 2600", coreName: "Stella", coreFile: coreFor("atari2600") },
    {
      systemId: "atari7800",
      systemName: "Atari 7800",
      coreName: "ProSystem",
      coreFile: coreFor("atari7800"),
    },
  ],
  workFolder: "ATARI_V63C",
};

export const pcEngine: Package = {
  channels: {
    status: "get-pcengine-retroarch-install-status-v65",
    install: "install-pcengine-retroarch-v65",
    cancel: "cancel-pcengine-retroarch-install-v65",
    progress: "pcengine-retroarch-install-progress-v65",
  },
  systems: [
    {
      systemId: "pcengine",
      systemName: "PC Engine / TurboGrafx-16",
      coreName: "Beetle PCE Fast",
      coreFile: coreFor("pcengine"),
    },
    {
      systemId: "supergrafx",
      systemName: "PC Engine SuperGrafx",
      coreName: "Beetle SuperGrafx",
      coreFile: coreFor("supergrafx"),
    },
  ],
  workFolder: "PCENGINE_V65",
};

/** One installer for two systems, each with a core of its own; a request names its system by the bare id. */
export function twoSystemsInstaller(wanted: Package, root: string, release: RetroArchRelease): Installer {
  /** The system whose install runs. */
  let current = "";
  const { programArchive, coresArchive } = placesOf(root, "");

  const systemOf = (payload: unknown): System => {
    const [first, second] = wanted.systems;
    return textOf(payload).toLowerCase() === second.systemId ? second : first;
  };
  const fieldsOf = (system: System): Fields => ({
    ...system,
    coreArchivePath: memberOf(system.coreFile),
    installedPath: shownPath(system.coreFile),
  });

  function status(system: System) {
    const places = placesOf(root, system.coreFile);
    const retroarchInstalled = (fileSize(places.exe) ?? 0) > SMALLEST_PROGRAM;
    const coreInstalled = (fileSize(places.core) ?? 0) > SMALLEST_CORE;
    const installed = retroarchInstalled && coreInstalled;
    const { version } = release;
    return { ok: true, ...fieldsOf(system), retroarchInstalled, coreInstalled, installed, version };
  }

  function archive(run: Run, { url, pin }: ReleaseFile, file: string, percent: number): Promise<string> {
    const incomplete = "La descarga oficial quedó incompleta.";
    return cachedArchive(run, {
      file,
      pin,
      mismatch: incomplete,
      async fetch(part) {
        const message = `Nebrix está descargando desde ${new URL(url).hostname}.`;
        run.send(plainStep("downloading", "Descargando paquete oficial", message, percent));
        const exe = systemTool("curl.exe", missing("curl.exe"));
        mkdirSync(dirname(part), { recursive: true });
        const end = await runCurl(run, { exe, address: url, file: part, limit: 900, size: pin?.size });
        if (end.code !== 0) throw new Error(toolFailure("curl.exe", end));
      },
    });
  }

  async function freshRetroArch(run: Run, work: string): Promise<string> {
    const file = await archive(run, release.program, programArchive, 8);
    run.send(plainStep("extracting", "Instalando RetroArch 1.22.2", "Nebrix está extrayendo RetroArch.", 35));
    const folder = join(work, "retroarch");
    await unpackWith(run, file, folder);
    const [exe = ""] = filesNamed(folder, "retroarch.exe");
    if ((fileSize(exe) ?? 0) < SMALLEST_PROGRAM)
      throw new Error("No apareció un retroarch.exe válido dentro del paquete oficial.");
    return dirname(exe);
  }

  async function unpackedCore(run: Run, system: System, work: string): Promise<string> {
    const { coreFile, coreName } = system;
    const file = await archive(run, release.cores, coresArchive, 58);
    run.send(
      plainStep("extracting", `Extrayendo ${coreName}`, `Nebrix está extrayendo únicamente ${coreFile}.`, 82),
    );
    const folder = join(work, "core");
    try {
      await unpackWith(run, file, folder, memberOf(coreFile));
    } catch {
      // Some versions of the tool find no single member in this archive.
      run.signal.throwIfAborted();
      await remove(folder);
      await unpackWith(run, file, folder);
    }
    const [core = ""] = filesNamed(folder, coreFile);
    if ((fileSize(core) ?? 0) < SMALLEST_CORE)
      throw new Error(`No se encontró ${coreFile} dentro del paquete estable oficial.`);
    return core;
  }

  async function installInto(run: Run, system: System, work: string): Promise<Fields> {
    const { coreFile, coreName } = system;
    const places = placesOf(root, coreFile);
    const occupied =
      "Engine\\RetroArch contiene archivos pero no un retroarch.exe válido. Nebrix no sobrescribirá esa carpeta.";
    let fresh: string | undefined;
    if (status(system).retroarchInstalled) {
      run.send(
        plainStep(
          "preparing",
          "RetroArch detectado",
          "RetroArch ya existe. Solo se instalará el núcleo requerido.",
          18,
        ),
      );
    } else {
      if (!isFreeForRetroArch(places.folder)) throw new Error(occupied);
      fresh = await freshRetroArch(run, work);
    }

    const core = await unpackedCore(run, system, work);
    const coreSha256 = await sha256Of(core);
    const damaged = `${coreFile} no quedó validado después de la instalación.`;
    const other = `Ya existe ${coreFile} pero no coincide con el núcleo extraído del paquete oficial estable. Nebrix no lo sobrescribirá.`;
    // Both go into place only now, so that a run that ends early leaves the folder as it was.
    if (fresh) await placeRetroArch({ fresh, core, to: places.folder, occupied });
    else if (!exists(places.core)) await placeCore({ from: core, to: places.core, occupied: other, damaged });
    else if ((await sha256Of(places.core)) !== coreSha256) throw new Error(other);
    if ((await sha256Of(places.core)) !== coreSha256) throw new Error(damaged);

    run.send(
      plainStep("done", `${coreName} instalado`, "RetroArch y el núcleo requerido están listos.", 100),
    );
    return { ...status(system), ok: true, alreadyInstalled: false, coreSha256 };
  }

  return {
    channels: wanted.channels,
    eventFields: payload => fieldsOf(systemOf(payload)),
    status: payload => status(systemOf(payload)),
    install(run, payload) {
      const system = systemOf(payload);
      current = system.systemName;
      const work = workFolder(run, wanted.workFolder);
      return inTurn(
        run,
        async () => {
          const found = status(system);
          return found.installed ? { ...found, alreadyInstalled: true } : undefined;
        },
        () => withWorkFolder(work, folder => installInto(run, system, folder)),
      );
    },
    busy: () => ({
      ok: false,
      phase: "error",
      status: "BUSY",
      message: `Ya hay una instalación de ${current} en curso.`,
    }),
    failed: ({ cancelled, message }, _run, payload) => ({
      ok: false,
      ...fieldsOf(systemOf(payload)),
      cancelled,
      message,
    }),
    cancel: () => ({ ok: true }),
  };
}

const SMALLEST_PROGRAM = 1024 * 1024;

const missing = (tool: string): string => `No se encontró ${tool} de Windows.`;

async function unpackWith(run: Run, archive: string, folder: string, member?: string): Promise<void> {
  const failure = (end: ToolEnd) => toolFailure("tar.exe", end);
  requireUnpacker(run, missing("tar.exe"));
  return unpack(run, { archive, folder, member, failure });
}

function toolFailure(tool: string, { code, errors }: ToolEnd): string {
  return errors.trim() || `${tool} terminó con código ${code}.`;
}

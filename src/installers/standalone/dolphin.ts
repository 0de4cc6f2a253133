import { writeFileSync } from "node:fs";
import { join, relative } from "node:path";
import { sha256Of } from "../../system/digest.ts";
import { fileSize, isFile, walk } from "../../system/folders.ts";
import { moveFolder, remove } from "../commit.ts";
import { download, noLarger } from "../download.ts";
import { type Installer, type Run, withWorkFolder, workFolder } from "../installer.ts";
import { isGenuine, likenessOf } from "../release-files.ts";
import { unpack } from "../tools.ts";
import { copyFiles } from "./copy-files.ts";
import { answersOf, emulatorInstaller } from "./emulator.ts";
import { requirePinned } from "./program-folder.ts";
import { programOf, RELEASES, type Release } from "./releases.ts";
import { bytesOf, fraction, isOccupied, ownPlace, placeOf, teller } from "./steps.ts";

/** Serves the GameCube and the Wii. */
export function dolphin(release: Release = RELEASES.dolphin): Installer {
  return emulatorInstaller({
    channels: {
      status: "get-gamecube-dolphin-install-status-v1",
      install: "install-gamecube-dolphin-v1",
      cancel: "cancel-gamecube-dolphin-install-v1",
      progress: "gamecube-dolphin-install-progress-v1",
    },
    async status(root) {
      const folder = placeOf(root, FOLDER);
      const exe = join(folder, "Dolphin.exe");
      const installed = (fileSize(exe) ?? 0) > 0;
      const likeness = await likenessOf(exe, programOf(release, "Dolphin.exe"), root);
      return {
        ok: true,
        installed,
        conflict: !installed && isOccupied(folder),
        dolphinInstalled: installed,
        verified2606: likeness === "same",
        existingSha256: installed ? await sha256Of(exe).catch(() => "") : "",
        portableMode: isFile(join(folder, "portable.txt")),
        installedPath: PROGRAM,
        path: PROGRAM,
        version: VERSION,
        sharedEngine: "GameCube / Wii",
      };
    },
    answers: answersOf({
      busy: "Ya hay una instalación de Dolphin en curso.",
      installed: {
        title: "Dolphin ya está instalado",
        message: "Nebrix encontró Dolphin dentro de Engine\\Dolphin.",
      },
      conflict: {
        message:
          "Engine\\Dolphin contiene archivos, pero no se encontró Dolphin.exe. Nebrix no sobrescribirá esa carpeta.",
      },
      cancelled: "La instalación fue cancelada y los archivos temporales serán eliminados.",
      failed: "No se pudo instalar Dolphin",
      flagsFailure: true,
    }),
    async install(run) {
      const staging = placeOf(run.root, `${FOLDER}.__nebrix_installing_v1`);
      await remove(staging);
      try {
        await withWorkFolder(workFolder(run, "GAMECUBE_DOLPHIN_V1"), folder =>
          prepare(run, release, folder, staging),
        );
        await moveFolder(
          staging,
          placeOf(run.root, FOLDER),
          "Engine\\Dolphin dejó de estar vacío durante la instalación. Nebrix no reemplazó esa carpeta.",
          { signal: run.signal },
        );
      } finally {
        await remove(staging);
      }
      const program = programOf(release, "Dolphin.exe");
      if ((await likenessOf(placeOf(run.root, PROGRAM), program, run.root)) === "other")
        throw new Error("Dolphin.exe no superó la verificación final.");
      const done = { phase: "success", title: "GameCube está listo", installedPath: PROGRAM };
      run.send({
        ...done,
        stage: "success",
        message: "Dolphin 2606 se instaló correctamente dentro de Engine\\Dolphin.",
        percent: 100,
      });
      return {
        ok: true,
        ...done,
        status: "INSTALLED",
        message: "Dolphin 2606 se instaló correctamente.",
        version: VERSION,
        verified2606: true,
        portableMode: true,
      };
    },
  });
}

/** Downloads and unpacks Dolphin, and puts a verified copy beside its place. */
async function prepare(run: Run, release: Release, folder: string, staging: string): Promise<void> {
  const { pin } = release;
  const tell = teller(run);

  tell(
    "preparing",
    "Preparando GameCube",
    "Nebrix está preparando la instalación oficial de Dolphin 2606.",
    2,
    { totalBytes: pin?.size },
  );
  const archive = join(folder, "dolphin-2606-x64.7z");
  let bytes = 0;
  const wrongSize = "El tamaño del paquete Dolphin no coincide con el paquete oficial verificado.";
  const rules = { ...RULES, check: noLarger(pin, wrongSize) };
  await download(release.url, archive, rules, run.signal, transfer => {
    const { received, announced: total = pin?.size ?? 0 } = transfer;
    bytes = received;
    tell(
      "downloading",
      "Descargando Dolphin 2606",
      "Nebrix está descargando el paquete oficial de Dolphin.",
      4 + 66 * fraction(received, total),
      bytesOf(transfer, total),
    );
  });

  tell(
    "verifying",
    "Verificando Dolphin",
    "Nebrix está comprobando el tamaño y SHA-256 del paquete oficial.",
    72,
    { downloadedBytes: bytes, totalBytes: pin?.size ?? bytes },
  );
  await requirePinned(run, archive, pin, {
    wrongSize,
    wrongContent: "El SHA-256 del paquete Dolphin no coincide con la versión oficial verificada.",
  });

  tell("extracting", "Extrayendo Dolphin", "Nebrix está extrayendo el paquete oficial.", 78);
  const unpacked = join(folder, "extract");
  await unpack(run, {
    archive,
    folder: unpacked,
    failure: ({ errors }) =>
      ["No se pudo extraer Dolphin con tar.exe.", errors.trim()].filter(Boolean).join("\n\n"),
  });
  const source = join(unpacked, "Dolphin-x64");
  if (!isFile(join(source, "Dolphin.exe")))
    throw new Error("El paquete oficial no produjo Dolphin-x64\\Dolphin.exe.");
  tell(
    "verifying",
    "Verificando Dolphin.exe",
    "Nebrix está comprobando el ejecutable x64 antes de instalarlo.",
    84,
  );
  if (!(await isGenuine(run, join(source, "Dolphin.exe"), programOf(release, "Dolphin.exe"))))
    throw new Error("Dolphin.exe no coincide con el SHA-256 verificado.");

  tell("installing", "Instalando Dolphin", "Nebrix está instalando Dolphin dentro de Engine\\Dolphin.", 87);
  const files = walk(source).map(path => relative(source, path));
  let told = 0;
  await copyFiles(source, staging, files, {
    signal: run.signal,
    damaged: () => "La verificación de Dolphin.exe después de copiarlo no fue correcta.",
    copied(count) {
      if (Date.now() - told < INTERVAL && count < files.length) return;
      told = Date.now();
      tell(
        "installing",
        "Instalando Dolphin",
        "Nebrix está copiando Dolphin y sus archivos oficiales dentro de Engine\\Dolphin.",
        87 + (11 * count) / files.length,
      );
    },
  });
  // Makes Dolphin keep its settings and saves in its own folder.
  writeFileSync(join(staging, "portable.txt"), "");
}

const VERSION = "2606";
const { folder: FOLDER, path: PROGRAM } = ownPlace("dolphin");
const INTERVAL = 100;

const RULES = {
  headers: {
    "User-Agent": "Nebrix-Dolphin-Installer/1.0",
    Accept: "application/octet-stream,*/*",
  },
  redirects: 8,
  tooManyRedirects: "Demasiadas redirecciones al descargar Dolphin.",
  badStatus: (code: number) => `El servidor oficial de Dolphin respondió HTTP ${code}.`,
  silence: { limit: 120_000, message: "Tiempo de espera agotado durante la descarga de Dolphin." },
  interval: INTERVAL,
};

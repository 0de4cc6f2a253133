import { join, relative, sep } from "node:path";
import type { Fields } from "../../common/read.ts";
import { isFile, isFolder, walk } from "../../system/folders.ts";
import { moveFolder, remove } from "../commit.ts";
import { type Installer, UNPROVEN, withWorkFolder, workFolder } from "../installer.ts";
import { isGenuine, likenessOf } from "../release-files.ts";
import { unpack } from "../tools.ts";
import { copyFiles } from "./copy-files.ts";
import { ALREADY, cacherAnswersOf, emulatorInstaller } from "./emulator.ts";
import { keptArchive } from "./kept-archive.ts";
import { programOf, RELEASES, type Release } from "./releases.ts";
import { isOccupied, ownPlace, placeOf, teller } from "./steps.ts";

export function azahar(release: Release = RELEASES.azahar): Installer {
  return emulatorInstaller({
    channels: {
      status: "get-n3ds-azahar-install-status-v1",
      install: "install-n3ds-azahar-v1",
      cancel: "cancel-n3ds-azahar-install-v1",
      progress: "n3ds-azahar-install-progress-v1",
    },
    eventFields: () => ({ installedPath: PROGRAM }),
    status: root => statusOf(root, release),
    answers: cacherAnswersOf(PROGRAM, {
      busy: "Ya hay una instalación de Azahar en curso.",
      installed: {
        title: "Azahar ya está instalado",
        message: "Azahar 2125.1.3 ya está preparado para Nintendo 3DS.",
      },
      conflict: { title: "La instalación necesita revisión" },
      cancelled: "La instalación fue cancelada y los temporales fueron limpiados.",
      failed: "No se pudo instalar Azahar",
      cancel: "La instalación de Azahar fue cancelada. Los temporales se limpiarán automáticamente.",
    }),
    async install(run) {
      const tell = teller(run);
      tell(
        "preparing",
        "Preparando Azahar 2125.1.3",
        "Nebrix está preparando el paquete oficial de Nintendo 3DS.",
        3,
      );
      const { archive } = await keptArchive(run, release, {
        place: "Cache\\Installers\\Azahar\\azahar-windows-msys2-2125.1.3.zip",
        rules: RULES,
        mismatch: "El ZIP descargado no coincide con Azahar 2125.1.3 oficial.",
        title: "Descargando Azahar 2125.1.3",
        message: "Descargando el paquete oficial MSYS2 de Azahar.",
        upTo: 73,
      });
      tell(
        "verifying",
        "Verificando Azahar",
        "El paquete oficial superó la comprobación de tamaño y SHA-256.",
        76,
      );

      const target = placeOf(run.root, FOLDER);
      const staging = `${target}.__nebrix_installing_v1`;
      try {
        await remove(staging);
        await withWorkFolder(workFolder(run, "N3DS_Azahar_V1"), async folder => {
          tell(
            "extracting",
            "Extrayendo Azahar",
            "Nebrix está extrayendo temporalmente el paquete oficial completo.",
            82,
          );
          await unpack(run, {
            archive,
            folder,
            failure: ({ code, errors }) => `tar.exe terminó con código ${code}. ${errors.slice(0, 600)}`,
          });
          const unpacked = join(folder, "azahar-windows-msys2-2125.1.3");
          const program = join(unpacked, "azahar.exe");
          if (!holdsExactly(unpacked) || !(await isGenuine(run, program, programOf(release, "azahar.exe"))))
            throw new Error(
              "La estructura extraída no coincide con los 47 archivos verificados de Azahar 2125.1.3.",
            );
          tell(
            "verifying",
            "Verificando ejecutable y dependencias",
            "azahar.exe, DLL, plugins y estructura oficial fueron reconocidos correctamente.",
            88,
          );
          await copyFiles(unpacked, staging, FILES, {
            signal: run.signal,
            damaged: file => `La copia de ${file} no coincide con el paquete verificado.`,
            copied: count =>
              tell(
                "installing",
                "Instalando Azahar",
                "Copiando la estructura oficial completa de Azahar.",
                90 + (8 * count) / FILES.length,
              ),
          });
        });

        const before = await statusOf(run.root, release);
        if (before.installed)
          return {
            ...before,
            ...ALREADY,
            title: "Azahar ya está instalado",
            message: "Azahar 2125.1.3 apareció ya instalado antes de completar la operación.",
          };
        if (before.conflict) throw new Error(String(before.message));
        await moveFolder(
          staging,
          target,
          "Engine\\Azahar dejó de estar vacío. Nebrix no sobrescribirá su contenido.",
          { signal: run.signal },
        );
      } finally {
        await remove(staging);
      }

      const status = await statusOf(run.root, release);
      if (!status.installed) {
        await remove(target);
        throw new Error("La instalación final de Azahar no pasó la verificación.");
      }
      const title = "Nintendo 3DS está listo";
      tell(
        "success",
        title,
        "Azahar 2125.1.3 y todas sus dependencias oficiales fueron instalados correctamente.",
        100,
      );
      const message = "Azahar 2125.1.3 fue instalado correctamente.";
      return { ...status, phase: "success", title, message, percent: 100 };
    },
  });
}

/** Files that the user has added to a whole package do not matter. */
async function statusOf(root: string, release: Release): Promise<Fields> {
  const folder = placeOf(root, FOLDER);
  const common = { ok: true, installedPath: PROGRAM };
  const likeness = await likenessOf(join(folder, "azahar.exe"), programOf(release, "azahar.exe"), root);
  const installed = likeness !== "other" && FILES.every(file => isFile(join(folder, file)));
  const isOther = !installed && isFile(folder);
  if (isOther || (!installed && isOccupied(folder)))
    return {
      ...common,
      installed: false,
      conflict: true,
      status: "CONFLICT",
      message: isOther
        ? "Engine\\Azahar existe pero no es una carpeta. Nebrix no lo modificará."
        : "Engine\\Azahar contiene una instalación incompleta o diferente de Azahar 2125.1.3. Nebrix no la sobrescribirá automáticamente.",
    };
  const status = installed ? "INSTALLED" : "NOT_INSTALLED";
  const more = installed && likeness === "unproven" ? UNPROVEN : {};
  return { ...common, installed, conflict: false, status, version: "2125.1.3", ...more };
}

/** Whether a folder is the whole package and nothing else, down to the letter case. */
function holdsExactly(folder: string): boolean {
  if (!isFolder(folder)) return false;
  const found = walk(folder).map(path => relative(folder, path).replaceAll(sep, "/"));
  return found.length === FILES.length && FILES.every(file => found.includes(file));
}

const { folder: FOLDER, path: PROGRAM } = ownPlace("azahar");

const RULES = {
  headers: { "User-Agent": "Nebrix-N3DS-Azahar-Installer/1.0", Accept: "application/octet-stream" },
  redirects: 10,
  tooManyRedirects: "Demasiadas redirecciones durante la descarga.",
  badStatus: (code: number) => `La descarga oficial respondió HTTP ${code}.`,
  silence: { limit: 300_000, message: "Tiempo de espera agotado descargando Azahar." },
  interval: 200,
};

/** The whole package, in the order in which it is copied. */
export const FILES = [
  "avcodec-62.dll",
  "avformat-62.dll",
  "avutil-60.dll",
  "azahar-room.exe",
  "azahar.exe",
  "libb2-1.dll",
  "libbrotlicommon.dll",
  "libbrotlidec.dll",
  "libbz2-1.dll",
  "libc++.dll",
  "libdouble-conversion.dll",
  "libfreetype-6.dll",
  "libglib-2.0-0.dll",
  "libgraphite2.dll",
  "libharfbuzz-0.dll",
  "libiconv-2.dll",
  "libicudt78.dll",
  "libicuin78.dll",
  "libicuuc78.dll",
  "libintl-8.dll",
  "libmd4c.dll",
  "libpcre2-16-0.dll",
  "libpcre2-8-0.dll",
  "libpng16-16.dll",
  "libzstd.dll",
  "plugins/generic/qtuiotouchplugin.dll",
  "plugins/imageformats/qgif.dll",
  "plugins/imageformats/qico.dll",
  "plugins/imageformats/qjpeg.dll",
  "plugins/multimedia/windowsmediaplugin.dll",
  "plugins/networkinformation/qglib.dll",
  "plugins/networkinformation/qnetworklistmanager.dll",
  "plugins/platforms/qwindows.dll",
  "plugins/styles/qmodernwindowsstyle.dll",
  "plugins/tls/qcertonlybackend.dll",
  "plugins/tls/qschannelbackend.dll",
  "qt.conf",
  "Qt6Concurrent.dll",
  "Qt6Core.dll",
  "Qt6Gui.dll",
  "Qt6Multimedia.dll",
  "Qt6Network.dll",
  "Qt6Widgets.dll",
  "scripting/citra.py",
  "swresample-6.dll",
  "swscale-9.dll",
  "zlib1.dll",
];

import { fileSize } from "../../system/folders.ts";
import type { ReleaseFile } from "../archive.ts";
import { download, noLarger } from "../download.ts";
import { type Installer, plainStep } from "../installer.ts";
import { answersOf, DONE, emulatorInstaller } from "./emulator.ts";
import { installFolder, type Place, stateOf } from "./program-folder.ts";
import { RELEASES } from "./releases.ts";
import { bytesOf, ownPlace } from "./steps.ts";
import { unpackWithAny } from "./unpackers.ts";

export function ppsspp({ url, pin }: ReleaseFile = RELEASES.ppsspp): Installer {
  return emulatorInstaller({
    channels: {
      status: "get-psp-ppsspp-install-status-v1",
      install: "install-psp-ppsspp-v1",
      cancel: "cancel-psp-ppsspp-install-v1",
      progress: "psp-ppsspp-install-progress-v1",
    },
    status: root => ({ ok: true, ...stateOf(root, PLACE), version: VERSION, installedPath: PROGRAM }),
    answers: answersOf({
      busy: "Ya hay una instalación de PPSSPP en curso.",
      installed: {
        title: "PPSSPP ya está instalado",
        message: "Nebrix encontró PPSSPP dentro de Engine\\PPSSPP.",
      },
      conflict: {
        message:
          "Engine\\PPSSPP contiene archivos, pero no se encontró un PPSSPPWindows64.exe válido. Nebrix no sobrescribirá esa carpeta.",
      },
      cancelled: "La instalación de PPSSPP fue cancelada.",
      failed: "No se pudo instalar PPSSPP",
    }),
    install(run) {
      run.send(
        plainStep("preparing", "Preparando PPSSPP 1.20.4", "Nebrix está preparando la descarga oficial.", 1),
      );
      return installFolder(run, {
        place: PLACE,
        workFolder: "Temp\\Installers\\PSP_PPSSPP_V1",
        archive: "ppsspp_win.zip",
        pin,
        async fetch(archive) {
          await download(url, archive, RULES, run.signal, transfer => {
            const { received, announced = 0 } = transfer;
            run.send({
              phase: "downloading",
              title: "Descargando PPSSPP 1.20.4",
              message: "Nebrix está descargando el ZIP portable oficial de PPSSPP.",
              percent: announced
                ? Math.min(70, (received / announced) * 70)
                : Math.min(65, 5 + (received / USUAL_SIZE) * 60),
              ...bytesOf(transfer, announced, 0.1),
            });
          });
          run.send(
            plainStep(
              "verifying",
              "Verificando PPSSPP 1.20.4",
              "Nebrix está comprobando la integridad del ZIP oficial.",
              74,
            ),
          );
          if ((fileSize(archive) ?? 0) < SMALLEST) throw new Error(WRONG_SIZE);
        },
        extracting: plainStep(
          "extracting",
          "Extrayendo PPSSPP 1.20.4",
          "Nebrix está extrayendo el ZIP portable oficial.",
          82,
        ),
        unpack: (archive, folder) =>
          unpackWithAny(run, archive, folder, {
            failed: "No se pudo extraer el ZIP oficial de PPSSPP.",
            ended: "Extractor terminó con código ",
          }),
        installing: plainStep(
          "installing",
          "Instalando PPSSPP 1.20.4",
          "Nebrix está instalando PPSSPP dentro de Engine\\PPSSPP.",
          92,
        ),
        messages: {
          wrongContent: "El ZIP descargado de PPSSPP no superó la verificación SHA-256.",
          noProgram: "El ZIP oficial fue extraído, pero no contiene un PPSSPPWindows64.exe válido.",
          occupied:
            "Engine\\PPSSPP dejó de estar vacía durante la instalación. Nebrix no sobrescribirá archivos.",
          incomplete: "PPSSPP no quedó instalado correctamente en Engine\\PPSSPP.",
        },
        done: {
          ...DONE,
          title: "PPSSPP 1.20.4 instalado",
          message: "PPSSPP 1.20.4 quedó instalado correctamente para PSP.",
          version: VERSION,
          installedPath: PROGRAM,
          archiveSha256: pin?.sha256,
          percent: 100,
        },
      });
    },
  });
}

const MIB = 1024 * 1024;
const VERSION = "1.20.4";
const PLACE: Place = { ...ownPlace("ppsspp"), moreThan: MIB };
const PROGRAM = PLACE.path;
/** For the progress, when the server does not tell the size. */
const USUAL_SIZE = 30 * MIB;
/** Of another size than these it is no PPSSPP at all; between them the digest decides. */
const [SMALLEST, LARGEST] = [20 * MIB, 40 * MIB];
const WRONG_SIZE = "El ZIP descargado de PPSSPP tiene un tamaño inesperado.";

const RULES = {
  headers: {
    "User-Agent": "Nebrix-PPSSPP-Installer/1.0",
    Accept: "application/zip,application/octet-stream,*/*",
  },
  redirects: 8,
  tooManyRedirects: "Demasiadas redirecciones al descargar PPSSPP.",
  badStatus: (code: number) => `El servidor devolvió HTTP ${code} al descargar PPSSPP.`,
  check: noLarger({ size: LARGEST }, WRONG_SIZE),
};

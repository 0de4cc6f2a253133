import { fileSize } from "../../system/folders.ts";
import type { ReleaseFile } from "../archive.ts";
import { type Installer, plainStep } from "../installer.ts";
import { runCurl, unpack } from "../tools.ts";
import { answersOf, DONE, emulatorInstaller, statusWords } from "./emulator.ts";
import { installFolder, type Place, stateOf } from "./program-folder.ts";
import { RELEASES } from "./releases.ts";
import { ownPlace, reasonOf, rethrow } from "./steps.ts";

export function xemu({ url, pin }: ReleaseFile = RELEASES.xemu): Installer {
  return emulatorInstaller({
    channels: {
      status: "get-xbox-xemu-install-status-v1",
      install: "install-xbox-xemu-v1",
      cancel: "cancel-xbox-xemu-install-v1",
      progress: "xbox-xemu-install-progress-v1",
    },
    eventFields: () => ({ version: VERSION }),
    status(root) {
      const state = stateOf(root, PLACE);
      return { ok: true, ...state, ...statusWords(state.installed), ...INSTALLED };
    },
    answers: {
      ...answersOf({
        busy: "Ya hay una instalación de xemu en curso.",
        installed: {
          title: "xemu ya está instalado",
          message: "Nebrix encontró xemu dentro de Engine\\xemu.",
        },
        conflict: {
          title: "La carpeta de xemu contiene archivos",
          message: "Nebrix no sobrescribirá una instalación incompleta de xemu.",
        },
        cancelled: "La instalación de xemu fue cancelada.",
        failed: "No se pudo instalar xemu",
      }),
      cancel: () => ({ ok: true, cancelled: true, phase: "cancelled", status: "CANCELLED" }),
    },
    install(run) {
      run.send(
        plainStep(
          "preparing",
          "Preparando xemu v0.8.136",
          "Nebrix está preparando la instalación oficial de xemu.",
          0,
        ),
      );
      return installFolder(run, {
        place: PLACE,
        workFolder: "Temp\\Installers\\XBOX_XEMU_V1",
        archive: "xemu-0.8.136-windows-x86_64.zip",
        pin,
        async fetch(archive) {
          run.send(
            plainStep(
              "downloading",
              "Descargando xemu v0.8.136",
              "Nebrix está descargando el paquete oficial de xemu para Windows.",
              10,
            ),
          );
          const options = ["--user-agent", "Nebrix-xemu-Installer/1.0"];
          const request = { address: url, file: archive, size: pin?.size, limit: 600, options };
          const end = await runCurl(run, request).catch(rethrow("curl.exe falló al iniciar: "));
          if (end.code !== 0)
            throw new Error(`No se pudo descargar xemu desde su publicación oficial${reasonOf(end, "curl")}`);
          const bytes = fileSize(archive);
          run.send({
            phase: "verifying",
            title: "Verificando xemu v0.8.136",
            message:
              "Nebrix está comprobando que el paquete oficial esté completo y pueda extraerse correctamente.",
            percent: 100,
            downloadedBytes: bytes,
            totalBytes: bytes,
          });
        },
        extracting: plainStep(
          "extracting",
          "Instalando xemu v0.8.136",
          "Nebrix está extrayendo xemu dentro de Engine\\xemu.",
          100,
        ),
        unpack: (archive, folder) =>
          unpack(run, {
            archive,
            folder,
            failure: () => "Windows no pudo extraer el paquete oficial de xemu.",
          }),
        search: { depth: 8, smallest: PLACE.moreThan },
        messages: {
          wrongContent: "El paquete descargado de xemu no es válido o está incompleto.",
          noProgram: "El paquete se descargó, pero xemu.exe no fue encontrado correctamente.",
          occupied: "Engine\\xemu contiene archivos. Nebrix no sobrescribirá esa carpeta.",
          incomplete: "xemu fue instalado, pero Engine\\xemu\\xemu.exe no quedó disponible correctamente.",
        },
        done: {
          ...DONE,
          ...INSTALLED,
          title: "xemu v0.8.136 instalado",
          message: "xemu v0.8.136 quedó instalado correctamente dentro de Engine\\xemu.",
        },
      });
    },
  });
}

const VERSION = "0.8.136";
const PLACE: Place = { ...ownPlace("xemu"), moreThan: 5 * 1024 * 1024 };
const INSTALLED = { version: VERSION, installedPath: PLACE.path };

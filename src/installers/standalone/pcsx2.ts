import type { ReleaseFile } from "../archive.ts";
import { download, noLarger } from "../download.ts";
import { type Installer, plainStep } from "../installer.ts";
import { answersOf, DONE, emulatorInstaller } from "./emulator.ts";
import { configurePcsx2 } from "./pcsx2-settings.ts";
import { installFolder, type Place, stateOf } from "./program-folder.ts";
import { RELEASES } from "./releases.ts";
import { bytesOf, fraction, ownPlace } from "./steps.ts";
import { unpackWithAny } from "./unpackers.ts";

export function pcsx2({ url, pin }: ReleaseFile = RELEASES.pcsx2): Installer {
  return emulatorInstaller({
    channels: {
      status: "get-ps2-pcsx2-install-status-v1",
      install: "install-ps2-pcsx2-v1",
      cancel: "cancel-ps2-pcsx2-install-v1",
      progress: "ps2-pcsx2-install-progress-v1",
    },
    status: root => ({ ok: true, ...stateOf(root, PLACE), ...INSTALLED }),
    answers: answersOf({
      busy: "Ya hay una instalación de PCSX2 en curso.",
      installed: {
        title: "PCSX2 ya está instalado",
        message: "Nebrix encontró PCSX2 dentro de Engine\\PCSX2.",
      },
      conflict: {
        message:
          "Engine\\PCSX2 contiene archivos, pero no se encontró un pcsx2-qt.exe válido. Nebrix no sobrescribirá esa carpeta.",
      },
      cancelled: "La instalación de PCSX2 fue cancelada.",
      failed: "No se pudo instalar PCSX2",
    }),
    install(run) {
      run.send(
        plainStep("preparing", "Preparando PCSX2 2.6.3", "Nebrix está preparando la descarga oficial.", 1),
      );
      return installFolder(run, {
        place: PLACE,
        workFolder: "Temp\\Installers\\PS2_PCSX2_V1",
        archive: "pcsx2-v2.6.3-windows-x64-Qt.7z",
        pin,
        async fetch(archive) {
          const rules = { ...RULES, check: noLarger(pin, WRONG_CONTENT) };
          await download(url, archive, rules, run.signal, transfer => {
            const { received, announced: total = pin?.size ?? 0 } = transfer;
            run.send({
              phase: "downloading",
              title: "Descargando PCSX2 2.6.3",
              message: "Nebrix está descargando el paquete oficial de PCSX2.",
              percent: total > 0 ? 70 * fraction(received, total) : 10,
              ...bytesOf(transfer, total, 0.1),
            });
          });
          run.send(
            plainStep(
              "verifying",
              "Verificando PCSX2 2.6.3",
              "Nebrix está comprobando tamaño y SHA-256 del paquete oficial.",
              73,
            ),
          );
        },
        extracting: plainStep(
          "extracting",
          "Extrayendo PCSX2 2.6.3",
          "Nebrix está extrayendo el paquete oficial.",
          80,
        ),
        unpack: (archive, folder) =>
          unpackWithAny(run, archive, folder, {
            failed: "No se pudo extraer el paquete oficial de PCSX2.",
            ended: "Extractor terminó con código ",
          }),
        installing: plainStep(
          "installing",
          "Instalando PCSX2 2.6.3",
          "Nebrix está instalando PCSX2 dentro de Engine\\PCSX2.",
          90,
        ),
        messages: {
          wrongContent: WRONG_CONTENT,
          noProgram: "El paquete oficial fue extraído, pero no contiene un pcsx2-qt.exe válido.",
          occupied:
            "Engine\\PCSX2 dejó de estar vacía durante la instalación. Nebrix no sobrescribirá archivos.",
          incomplete: "PCSX2 no quedó instalado correctamente en Engine\\PCSX2.",
        },
        async configure(folder) {
          run.signal.throwIfAborted();
          run.send(
            plainStep(
              "configuring",
              "Conectando BIOS de PlayStation 2",
              "Nebrix está conectando PCSX2 con Bios\\PS2.",
              97,
            ),
          );
          await configurePcsx2(run, folder);
        },
        done: {
          ...DONE,
          ...INSTALLED,
          title: "PCSX2 2.6.3 instalado",
          message: "PCSX2 2.6.3 quedó instalado para PlayStation 2 y conectado con Bios\\PS2.",
          percent: 100,
        },
      });
    },
  });
}

const PLACE: Place = { ...ownPlace("pcsx2"), moreThan: 1024 * 1024 };
const INSTALLED = { version: "2.6.3", installedPath: PLACE.path, biosPath: "Bios\\PS2" };
const WRONG_CONTENT = "El paquete descargado de PCSX2 no superó la verificación de integridad.";

const RULES = {
  headers: { "User-Agent": "Nebrix-PCSX2-Installer/1.0" },
  redirects: 8,
  tooManyRedirects: "Demasiadas redirecciones al descargar PCSX2.",
  badStatus: (code: number) => `El servidor devolvió HTTP ${code} al descargar PCSX2.`,
};

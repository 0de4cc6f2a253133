import { useLanguage } from "../../i18n/use-language.ts";
import { Modal } from "../app/Modal.tsx";
import { useActions, useApp } from "../app/use-app.ts";
import type { RefreshDialog } from "../library/app-state.ts";
import { Acknowledge } from "./Acknowledge.tsx";

/** The dialogs of the library page. */
export function LibraryDialogs() {
  const { libraryRefreshDialog, xeniaManagerMissingOpen } = useApp(
    "libraryRefreshDialog",
    "xeniaManagerMissingOpen",
  );
  return (
    <>
      {libraryRefreshDialog && <Refresh dialog={libraryRefreshDialog} />}
      {xeniaManagerMissingOpen && <XeniaManagerMissing />}
    </>
  );
}

function Refresh({ dialog }: { dialog: RefreshDialog }) {
  const { set } = useActions();
  const loading = dialog.phase === "loading";
  return (
    <Modal
      kicker="NEBRIX • BIBLIOTECA"
      title={loading ? "Actualizando biblioteca" : "Biblioteca actualizada"}
    >
      {loading ? (
        <div role="status" className="refresh-running">
          <p className="soft">Verificando ROMs y estados…</p>
          <span className="light-bar" />
        </div>
      ) : (
        <>
          <p>
            <strong>{dialog.availableGames}</strong> de <strong>{dialog.totalGames}</strong> juegos
            disponibles en Nebrix.
          </p>
          <Acknowledge text="Aceptar" ref={takeFocus} onClick={() => set({ libraryRefreshDialog: null })} />
        </>
      )}
    </Modal>
  );
}

/** The button comes into a dialog that is already open. */
function takeFocus(button: HTMLButtonElement | null): void {
  button?.focus();
}

function XeniaManagerMissing() {
  const { t } = useLanguage();
  const { set } = useActions();
  const close = () => set({ xeniaManagerMissingOpen: false });
  return (
    <Modal
      layerClass="nebrix-xenia-manager-missing-backdrop-v1"
      kicker="XENIA MANAGER NO INSTALADO"
      title="Xenia Manager aún no está disponible."
      closeButton={t("global.common.closeNotice", "Cerrar aviso")}
      outside="click"
      onClose={close}
    >
      <p>Instálalo desde la configuración de Xbox 360 y vuelve a intentarlo.</p>
      <Acknowledge onClick={close} />
    </Modal>
  );
}

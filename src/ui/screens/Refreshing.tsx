import { focusInLayer } from "../app/layers.ts";
import { Modal } from "../app/Modal.tsx";
import type { RefreshDialog } from "../library/app-state.ts";
import { Acknowledge } from "./Acknowledge.tsx";
import "./dialogs.css";

interface RefreshingProps {
  kicker: string;
  title: string;
  dialog: RefreshDialog;
  onClose: () => void;
}

/** A detection that takes its time, and then what it found. */
export function Refreshing({ kicker, title, dialog, onClose }: RefreshingProps) {
  return (
    <Modal kicker={kicker} title={title}>
      {dialog.phase === "loading" ? (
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
          <Acknowledge text="Aceptar" ref={focusInLayer} onClick={onClose} />
        </>
      )}
    </Modal>
  );
}

import { useLanguage } from "../../i18n/use-language.ts";
import { Icon } from "../app/Icon.tsx";
import { Modal } from "../app/Modal.tsx";
import { useActions, useApp } from "../app/use-app.ts";
import type { GameConfig, SystemGuide } from "../library/app-state.ts";
import { Facts } from "./Facts.tsx";
import { Status } from "./Status.tsx";

/** The configuration of the selected game and the guide that it leads to. */
export function GameDialogs() {
  const { gameConfigModal, systemGuideState } = useApp("gameConfigModal", "systemGuideState");
  return (
    <>
      {gameConfigModal && <GameConfigModal config={gameConfigModal} />}
      {systemGuideState && <SystemGuideModal guide={systemGuideState} />}
    </>
  );
}

function GameConfigModal({ config }: { config: GameConfig }) {
  const { t } = useLanguage();
  const { openAppFolder, selectExternalRomFolder, clearExternalRomFolder, set } = useActions();
  const close = () => set({ gameConfigModal: null });
  return (
    <Modal wide kicker="CONFIGURACIÓN" title={config.gameTitle} closeButton="Cerrar" onClose={close}>
      <p>
        <Status label={config.status} />
      </p>
      <Facts
        rows={[
          ["Sistema:", config.systemName],
          ["Motor recomendado:", config.engineName],
          [
            "Ruta ROMs:",
            <>
              {config.romFolder}{" "}
              {config.hasExternalRomPath && <span className="chip">Carpeta ROMs externa activa</span>}
            </>,
          ],
          ["Ruta motor:", config.enginePath],
        ]}
      />
      <p className="callout">{config.details}</p>
      <div className="modal-actions">
        <button
          type="button"
          className="button secondary"
          onClick={() => void openAppFolder(config.romFolder)}
        >
          <Icon name="folder" />
          {t("global.common.openRomsFolder", "Abrir carpeta ROMs")}
        </button>
        <button
          type="button"
          className="button secondary"
          onClick={() => void selectExternalRomFolder(config)}
        >
          {t("global.common.selectExternalRomsFolder", "Seleccionar carpeta ROMs externa")}
        </button>
        {config.hasExternalRomPath && (
          <button type="button" className="button danger" onClick={() => void clearExternalRomFolder(config)}>
            Borrar carpeta ROMs externa
          </button>
        )}
        <button
          type="button"
          className="button secondary"
          onClick={() => void openAppFolder(config.engineFolder)}
        >
          <Icon name="folder" />
          {t("global.common.openEmulatorFolder", "Abrir carpeta motor")}
        </button>
        <button type="button" className="button primary" data-first onClick={close}>
          Cerrar
        </button>
      </div>
    </Modal>
  );
}

function SystemGuideModal({ guide }: { guide: SystemGuide }) {
  const { set } = useActions();
  const close = () => set({ systemGuideState: null });
  return (
    <Modal
      wide
      kicker="EMULACIÓN RECOMENDADA"
      title={guide.title}
      closeButton="Cerrar"
      outside="click"
      onClose={close}
    >
      <p>
        <span className="chip">{guide.badge}</span>
      </p>
      <p className="soft">{guide.intro}</p>
      {guide.sections.map(({ title, text }) => (
        <section key={title} className="card guide-section">
          <h3>{title}</h3>
          <p>{text}</p>
        </section>
      ))}
      <div className="modal-actions">
        <button type="button" className="button primary" data-first onClick={close}>
          Entendido
        </button>
      </div>
    </Modal>
  );
}

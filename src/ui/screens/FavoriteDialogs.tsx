import { useMemo } from "react";
import { BOTH_MISSING, ENGINE_MISSING, ROM_MISSING } from "../../contract/status.ts";
import { useLanguage } from "../../i18n/use-language.ts";
import type { OfflineNotice } from "../app-state.ts";
import { PENDING } from "../data/games.ts";
import { Acknowledge } from "../elements/Acknowledge.tsx";
import { AsIs } from "../elements/AsIs.tsx";
import { Facts } from "../elements/Facts.tsx";
import { Modal } from "../elements/Modal.tsx";
import { installerButtonHint, installerFor } from "../installers/targets.ts";
import { type FavoriteEntry, favoriteEntries, isOnlineFavorite } from "../library/favorites.ts";
import { statusLabel } from "../library/status.ts";
import { useActions, useApp } from "../use-app.ts";
import { FavoriteCard } from "./FavoriteCard.tsx";
import { PlayButton } from "./PlayButton.tsx";
import { Status } from "./Status.tsx";

/** The dialogs of the home page. On other pages they are hidden until the player returns. */
export function FavoriteDialogs() {
  const state = useApp(
    "homeFavorites",
    "librarySystemCards",
    "gamesBySystem",
    "statusMap",
    "selectedFavoriteKey",
    "allFavoritesOpen",
    "favoriteOfflineNotice",
  );
  const entries = useMemo(() => favoriteEntries(state), [state]);
  const selected = entries.find(({ key }) => key === state.selectedFavoriteKey);
  return (
    <>
      {selected && <FavoriteDetail entry={selected} />}
      {state.allFavoritesOpen && <AllFavorites entries={entries} />}
      {state.favoriteOfflineNotice && <OfflineDialog notice={state.favoriteOfflineNotice} />}
    </>
  );
}

function FavoriteDetail({ entry }: { entry: FavoriteEntry }) {
  const { t } = useLanguage();
  const { launchFavorite, enterFavoriteRoom, removeFavorite, set } = useActions();
  return (
    <Modal
      layerClass="nebrix-home-modal-backdrop-v1"
      className="nebrix-home-favorite-modal-v1"
      name="Detalle del favorito"
      kicker={entry.system.name}
      title={<AsIs>{entry.game.title}</AsIs>}
      closeButton="Cerrar"
      outside="press"
      onClose={() => set({ selectedFavoriteKey: "" })}
    >
      <Facts
        rows={[
          ["Motor", entry.engine],
          ["Estado", <Status key="status" label={entry.status || PENDING} />],
        ]}
      />
      <div className="modal-actions">
        <PlayButton
          gameId={entry.game.id}
          text={t("global.common.playOffline", "Jugar offline")}
          onPlay={() => launchFavorite(entry)}
        />
        {isOnlineFavorite(entry) && (
          <button type="button" className="button secondary" onClick={() => enterFavoriteRoom(entry)}>
            Entrar a sala Online
          </button>
        )}
        <button type="button" className="button danger" onClick={() => removeFavorite(entry)}>
          Quitar de favoritos
        </button>
      </div>
    </Modal>
  );
}

function AllFavorites({ entries }: { entries: readonly FavoriteEntry[] }) {
  const { set } = useActions();
  return (
    <Modal
      layerClass="nebrix-home-modal-backdrop-v1"
      className="nebrix-home-all-favorites-v1"
      wide
      name="Todos los favoritos"
      kicker="Biblioteca"
      title="Todos mis favoritos"
      closeButton="Cerrar"
      outside="press"
      onClose={() => set({ allFavoritesOpen: false })}
    >
      <div className="favorite-grid">
        {entries.map(entry => (
          <FavoriteCard
            key={entry.key}
            entry={entry}
            onOpen={() => set({ allFavoritesOpen: false, selectedFavoriteKey: entry.key })}
          />
        ))}
      </div>
    </Modal>
  );
}

const missing = new Map([
  [ROM_MISSING, ["Falta la ROM del juego.", "Nebrix no encontró una ROM válida para este favorito."]],
  [
    ENGINE_MISSING,
    [
      "Falta el motor de emulación.",
      "La ROM está detectada, pero el motor necesario para iniciar el juego offline no está disponible.",
    ],
  ],
  [
    BOTH_MISSING,
    [
      "Faltan la ROM y el motor de emulación.",
      "Los dos elementos necesarios para iniciar este juego offline todavía están pendientes.",
    ],
  ],
]);

function OfflineDialog({ notice }: { notice: OfflineNotice }) {
  const { t } = useLanguage();
  const { set, dispatchInstallerFor } = useActions();
  const close = () => set({ favoriteOfflineNotice: null });
  const installable = notice.status !== ROM_MISSING && installerFor(notice) !== undefined;
  const [what, why] = missing.get(notice.status) ?? missing.get(BOTH_MISSING) ?? [];
  return (
    <Modal
      layerClass="nebrix-home-offline-notice-backdrop-v3"
      kicker="JUEGO OFFLINE NO DISPONIBLE"
      title="Este favorito todavía no puede iniciarse."
      closeButton="Cerrar"
      outside="press"
      onClose={close}
    >
      <p className="soft">Nebrix detectó que todavía falta un elemento necesario para jugar offline.</p>
      <Facts
        rows={[
          ["JUEGO", <AsIs key="game">{notice.gameTitle}</AsIs>],
          ["SISTEMA", notice.systemName],
          ["ESTADO", <Status key="status" label={notice.status} text={statusLabel(t, notice.status)} />],
        ]}
      />
      <div className="callout">
        <strong>{what}</strong>
        <p>{why}</p>
        <small>Cuando el estado sea Disponible, podrás volver a usar Jugar offline.</small>
      </div>
      {installable ? (
        <div className="modal-actions">
          <button
            type="button"
            className="button primary"
            data-first
            title={installerButtonHint(notice)}
            onClick={() => {
              close();
              dispatchInstallerFor(notice);
            }}
          >
            {t("global.common.installEmulator", "Instalar emulador")}
          </button>
          <button type="button" className="button secondary" onClick={close}>
            Entendido
          </button>
        </div>
      ) : (
        <Acknowledge onClick={close} />
      )}
    </Modal>
  );
}

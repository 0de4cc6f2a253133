import { memo, useMemo } from "react";
import type { GameRow } from "../data/games.ts";
import { AsIs } from "../elements/AsIs.tsx";
import { classes } from "../elements/classes.ts";
import { Icon } from "../elements/Icon.tsx";
import { gameArtUrl } from "../library/cards.ts";
import { favoriteEntries, favoriteKey } from "../library/favorites.ts";
import { artBackground, systemStyle } from "../screens/game-art.ts";
import { useActions, useApp } from "../use-app.ts";
import { counted } from "./LobbyHome.tsx";
import { gamesOf, hasRoom, type LobbyGame, type LobbySystem } from "./lobby.ts";
import { Nothing } from "./Marks.tsx";
import { SearchField } from "./SearchField.tsx";

interface SystemViewProps {
  system: LobbySystem;
  query: string;
  setQuery: (text: string) => void;
  onOpenRoom: (wanted: LobbyGame) => void;
  onBack: () => void;
}

export function LobbySystemView({ system, query, setQuery, onOpenRoom, onBack }: SystemViewProps) {
  const { toggleFavorite, removeFavorite } = useActions();
  const state = useApp("homeFavorites", "librarySystemCards", "gamesBySystem", "statusMap");
  const favorites = useMemo(() => new Map(favoriteEntries(state).map(entry => [entry.key, entry])), [state]);
  const games = useMemo(() => gamesOf(system, query), [system, query]);
  const { id, symbol, group, name, card } = system;

  function toggle(game: GameRow): void {
    const favorite = favorites.get(favoriteKey(card.id, game.id));
    if (favorite) removeFavorite(favorite);
    else toggleFavorite(id, game.id);
  }

  return (
    <>
      <nav>
        <button type="button" className="button ghost lobby-back" onClick={onBack}>
          <span aria-hidden="true">←</span> Volver a Salas Online
        </button>
      </nav>
      <header className="lobby-head system-head" style={systemStyle(id)}>
        <span className="system-symbol" aria-hidden="true">
          {symbol}
        </span>
        <div>
          <p className="kicker">{group}</p>
          <h1>{name}</h1>
          <p className="soft">Explora sus juegos y encuentra la sala que quieres jugar.</p>
        </div>
        <SearchField placeholder={`Buscar juego en ${name}...`} value={query} onChange={setQuery} />
      </header>
      <section className="lobby-section" aria-labelledby="lobby-catalogue">
        <header>
          <div>
            <p className="kicker">CATÁLOGO</p>
            <h2 id="lobby-catalogue">Juegos de {name}</h2>
          </div>
          <span className="soft">{counted(games.length, "juego")}</span>
        </header>
        {games.length > 0 ? (
          <div className="lobby-games">
            {games.map(game => (
              <GameCard
                key={game.id || game.title}
                system={system}
                game={game}
                favorite={favorites.has(favoriteKey(card.id, game.id))}
                onOpen={onOpenRoom}
                onToggle={toggle}
              />
            ))}
          </div>
        ) : (
          <Nothing
            sign="◇"
            title={query ? "No encontramos ese juego" : "No hay juegos para mostrar"}
            text={
              query
                ? "Prueba con otro nombre dentro de este sistema."
                : "Cuando haya juegos en el catálogo aparecerán aquí."
            }
          />
        )}
      </section>
    </>
  );
}

interface GameCardProps extends LobbyGame {
  favorite: boolean;
  onOpen: (wanted: LobbyGame) => void;
  onToggle: (game: GameRow) => void;
}

function GameCard({ system, game, favorite, onOpen, onToggle }: GameCardProps) {
  const open = hasRoom({ system, game });
  const title = game.title || game.id || "Juego";
  const star = favorite ? "Quitar de favoritos" : "Marcar como favorito";
  return (
    <article className={classes("card lobby-game", !open && "closed")}>
      <GameCover systemId={system.id} title={title} picture={gameArtUrl(system.card, game)} />
      <div className="info">
        <span className="kicker">{system.name}</span>
        {open ? (
          <button type="button" className="title" onClick={() => onOpen({ system, game })}>
            <AsIs>{title}</AsIs>
          </button>
        ) : (
          <AsIs as="strong" className="title">
            {title}
          </AsIs>
        )}
        <span className="soft">{game.genre || "Juego"}</span>
        <span className="enter">{open ? "ENTRAR A LA SALA" : "SALA EN PREPARACIÓN"}</span>
      </div>
      {open && (
        <button
          type="button"
          className="button icon-only star"
          aria-label={star}
          aria-pressed={favorite}
          title={star}
          onClick={() => onToggle(game)}
        >
          <Icon name="star" filled={favorite} />
        </button>
      )}
    </article>
  );
}

const GameCover = memo(function GameCover(props: { systemId: string; title: string; picture: string }) {
  const { systemId, title, picture } = props;
  return (
    <span className="cover" style={artBackground(systemId, title, picture)}>
      <AsIs aria-hidden="true">{[...title].slice(0, 2).join("").toUpperCase()}</AsIs>
    </span>
  );
});

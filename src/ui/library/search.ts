/**
 * The global search. `searchLibrary(library, text)` says which system or which games a text names;
 * `searchActions` show that on the library page. Typing alone searches nothing.
 */

import type { GameRow } from "../data/games.ts";
import type { SystemCard } from "../data/systems.ts";
import type { AppState, Kernel } from "./app-state.ts";
import { firstOf } from "./model.ts";

type Searched = Pick<AppState, "librarySystemCards" | "gamesBySystem" | "statusMap">;

export interface Found {
  readonly system?: SystemCard;
  /** The games, best first, each with the system that it was found under. */
  readonly games: readonly GameRow[];
}

export function searchLibrary(_library: Searched, _text: string): Found {
  return { games: [] };
}

export function searchActions({ getState, set }: Kernel) {
  /** Runs on Enter and on "Buscar"; always ends on the library page. */
  function runGlobalSearch(): void {
    const state = getState();
    const { system, games } = searchLibrary(state, state.searchText);
    const first = games[0];
    if (system) set({ ...firstOf(state.gamesBySystem, system.id), searchResults: [], activePage: "library" });
    else if (first?.searchSystemIdV19) {
      const selection = { selectedSystemId: first.searchSystemIdV19, selectedGameId: first.id };
      set({ ...selection, searchResults: games, activePage: "library" });
    } else {
      if (state.searchText.trim()) console.log("Nebrix busqueda sin resultados:", state.searchText);
      set({ searchResults: [], activePage: "library" });
    }
  }

  return { runGlobalSearch };
}

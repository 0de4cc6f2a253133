/** What a system card and the preview of a game say: labels, badges, picture and counts. */

import { cleanKey, compactKey } from "../../common/text.ts";
import type { GameRow } from "../data/games.ts";
import { type SystemCard, type SystemLabel, systemAliasMap, systemTagTable } from "../data/systems.ts";

const OFFLINE = new Set(["wii", "wiiu", "nds", "nintendods", "n3ds", "3ds", "nintendo3ds"]);

/** The tag and subtitle that the library shows for a system. */
export function systemDisplayInfo(card: SystemCard): SystemLabel {
  for (const name of [card.id, card.folder, card.name, card.tag]) {
    const label = systemTagTable.get(systemAliasMap.get(cleanKey(name)) ?? "");
    if (label) return label;
  }
  return { tag: card.tag || card.id.toUpperCase(), subtitle: card.subtitle };
}

/** Systems without online rooms carry the badge "(Offline)". */
export function isOfflineSystem(card: SystemCard): boolean {
  return [card.id, card.name, card.tag, card.folder].some(name => OFFLINE.has(cleanKey(name)));
}

/** Whether the preview offers "Xenia Manager". */
export function isXbox360Selection(card: SystemCard | undefined, game: GameRow | undefined): boolean {
  const names = [card?.id, card?.name, game?.systemId, game?.systemName, game?.engineId, game?.engineName];
  return cleanKey(names.join(" ")).includes("xbox360");
}

/** The address of a game's picture; empty when there can be none. */
export function gameArtUrl(card: SystemCard | undefined, game: GameRow | undefined): string {
  const own = game?.image?.trim();
  // The page's own pictures stand beside it, and it may have been opened from any folder.
  if (own) return own.replace(/^\//, "./");
  const system = (game?.searchSystemIdV19 || game?.systemId || card?.id || "").trim();
  const id = game?.id.trim();
  if (!system || !id) return "";
  try {
    return `nebrix-gameart://local/${encodeURIComponent(system)}/${encodeURIComponent(id)}.webp`;
  } catch {
    // Half a surrogate pair cannot stand in an address.
    return "";
  }
}

/** The systems that the licences speak of: those of the library, each name once. */
export function coveredSystems(cards: readonly SystemCard[]): readonly SystemCard[] {
  const byName = new Map<string, SystemCard>();
  for (const card of cards) {
    const key = compactKey(card.name || card.id);
    if (key && !byName.has(key)) byName.set(key, card);
  }
  return [...byName.values()];
}

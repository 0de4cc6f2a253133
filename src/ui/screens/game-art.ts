import type { CSSProperties } from "react";
import { placeholderArt, systemColor } from "../../common/placeholder-art.ts";

/**
 * The drawn card of a game, as a background. Under a game's own picture it shows through where that is
 * missing, so that there is never a broken image.
 */
export function artBackground(systemId: string, title: string, ownPicture = ""): CSSProperties {
  const drawn = `data:image/svg+xml,${encodeURIComponent(placeholderArt({ systemId, title }))}`;
  const layers = [...(ownPicture ? [ownPicture] : []), drawn].map(address => `url("${address}")`);
  return { backgroundImage: layers.join(", ") };
}

/** Hands a system's colour to the stylesheet. */
export const systemStyle = (systemId: string): CSSProperties =>
  ({ "--system": systemColor(systemId) }) as CSSProperties;

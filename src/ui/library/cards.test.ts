import { expect, it } from "vitest";
import { librarySystems } from "../data/systems.ts";
import { gameArtUrl } from "./cards.ts";

it.each([
  [{ id: "kof 2002" }, "nebrix-gameart://local/arcade/kof%202002.webp"],
  [{ id: "sf2", searchSystemIdV19: "SNES" }, "nebrix-gameart://local/SNES/sf2.webp"],
  [{ id: "kof2002", image: " /games/kof2002/featured_art.png" }, "./games/kof2002/featured_art.png"],
  [{ id: "\ud800" }, ""],
])("the picture of %j is %s", (game, address) => {
  expect(gameArtUrl(librarySystems[0], { title: "", genre: "", status: "", ...game })).toBe(address);
});

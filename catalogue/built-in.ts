import { parseGames, readSource } from "./read.ts";

/**
 * What the window knows of the catalogue by itself, without asking the main process. The page cannot read files:
 * its build puts the values of these constants in place of this module.
 */
export const playStation2 = gamesOf("PS2");
export const nintendo3ds = gamesOf("N3DS");
function gamesOf(system: string) {
  return parseGames(readSource(`systems/${system}.txt`), []).map(
    ({ id, title, genre, files: [file = ""] }) => ({
      id,
      title,
      genre,
      file,
    }),
  );
}

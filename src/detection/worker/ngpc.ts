import { type Fields, listOf, textOf } from "../../common/read.ts";
import { extensionOf, fold, lastComponent, toWords, withoutGroups } from "../../common/text.ts";
import { type Finder, keySearch, type Listing } from "./search.ts";

/** The file types of the Neo Geo Pocket Color, the preferred one first. */
const TYPES = [".ngc", ".ngp", ".ngpc", ".npc"];

export function isNgpcGame(game: Fields): boolean {
  const { id, systemId, system, systemName, platform, folder } = game;
  if (textOf(id).toLowerCase().startsWith("ngpc_")) return true;
  return [id, systemId, system, systemName, platform, folder].some(value =>
    /neo geo pocket color|neogeopocketcolor|(?:^|\s)ngpc(?:$|[\s_])/.test(textOf(value).toLowerCase()),
  );
}

/** Finds the file that carries one of the game's names in full. */
export function ngpcFinder({ files }: Listing): Finder {
  const { compare } = new Intl.Collator("en", { sensitivity: "base" });
  const roms = files
    .map(path => ({ path, type: TYPES.indexOf(extensionOf(path)) }))
    .filter(({ type }) => type >= 0)
    .sort((left, right) => left.type - right.type || compare(left.path, right.path));
  const byName = keySearch(roms.map(({ path }, place) => [ngpcKey(lastComponent(path)), place]));

  return game => {
    const { fileName, romName, title, name, filePath } = game;
    const names = [fileName, romName, title, name, lastComponent(textOf(filePath))];
    const keys = [...names, ...listOf(game.requiredFiles), ...listOf(game.aliases)].map(ngpcKey);
    return roms[byName(keys.filter(Boolean))]?.path ?? null;
  };
}

function ngpcKey(value: unknown): string {
  const name = fold(value).replace(/\.(?:ngc|ngp|ngpc|npc)$/, " ");
  return toWords(withoutGroups(name).replaceAll("&", " and "));
}

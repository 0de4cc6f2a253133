import { type Fields, listOf, textOf } from "../../common/read.ts";
import { SYSTEM_FILES } from "../../common/system-folders.ts";
import { extensionOf, fold, lastComponent, toWords, withoutGroups } from "../../common/text.ts";
import { type Finder, keySearch, type Listing } from "./search.ts";

const TYPES: readonly string[] = SYSTEM_FILES.ngpc;

export function isNgpcGame(game: Fields): boolean {
  const { id, systemId, system, systemName, platform, folder } = game;
  if (textOf(id).toLowerCase().startsWith("ngpc_")) return true;
  return [id, systemId, system, systemName, platform, folder].some(value =>
    /neo geo pocket color|neogeopocketcolor|(?:^|\s)ngpc(?:$|[\s_])/.test(textOf(value).toLowerCase()),
  );
}

/** Finds the file that carries one of the game's names in full. */
export function ngpcFinder({ files }: Listing): Finder {
  const roms = ngpcRoms(files.map(({ path }) => path));
  const byName = keySearch(roms.map(({ name }, place) => [name, place]));
  return game => roms[byName(ngpcNames(game))]?.path ?? null;
}

/** The system's files, the preferred ones first, with the name that each of them carries. */
export function ngpcRoms(files: readonly string[]): { path: string; name: string }[] {
  const { compare } = new Intl.Collator("en", { sensitivity: "base" });
  return files
    .map(path => ({ path, type: TYPES.indexOf(extensionOf(path)), name: ngpcKey(lastComponent(path)) }))
    .filter(({ type }) => type >= 0)
    .sort((left, right) => left.type - right.type || compare(left.path, right.path));
}

export function ngpcNames(game: Fields): string[] {
  const { fileName, romName, title, name, filePath } = game;
  const names = [fileName, romName, title, name, lastComponent(textOf(filePath))];
  return [...names, ...listOf(game.requiredFiles), ...listOf(game.aliases)].map(ngpcKey).filter(Boolean);
}

function ngpcKey(value: unknown): string {
  const name = fold(value).replace(/\.(?:ngc|ngp|ngpc|npc)$/, " ");
  return toWords(withoutGroups(name).replaceAll("&", " and "));
}

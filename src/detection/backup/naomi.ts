import { isAbsolute, join, resolve } from "node:path";
import { type Fields, textOf, textsOf } from "../../common/read.ts";
import { extensionOf, lastComponent } from "../../common/text.ts";
import { entriesOf, isFile, isFolder } from "../../system/folders.ts";
import { chosenFolders } from "../../system/rom-folders.ts";
import { SYSTEMS } from "../../systems/systems.ts";

/** The folder of the Naomi 2 games, also when it does not exist. */
export function naomi2Folder(system: Fields, root: string): string {
  return existingFolders("naomi2", system, root)[0] ?? join(root, "Roms", "Naomi2");
}

/** Every folder in which Naomi games may lie. */
export function naomiFolders(system: Fields, root: string): string[] {
  return existingFolders("naomi", system, root);
}

/** The user's folders, then the catalogue's own, then the internal ones. */
function existingFolders(kind: "naomi" | "naomi2", system: Fields, root: string): string[] {
  const chosen = chosenFolders(kind, root);
  const own = textOf(system.folder);
  const internal = SYSTEMS[kind].folders.map(name => join("Roms", name));
  const folders = [...chosen, ...(own && !isAbsolute(own) ? [own] : []), ...internal];
  return folders.map(folder => resolve(root, folder)).filter(isFolder);
}

/** The file of a Naomi game: one that it names, or the first CHD in a folder that it names. */
export function findNaomiFile(game: Fields, folders: readonly string[]): string | undefined {
  const names = ["requiredFiles", "requiredFile", "launchFile", "romFile", "file"].flatMap(field =>
    textsOf(game[field]).map(name => name.trim()),
  );
  const places = (name: string) => folders.map(folder => join(folder, lastComponent(name)));
  const named = names.flatMap(name => (isAbsolute(name) ? [name, ...places(name)] : places(name)));
  const discs = names.filter(name => extensionOf(name) === "").flatMap(places);
  const found = [...discs.map(firstDisc), ...named.map(path => (isFile(path) ? path : firstDisc(path)))];
  return found.find(Boolean);
}

function firstDisc(folder: string): string | undefined {
  return entriesOf(folder)?.find(({ kind, name }) => kind === "file" && extensionOf(name) === ".chd")?.path;
}

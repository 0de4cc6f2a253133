import { join } from "node:path";
import { biosFolder } from "./bios.ts";

/** The folders in which players put MAME's BIOS sets. If a set is in both, the first one counts. */
export function mameBiosFolders(root: string): [own: string, neoGeo: string] {
  return [biosFolder("arcade", root), join(root, "Bios", "NeoGeo")];
}

import { emulatorOf, type InstalledEmulator } from "../system/installed-emulator.ts";
import type { SystemKind } from "../systems/systems.ts";

/** What plays a system here, and how it is given a game. */
export interface Emulator extends InstalledEmulator {
  args: (file: string) => string[];
  /** What the emulator finds in `NEBRIX_ROOT`. */
  root?: string;
}

/** RetroArch with the system's core. Whether it fills the screen is left to its own settings. */
export function retroArch(kind: SystemKind, root: string): Emulator {
  const found = emulatorOf(kind, root);
  return { ...found, args: file => ["-L", found.core ?? "", file] };
}

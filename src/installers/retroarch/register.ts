import type { Program } from "../../system/program.ts";
import { registerInstaller } from "../installer.ts";
import { consoleInstaller, nintendo64, playStation, saturn, superNintendo } from "./consoles.ts";
import { gameBoy, gameBoyAdvance, gameBoyInstaller } from "./game-boy.ts";
import { genesisInstaller } from "./genesis.ts";
import { masterSystemInstaller } from "./master-system.ts";
import { nesInstaller } from "./nes.ts";
import { type RetroArchRelease, retroArch } from "./release.ts";
import { atari, pcEngine, twoSystemsInstaller } from "./two-systems.ts";

/** The installers that add a core to the shared RetroArch, and RetroArch itself where it is missing. */
export function registerRetroArchInstallers(program: Program, release: RetroArchRelease = retroArch): void {
  const { root } = program;
  const installers = [
    ...[superNintendo, saturn, playStation, nintendo64].map(member =>
      consoleInstaller(member, root, release),
    ),
    ...[pcEngine, atari].map(wanted => twoSystemsInstaller(wanted, root, release)),
    ...[gameBoy, gameBoyAdvance].map(member => gameBoyInstaller(member, root, release)),
    masterSystemInstaller(root, release),
    genesisInstaller(root, release),
    nesInstaller(root, release),
  ];
  for (const installer of installers) registerInstaller(program, installer);
}

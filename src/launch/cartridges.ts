import type { Fields } from "../common/read.ts";
import { retroArch } from "./emulators.ts";
import type { Outcome } from "./launcher.ts";
import { n64Messages, snesHackMessages, snesMessages, storedNesMessages } from "./messages.ts";
import { rawImage } from "./nes.ts";
import { gameLines, launchStored, type Run, romLines, type StoredSystem } from "./stored-game.ts";

/** Starts games of the consoles with cartridges that RetroArch plays. */
export function launchCartridge(console: keyof typeof CONSOLES, payload: Fields): Outcome {
  return launchStored(CONSOLES[console], payload);
}

const CONSOLES = {
  snesHack: {
    kind: "sneshack",
    title: "SNES HACK",
    gameId: /^sneshack/i,
    onlyNamed: true,
    partOfTitle: 3,
    emulator: retroArch("bsnes_mercury_balanced_libretro.dll"),
    answer: romPath => ({ romPath, routeFreeLaunch: true }),
    messages: snesHackMessages,
    log: {
      file: "last_launch_snes_hack_ruta_libre_v2.txt",
      refused: "last_launch_snes_hack_ruta_libre_v2_error.txt",
      header: "NEBRIX SNES HACK LAUNCH RUTA LIBRE V2",
      lines,
    },
  },
  n64: {
    kind: "n64",
    title: "Nintendo 64",
    partOfTitle: 4,
    emulator: retroArch("mupen64plus_next_libretro.dll"),
    answer: romPath => ({ romPath, routeFreeLaunch: true }),
    messages: n64Messages,
    log: {
      file: "last_launch_n64_ruta_libre_v3.txt",
      refused: "last_launch_n64_ruta_libre_v3_error.txt",
      header: "NEBRIX N64 LAUNCH RUTA LIBRE V3",
      lines,
    },
  },
  snes: {
    kind: "snes",
    title: "SNES",
    partOfTitle: 5,
    emulator: retroArch("bsnes_mercury_balanced_libretro.dll"),
    answer: () => ({ fastLaunch: true, earlyFastLaunch: true }),
    messages: snesMessages,
    log: {
      file: "last_launch_snes_early_fast_v79.txt",
      refused: "last_launch_snes_early_fast_v79_error.txt",
      header: "NEBRIX SNES EARLY FAST LAUNCH V79",
      lines,
    },
  },
  nes: {
    kind: "nes",
    title: "el juego seleccionado",
    partOfTitle: 5,
    route: { bareText: true },
    alsoInternal: true,
    emulator: retroArch("fceumm_libretro.dll"),
    image: rawImage,
    answer: () => ({ fastLaunch: true, earlyFastLaunch: true }),
    messages: storedNesMessages,
    log: {
      file: "last_launch_nes_early_fast_v72.txt",
      refused: "last_launch_nes_early_fast_v72_error.txt",
      header: "NEBRIX NES EARLY FAST LAUNCH V72",
      lines: run => [
        ...gameLines(run),
        ...emulatorLines(run),
        `foundFile estado: ${run.stored}`,
        `ROM final enviada: ${run.file}`,
        "Ruta libre: usa rom_status/foundFile real; no ruta externa fija.",
      ],
    },
  },
} satisfies Record<string, StoredSystem>;

function lines(run: Run): string[] {
  return [...gameLines(run), ...romLines(run), ...emulatorLines(run)];
}

function emulatorLines({ emulator }: Run): string[] {
  return [`Exe: ${emulator.exe}`, `Core: ${emulator.core}`];
}

import { errorText, type Fields, recordOf } from "../common/read.ts";
import { shareFiles } from "../system/json.ts";
import type { Program } from "../system/program.ts";
import { nebrixAtari2600RutaActivaAvisoRapidoV1 } from "./atari2600.ts";
import { nebrixAtari7800LaunchDedicatedV1 } from "./atari7800.ts";
import { launchCartridge } from "./cartridges.ts";
import { findInCatalogue, startFromCatalogue } from "./catalogue-launch.ts";
import { launchGameCube, launchWii } from "./dolphin.ts";
import { launchHandheld } from "./handhelds.ts";
import { answered, type LaunchResult, type Outcome, refuse } from "./launcher.ts";
import { nebrixMameFastLaunchFromPayloadV7 } from "./mame.ts";
import { fill, xbox360Messages, xboxMessages } from "./messages.ts";
import { launchNaomi } from "./naomi.ts";
import { nebrixNaomi2LaunchDedicatedV1 } from "./naomi2.ts";
import { v50abLaunchNgpcAres } from "./ngpc.ts";
import { nebrixPcEngineLaunchDedicatedV1, nebrixSuperGrafxLaunchDedicatedV1 } from "./pc-engine.ts";
import { launchPs1 } from "./platforms/ps1.ts";
import { launchPs2 } from "./platforms/ps2.ts";
import { launchPs3 } from "./platforms/ps3.ts";
import { launchPsp } from "./platforms/psp.ts";
import { nebrixGbcYellowLaunchV1 } from "./pokemon-yellow.ts";
import { nebrixLaunchPreflightGlobalV3B } from "./preflight.ts";
import { nebrixSaturnLaunchDedicatedV1 } from "./saturn.ts";
import { launchSega } from "./sega.ts";
import { launchNes } from "./stored-nes.ts";
import { launchWiiU } from "./wiiu.ts";
import { launchWonderSwan } from "./wonderswan.ts";
import { nebrixWscLaunchDirectV1 } from "./wonderswan-color.ts";
import { nebrixXboxClassicLaunchV3 } from "./xbox.ts";
import { nebrixXbox360LaunchDirectV1 } from "./xbox360.ts";

/** Answers the window's wish to play. No emulator is waited for. */
export function registerLaunchGame({ handle }: Program): void {
  handle("launch-game", payload => launchGame(recordOf(payload)));
}

export async function launchGame(request: Fields): Promise<LaunchResult> {
  const found = shareFiles(() => {
    const outcome = ask(CHAIN, request);
    return outcome.handled ? outcome.result : findInCatalogue(outcome.payload ?? request);
  });
  return "ok" in found ? found : startFromCatalogue(found);
}

/** One launcher's place in the order in which they are asked. */
export interface Step {
  name: string;
  launch: (payload: Fields) => Outcome;
  /** The answer when the launcher fails. Without it the whole request fails. */
  failed?: (error: unknown) => LaunchResult;
}

/** The launchers whose failures are answered in their own words. */
const DEDICATED: readonly Step[] = [
  { name: "Naomi 2", launch: payload => answered(nebrixNaomi2LaunchDedicatedV1(payload)) },
  { name: "Game Boy Color, single title", launch: payload => answered(nebrixGbcYellowLaunchV1(payload)) },
  { name: "Atari 7800", launch: payload => answered(nebrixAtari7800LaunchDedicatedV1(payload)) },
  { name: "Saturn", launch: payload => answered(nebrixSaturnLaunchDedicatedV1(payload)) },
  { name: "WonderSwan", launch: launchWonderSwan },
  { name: "WonderSwan Color", launch: payload => answered(nebrixWscLaunchDirectV1(payload)) },
  { name: "Neo Geo Pocket Color", launch: payload => answered(v50abLaunchNgpcAres(payload)) },
];

/**
 * Who is asked, and in which order. The first launcher that claims a request answers it, whatever the
 * outcome. Those before the preflight judge for themselves whether a game can be played; those after it see
 * only what the last detection found, with the game's file. What nobody claims is left to the catalogue.
 */
const CHAIN: readonly Step[] = [
  { name: "Naomi", launch: launchNaomi },
  { name: "SuperGrafx", launch: payload => answered(nebrixSuperGrafxLaunchDedicatedV1(payload)) },
  { name: "PC Engine", launch: payload => answered(nebrixPcEngineLaunchDedicatedV1(payload)) },
  { name: "PlayStation 3", launch: launchPs3 },
  { name: "PlayStation Portable", launch: launchPsp },
  { name: "PlayStation 2", launch: launchPs2 },
  { name: "PlayStation", launch: launchPs1 },
  { name: "Dreamcast", launch: payload => launchSega("dreamcast", payload) },
  { name: "Sega CD", launch: payload => launchSega("segacd", payload) },
  { name: "Genesis", launch: payload => launchSega("genesis", payload) },
  { name: "Master System", launch: payload => launchSega("mastersystem", payload) },
  { name: "Game Gear", launch: payload => launchSega("gamegear", payload) },
  { name: "Atari 2600", launch: nebrixAtari2600RutaActivaAvisoRapidoV1 },
  { name: "MAME", launch: payload => answered(nebrixMameFastLaunchFromPayloadV7(payload)) },
  { name: "Preflight", launch: nebrixLaunchPreflightGlobalV3B },
  {
    name: "Xbox",
    launch: nebrixXboxClassicLaunchV3,
    failed: error => refuse(fill(xboxMessages.failed, { reason: errorText(error) })),
  },
  { name: "Nintendo DS", launch: payload => launchHandheld("nds", payload) },
  { name: "Game Boy Advance", launch: payload => launchHandheld("gba", payload) },
  { name: "Game Boy Color", launch: payload => launchHandheld("gbc", payload) },
  { name: "Game Boy", launch: payload => launchHandheld("gb", payload) },
  { name: "Wii U", launch: launchWiiU },
  { name: "Wii", launch: launchWii },
  { name: "GameCube", launch: launchGameCube },
  { name: "SNES hacks", launch: payload => launchCartridge("snesHack", payload) },
  {
    name: "Xbox 360",
    launch: payload => answered(nebrixXbox360LaunchDirectV1(payload)),
    failed: error => refuse(fill(xbox360Messages.failed, { reason: errorText(error) })),
  },
  { name: "Dedicated launchers", launch: payload => ask(DEDICATED, payload), failed: dedicatedFailed },
  { name: "Nintendo 64", launch: payload => launchCartridge("n64", payload) },
  { name: "SNES", launch: payload => launchCartridge("snes", payload) },
  { name: "NES", launch: launchNes },
];

function dedicatedFailed(error: unknown): LaunchResult {
  console.error("V68C NGPC Ares error:", error);
  const message = errorText(error);
  return refuse(message, { error: message });
}

/** Offers a request to each launcher in turn, with the payload as the ones before it have left it. */
export function ask(steps: readonly Step[], request: Fields): Outcome {
  let payload = request;
  for (const { launch, failed } of steps) {
    const outcome = attempt(() => launch(payload), failed);
    if (outcome.handled) return outcome;
    payload = outcome.payload ?? payload;
  }
  return { handled: false, payload };
}

function attempt(run: () => Outcome, failed: Step["failed"]): Outcome {
  try {
    return run();
  } catch (error) {
    if (failed) return answered(failed(error));
    throw error;
  }
}

/**
 * Advice on how to play a game: `openSystemGuide(record)` shows the guide of its system, or an alert about what
 * no guide covers. `hasRecommendation(record)` tells whether there is either.
 */

import type { Kernel, SystemGuide } from "../library/app-state.ts";
import { emulationAdviceFor } from "./advice.ts";
import { arcade, atomiswave, naomi, naomi2 } from "./arcade.ts";
import { holds } from "./clauses.ts";
import * as consoles from "./consoles.ts";
import * as handhelds from "./handhelds.ts";
import { ps1, ps2, ps3, psp, psVita } from "./playstation.ts";
import { targets } from "./targets.ts";

type System = keyof typeof targets;

const guides: Readonly<Record<System, SystemGuide>> = {
  ...consoles,
  ...handhelds,
  ...{ arcade, atomiswave, naomi, naomi2 },
  ...{ ps1, ps2, ps3, psp, psVita },
};

export function guideFor(record: object): SystemGuide | undefined {
  const system = (Object.keys(targets) as System[]).find(name => holds(targets[name], record));
  return system && guides[system];
}

export function hasRecommendation(record: object): boolean {
  return guideFor(record) !== undefined || emulationAdviceFor(record) !== "";
}

export function guideActions({ set, alert }: Kernel) {
  function openSystemGuide(record: object): void {
    const guide = guideFor(record);
    if (guide) set({ systemGuideState: guide });
    else showEmulationAdvice(record);
  }

  function showEmulationAdvice(record: object): void {
    const advice = emulationAdviceFor(record);
    if (advice) alert(advice);
  }

  return { openSystemGuide, showEmulationAdvice };
}

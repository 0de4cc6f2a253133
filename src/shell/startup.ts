import { requestChannels } from "../contract/channels.ts";
import type { Program } from "../system/program.ts";
import { registerRouteChannels } from "./routes.ts";
import { registerWindowChannels } from "./window.ts";

/**
 * Registers everything that the window can ask for, in one pass and before any window opens. Features
 * read no user file here: a damaged one must never keep the program from starting.
 */
export function registerFeatures(program: Program): void {
  const registered = new Set<string>();
  const counted: Program = {
    ...program,
    handle(channel, handler) {
      registered.add(channel);
      program.handle(channel, handler);
    },
  };

  registerWindowChannels(counted);
  registerRouteChannels(counted);

  for (const channel of requestChannels) {
    if (!registered.has(channel)) program.handle(channel, () => NOT_BUILT);
  }
}

const NOT_BUILT = {
  ok: false,
  message: "Esta función todavía no está disponible en esta versión de Nebrix.",
};

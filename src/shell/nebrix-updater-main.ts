import type { App } from "electron";
import { serviceAddress } from "../system/services.ts";
import { createProgram } from "./program.ts";
import { createUpdater } from "./updater.ts";

let updater: ReturnType<typeof createUpdater> | undefined;

/** The updater as a script of its own: the program runs on without it when it cannot be loaded. */
export function registerNebrixUpdaterMainV1({ app }: { app: App }) {
  const service = serviceAddress("updates");
  updater ??= createUpdater({
    app,
    program: createProgram(),
    feed: service ? `${service}/updates/windows/stable/` : "",
    loadClient: async () => (await import("electron-updater")).autoUpdater,
  });
  return updater;
}

import { app } from "electron";
import { recordOf } from "../common/read.ts";

/**
 * Tells the open program of a second start on its root. Windows lets only the program that was started last come
 * forward, and Electron's own lock hands that right on. It does not decide who may run: all installations of a user
 * share it, and a request from the command line has none.
 */
export function onSecondStart(root: string, showWindow: () => void): void {
  app.on("second-instance", (_event, _arguments, _folder, second) => {
    if (recordOf(second).root === root) showWindow();
  });
  app.requestSingleInstanceLock({ root });
}

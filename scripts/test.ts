import { spawnSync } from "node:child_process";
import { provideBrowser } from "../src/host/start.ts";
import { project } from "./build.ts";

/** Each step stands for one way in which a change can be wrong; the first that fails ends the run. */
const steps = ["types", "style", "build", "unit", "e2e"];

if (!provideBrowser()) {
  console.error("The whole-program tests need a browser: install Chromium, Chrome or Edge.");
  process.exit(1);
}
for (const step of steps) {
  const started = Date.now();
  const { status } = spawnSync("npm", ["run", "--silent", step], {
    cwd: project,
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) {
    console.error(`npm test: "${step}" failed.`);
    process.exit(1);
  }
  console.log(`${step}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}

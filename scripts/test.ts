import { spawnSync } from "node:child_process";
import { project } from "./build.ts";

/** Each step finds a different kind of mistake. The first that fails ends the run. */
const steps = ["types", "style", "build", "unit", "e2e"];

for (const step of steps) {
  const started = Date.now();
  // On Windows npm is a script, which only a shell can start.
  const { status } = spawnSync(`npm run --silent ${step}`, { cwd: project, stdio: "inherit", shell: true });
  if (status !== 0) {
    console.error(`npm test: "${step}" failed.${step === "style" ? " `npm run fix` may correct it." : ""}`);
    process.exit(1);
  }
  console.log(`${step}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}

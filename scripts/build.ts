import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

export const project = dirname(dirname(fileURLToPath(import.meta.url)));
/** The complete installation that the build puts together. Everything a user adds to it stays. */
export const installation = join(project, "build", "Nebrix");
/** The bridge for a page that runs in a plain browser. */
export const bridgeScript = join(project, "build", "host", "bridge.js");
const program = join(installation, "DesktopApp");
const stamp = join(project, "build", "stamp");

/** The scripts that must stand in the program folder as files of their own. */
const scripts: Record<string, string> = {
  main: "src/shell/main.ts",
  preload: "src/shell/preload.ts",
  "nebrix-auth-main": "src/shell/nebrix-auth-main.ts",
};

/** What the build reads; a change in any of it makes the last build stale. */
const sources = [
  "src",
  "catalogue",
  "installation",
  "scripts/build.ts",
  "package-lock.json",
  "vite.config.ts",
];

/** Builds the installation unless the last build is still fresh. The bundlers are loaded only when needed. */
export async function build({ force = false } = {}): Promise<void> {
  if (
    !force &&
    existsSync(stamp) &&
    newest(sources.map(name => join(project, name))) < statSync(stamp).mtimeMs
  )
    return;
  const started = new Date();
  rmSync(program, { recursive: true, force: true });
  mkdirSync(program, { recursive: true });
  await Promise.all([buildScripts(), buildInterface(), buildData()]);
  writeFileSync(stamp, "");
  utimesSync(stamp, started, started);
}

async function buildScripts(): Promise<void> {
  const { build: bundle } = await import("esbuild");
  await bundle({
    absWorkingDir: project,
    entryPoints: Object.entries(scripts).map(([out, source]) => ({ in: source, out })),
    outdir: program,
    bundle: true,
    platform: "node",
    format: "cjs",
    target: "node20",
    external: ["electron"],
    sourcemap: "linked",
    logLevel: "error",
  });
  await bundle({
    entryPoints: [join(project, "src/host/bridge.ts")],
    outfile: bridgeScript,
    bundle: true,
    format: "iife",
    logLevel: "error",
  });
  writeFileSync(
    join(program, "package.json"),
    `${JSON.stringify({ name: "Nebrix", main: "main.js" }, null, 2)}\n`,
  );
  const services = { accounts: "", rooms: "", relay: "", updates: "", mamePackage: "" };
  writeFileSync(join(program, "services.json"), `${JSON.stringify(services, null, 2)}\n`);
}

async function buildInterface(): Promise<void> {
  const { build: buildPage } = await import("vite");
  await buildPage({
    root: join(project, "src", "ui"),
    configFile: join(project, "vite.config.ts"),
    build: { outDir: join(program, "dist"), emptyOutDir: true },
    logLevel: "error",
  });
}

async function buildData(): Promise<void> {
  const { buildCatalogue } = await import("../catalogue/build.ts");
  for (const [name, content] of Object.entries(buildCatalogue())) {
    mkdirSync(dirname(join(installation, name)), { recursive: true });
    writeFileSync(join(installation, name), content);
  }
  cpSync(join(project, "installation"), installation, { recursive: true });
}

function newest(paths: string[]): number {
  return Math.max(
    ...paths.map(path => {
      if (!existsSync(path)) return 0;
      const found = statSync(path);
      if (!found.isDirectory()) return found.mtimeMs;
      return Math.max(found.mtimeMs, newest(readdirSync(path).map(name => join(path, name))));
    }),
  );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  await build({ force: true });
  console.log(`Built ${installation}`);
}

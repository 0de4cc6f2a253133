import { cleanKey } from "../src/common/text.ts";
import { problemsOf, type SystemGames } from "./checks.ts";
import { knownGames } from "./known-games.ts";
import { parseGames, parseTable, readSource, type Source, type SourceGame } from "./read.ts";
import { SYSTEMS, type SystemRow } from "./systems.ts";

interface ShippedFiles {
  "Config/games_catalog_v13.json": string;
  "Config/emulators_v12.json": string;
  "Config/retroarch_cores_v33.json": string;
  "Config/known_games_v1.json": string;
}

/** The data files that ship beside the program, made from the sources in this folder. */
export function buildCatalogue(read: (path: string) => Source = readSource): ShippedFiles {
  const problems: string[] = [];
  const emulators = parseTable(read("emulators.txt"), 4, problems).map(
    ([engine = "", name = "", path = "", systems = ""]) => ({ engine, name, path, systems }),
  );
  const cores = parseTable(read("cores.txt"), 2, problems);
  const catalogue = SYSTEMS.map((system): SystemGames => {
    const source = read(`systems/${system.id}.txt`);
    return { system, source: source.name, games: parseGames(source, problems) };
  });

  problems.push(...problemsOf(catalogue), ...engineProblems(emulators));
  if (problems.length > 0) throw new Error(problems.join("\n"));

  const engines = emulators
    .filter(({ engine }) => engine !== "-")
    .map(({ engine, name, path }) => [engine, { name, exe: path }]);
  return {
    "Config/games_catalog_v13.json": toJson({
      version: "v13",
      engines: Object.fromEntries(engines),
      systems: catalogue.map(({ system, games }) => systemRecord(system, games)),
    }),
    "Config/emulators_v12.json": toJson(
      emulators.map(({ name, path, systems }) => ({ name, path, systems })),
    ),
    "Config/retroarch_cores_v33.json": toJson(
      Object.fromEntries(cores.map(([key, core]) => [key, { core }])),
    ),
    "Config/known_games_v1.json": JSON.stringify(
      Object.fromEntries(
        catalogue.flatMap(({ system, games }) => {
          const lines = linesOfTitles(read, system.id);
          if (lines.length === 0) return [];
          const { titles, others, shared } = knownGames(lines, games);
          return [[system.id.toLowerCase(), { titles, others: inBase64(others), shared: inBase64(shared) }]];
        }),
      ),
    ),
  };
}

function linesOfTitles(read: (path: string) => Source, id: string): string[] {
  try {
    return read(`titles/${id}.txt`).text.trim().split("\n");
  } catch {
    return [];
  }
}

function inBase64(numbers: readonly number[]): string {
  return Buffer.from(Uint32Array.from(numbers).buffer).toString("base64");
}

function systemRecord(system: SystemRow, games: SourceGame[]) {
  return {
    systemId: system.id,
    systemName: system.name,
    folder: system.folder,
    defaultEngine: system.engine,
    tag: system.tag,
    games: inOrder(system, games).map(game => gameRecord(system, game)),
  };
}

function gameRecord(system: SystemRow, { id, title, genre, files, aliases, titleIds }: SourceGame) {
  return {
    id,
    title,
    genre,
    requiredFiles: system.sets && files.length === 0 ? [`${id}.zip`] : files,
    ...(aliases.length > 0 && { aliases }),
    ...(titleIds.length > 0 && { titleIds }),
  };
}

function inOrder({ order }: SystemRow, games: SourceGame[]): SourceGame[] {
  if (order === "file") return games;
  const { compare } = new Intl.Collator("es", {
    sensitivity: "base",
    numeric: true,
    ignorePunctuation: order === "letters",
  });
  return games.toSorted((left, right) => compare(left.title, right.title));
}

/** Detection looks a system's emulator up by name; without one it would answer for RetroArch. */
function engineProblems(emulators: { engine: string; name: string }[]): string[] {
  const names = new Set(emulators.map(({ name }) => cleanKey(name)));
  return SYSTEMS.filter(({ engine }) => !names.has(cleanKey(engine))).map(
    ({ name, engine }) => `catalogue/emulators.txt: no emulator has the name that ${name} needs (${engine})`,
  );
}

function toJson(value: unknown): string {
  return `${JSON.stringify(value, null, 2)}\n`;
}

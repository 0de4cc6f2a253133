/**
 * What a failed launch means, read from the words of its message: `isRomMissing`, `isEngineMissingMessage` and
 * `guessEngineFromMessage`. The texts of the launchers and these rules change only together.
 */

import { textsOf } from "../../common/read.ts";
import { cleanKey, fold, spaced } from "../../common/text.ts";
import { type EngineFolderRow, systemEngineFolderTable } from "../data/engines.ts";
import type { GameRow } from "../data/games.ts";
import type { SystemCard } from "../data/systems.ts";

/** A message means a missing game file when it holds all the fragments of one group. */
const ROM_MISSING_FRAGMENTS = [
  ["rom faltante"],
  ["rom", "ya no existe"],
  ["rom", "faltante o vacia"],
  ["archivo detectado", "ya no existe"],
  ["ruta real guardada", "ya no existe"],
  ["archivo iniciable", "ya no existe"],
  ["archivo real", "no existe"],
  ["archivo real", "no encontro"],
  ["estado dice disponible", "no existe"],
  ["rom guardada", "no pertenece", "ruta activa"],
  ["rom encontrada", "no pertenece", "ruta activa"],
  ["estado guardado", "no pertenece", "ruta activa"],
  ["pkg", "licencia", "ya no estan completos"],
];

/** The same said in a system's own words; names and messages are compared as clean keys. */
interface SystemSignal {
  /** One of the names of the game's system is this. */
  readonly is?: readonly string[];
  /** One of them holds this. */
  readonly names?: string;
  /** None of them holds any of these. */
  readonly not?: readonly string[];
  readonly says: readonly string[];
  readonly saysOneOf?: readonly string[];
  readonly never?: string;
}

const SIGNALS: readonly SystemSignal[] = [
  {
    names: "naomi",
    not: ["naomi2", "atomiswave", "dreamcast"],
    says: ["naomi", "romnoencontrada", "actualizarlista"],
  },
  {
    names: "atomiswave",
    says: ["atomiswave", "noexistelaromatomiswave", "rutasactivas"],
    saysOneOf: ["configuraunacarpetaexternavalida", "usalainternaromsatomiswave"],
  },
  {
    is: ["nes", "famicom", "fceumm", "nintendoentertainmentsystem"],
    not: ["snes", "supernintendo"],
    says: ["nes", "romnoencontrada", "rutaactiva", "actualizarlista"],
  },
  {
    says: ["noseencontrolaromrealdesnespara", "rutaactiva", "carpetasrevisadas"],
    never: "sneshack",
  },
  {
    is: ["sneshack"],
    says: ["noseencontrolaromrealdesneshackpara", "rutaactiva", "carpetasrevisadas"],
  },
  {
    is: ["n64", "nintendo64"],
    says: ["noseencontrolaromrealdenintendo64para", "rutaactiva", "carpetasrevisadas"],
  },
  { is: ["gamecube"], says: ["noseencontrolaromrealyactivadegamecubepara", "usaactualizarlista"] },
  { is: ["wii"], says: ["noseencontrolaromrealyactivadewiipara", "usaactualizarlista"] },
  {
    is: ["gb", "gameboy"],
    says: ["laromguardadaestafueradelarutaactivadegameboy", "pulsaactualizarlista"],
  },
  {
    is: ["gbc", "gameboycolor"],
    says: ["laromguardadaestafueradelarutaactivadegameboycolor", "pulsaactualizarlista"],
  },
  {
    is: ["gba", "gameboyadvance"],
    says: ["laromguardadaestafueradelarutaactivadegameboyadvance", "pulsaactualizarlista"],
  },
  {
    is: ["wiiu", "cemu"],
    says: ["larutaguardadaparaestejuegodewiiuyanoexisteusaactualizarlista"],
  },
];

const ABSENT =
  /no encontre|no se encontro|no existe|no esta instalado|no esta disponible|falta|ausente|not found|missing|cannot find|could not find|failed to locate/;
const GAME_FILE_ABSENT =
  /(?:rom|archivo del juego|archivo detectado|ruta real guardada).*(?:no encontre|no se encontro|no existe|falta|ausente)|^(?:no encontre|no se encontro|no existe) (?:la rom|la carpeta de roms|el catalogo|el estado|este juego|el juego)\b|^este juego no existe/;
const EMULATOR = /emulador|motor de emulacion/;
const ENGINE_PATH = /\\engine\\[^\r\n]*\.(?:exe|dll)/i;
const ENGINE_FOLDER = /(?:^|.*[^a-z])engine\\([^\\\r\n"'<>|?*]+)\\[^\r\n"'<>|?*]*?\.(?:exe|dll)/i;

/** The emulators by the words that name them; the first found counts. */
const ENGINES: readonly (readonly [RegExp, string])[] = [
  [/retroarch/, "RetroArch"],
  [/pcsx2/, "PCSX2"],
  [/rpcs3/, "RPCS3"],
  [/ppsspp/, "PPSSPP"],
  [/vita3k/, "Vita3K"],
  [/flycast/, "Flycast"],
  [/dolphin/, "Dolphin"],
  [/cemu/, "Cemu"],
  [/azahar/, "Azahar"],
  [/melonds/, "melonDS"],
  [/xenia/, "Xenia"],
  [/xemu/, "xemu"],
  [/\bares\b/, "Ares"],
  [/\bmame\b/, "MAME"],
];
const ENGINE_WORDS =
  /retroarch|mame|flycast|pcsx2|rpcs3|ppsspp|vita3k|xenia|xemu|dolphin|cemu|azahar|melonds|ares|libretro/;

export interface EngineGuess {
  readonly systemId: string;
  readonly systemName: string;
  readonly engineName: string;
  readonly engineFolder: string;
}

/** Whether the game's file is gone, in general words or in those of its system. */
export function isRomMissing(message: string, game?: GameRow, system?: SystemCard): boolean {
  const names = identityOf(game, system).map(cleanKey);
  return isRomMissingMessage(message) || SIGNALS.some(signal => holds(signal, cleanKey(message), names));
}

export function isRomMissingMessage(message: string): boolean {
  const text = fold(message);
  return ROM_MISSING_FRAGMENTS.some(group => group.every(fragment => text.includes(fragment)));
}

export function isEngineMissingMessage(message: string): boolean {
  const text = spaced(message);
  const path = ENGINE_PATH.test(message.replaceAll("/", "\\"));
  if (!ABSENT.test(text)) return false;
  if (GAME_FILE_ABSENT.test(text) && !path && !EMULATOR.test(text)) return false;
  return path || EMULATOR.test(text) || ENGINE_WORDS.test(text);
}

/** The emulator that is missing: as the message names it, else the one of the game's system. */
export function guessEngineFromMessage(message: string, game?: GameRow, system?: SystemCard): EngineGuess {
  const row = engineRowOf(identityOf(game, system));
  const text = spaced(message);
  const folder = ENGINE_FOLDER.exec(message.replaceAll("/", "\\"))?.[1];
  return {
    systemId: row?.systemId || system?.id || "",
    systemName: row?.systemName || system?.name || "Sistema seleccionado",
    engineName:
      ENGINES.find(([word]) => word.test(text))?.[1] ?? row?.engineName ?? "Emulador correspondiente",
    engineFolder: folder ? `Engine\\${folder}` : (row?.engineFolder ?? "Engine"),
  };
}

/** Everything by which a game's system may be called. */
function identityOf(game: GameRow | undefined, system: SystemCard | undefined): string[] {
  return textsOf([
    system?.id,
    system?.tag,
    system?.folder,
    system?.name,
    game?.systemId,
    game?.searchSystemIdV19,
    game?.systemName,
    game?.engineId,
    game?.engineName,
  ]);
}

function holds(signal: SystemSignal, message: string, names: readonly string[]): boolean {
  const { is, names: part, not = [], says, saysOneOf, never } = signal;
  if (is && !names.some(name => is.includes(name))) return false;
  if (part && !names.some(name => name.includes(part))) return false;
  if (names.some(name => not.some(other => name.includes(other)))) return false;
  if (never && message.includes(never)) return false;
  return (
    says.every(words => message.includes(words)) &&
    (!saysOneOf || saysOneOf.some(words => message.includes(words)))
  );
}

/** A row named exactly comes first, else the one with the longest name that occurs in a candidate. */
function engineRowOf(candidates: readonly string[]): EngineFolderRow | undefined {
  const keys = new Set(candidates.map(cleanKey));
  const exact = systemEngineFolderTable.find(({ aliases }) => aliases.some(name => keys.has(cleanKey(name))));
  if (exact) return exact;
  const texts = candidates.map(spaced);
  return longAliases.find(({ name }) => texts.some(text => text.includes(name)))?.row;
}

const longAliases = systemEngineFolderTable
  .flatMap(row => row.aliases.map(alias => ({ name: spaced(alias), row })))
  .filter(({ name }) => name.length >= 5)
  .sort((left, right) => right.name.length - left.name.length);

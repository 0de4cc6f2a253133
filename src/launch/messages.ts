/**
 * The texts with which the launchers answer, one table for each. The window chooses between its notices by
 * the words of a failure, accents and line breaks included, so they change only together with its rules.
 * Words in braces are filled in by `fill`.
 */

const FILE_GONE =
  "Nebrix tenía este juego como Disponible, pero el archivo detectado ya no existe.\n\nJuego: {title}\nArchivo: {file}\n\nUsa Actualizar lista para recalcular la detección.";

export const preflightMessages = {
  statusRefused:
    "No se puede iniciar este juego.\n\nEstado: {status}\n\nUsa Actualizar lista o configura una carpeta/motor válido para este sistema.",
  unavailable:
    "No se puede iniciar este juego todavía.\n\nJuego: {title}\nSistema: {system}\nEstado: {status}\n\nSelecciona una carpeta de ROMs válida o usa Actualizar lista para recalcular la detección.",
  fileGone: FILE_GONE,
} as const;

export const mameMessages = {
  systemMissing: "No encontré el estado actual de Arcade / MAME. Usa Actualizar lista.",
  gameMissing: "No encontré este juego en el estado actual de Arcade / MAME. Usa Actualizar lista.",
  unavailable:
    "No se puede iniciar este juego todavía.\n\nJuego: {title}\nSistema: Arcade / MAME\nEstado: {status}\n\nAgrega el archivo del juego en la carpeta correspondiente y después presiona Actualizar lista.",
  romMissing: "La ROM ya no existe en la ruta activa de Arcade / MAME para: {title}",
  engineMissing: "No encontré MAME en: {exe}",
  started: "Juego iniciado con MAME fast launch v7.",
} as const;

export const atari2600Messages = {
  fileGone: FILE_GONE,
  engineMissing: "No se encontró RetroArch o el núcleo Stella requerido por Atari 2600.",
  started: "Juego iniciado con RetroArch y Stella.",
} as const;

export const naomiMessages = {
  romMissing: "NAOMI: ROM no encontrada para {title}. Pulsa Actualizar lista.",
  engineMissing: "No se encontró Engine\\Flycast_Naomi\\flycast.exe dentro de Nebrix.",
  startRefused: "No se pudo iniciar Sega Naomi con Flycast:\n{reason}",
  started: "Juego iniciado inmediatamente con Flycast Naomi.",
} as const;

export const wonderSwanMessages = {
  romMissing: "ROM faltante para WonderSwan: {title}. Presiona Actualizar lista.",
  engineMissing: "No se encontró Engine\\Ares\\ares.exe dentro de Nebrix.",
  failed: "No se pudo iniciar WonderSwan con Ares: {reason}",
  started: "WonderSwan iniciado inmediatamente con Ares.",
} as const;

export const xboxMessages = { failed: "Error lanzando Xbox clásico con Xemu: {reason}" } as const;
export const xbox360Messages = { failed: "Error lanzando Xbox 360 con Xenia: {reason}" } as const;

export const dreamcastMessages = {
  unavailable: "El lanzador específico de Dreamcast todavía no está disponible.",
  scanFailed: "No se pudo revisar la ruta activa de Dreamcast:\n{reason}",
  gameMissing: "No se encontró el juego solicitado en el catálogo de Dreamcast.",
  romMissing: "ROM faltante para {title}. Presiona Actualizar lista.",
  romOutside: "La ROM encontrada no pertenece a la ruta activa de Dreamcast.",
  engineMissing: "No se encontró Engine\\Flycast\\flycast.exe dentro de Nebrix.",
  startRefused: "No se pudo iniciar Dreamcast con Flycast:\n{reason}",
  started: "Dreamcast iniciado directamente con Flycast.",
} as const;

export const segaCdMessages = {
  unavailable: "El lanzador específico de Sega CD todavía no está disponible.",
  scanFailed: "No se pudo revisar la ruta activa de Sega CD:\n{reason}",
  gameMissing: "No se encontró el juego solicitado en el catálogo de Sega CD.",
  romMissing: "ROM faltante para {title}. Presiona Actualizar lista.",
  romOutside: "La ROM encontrada no pertenece a la ruta activa de Sega CD.",
  engineMissing: "No se encontró Engine\\Ares\\ares.exe dentro de Nebrix.",
  startRefused: "No se pudo iniciar Ares directamente como Mega CD:\n{reason}",
  started: "Sega CD iniciado directamente con Ares como Mega CD.",
} as const;

export const genesisMessages = {
  unavailable: "El lanzador específico de Genesis todavía no está disponible.",
  scanFailed: "No se pudo revisar la ruta activa de Genesis:\n{reason}",
  gameMissing: "No se encontró el juego solicitado en el catálogo de Genesis.",
  romMissing: "ROM faltante para {title}. Presiona Actualizar lista.",
  romOutside: "La ROM encontrada no pertenece a la ruta activa de Genesis.",
  engineMissing: "No se encontró RetroArch o blastem_libretro.dll dentro de Nebrix.",
  startRefused: "No se pudo iniciar RetroArch con BlastEm:\n{reason}",
  started: "Genesis iniciado inmediatamente con RetroArch y BlastEm.",
} as const;

export const masterSystemMessages = {
  unavailable: "El lanzador específico de Master System todavía no está disponible.",
  scanFailed: "No se pudo revisar la ruta activa de Master System:\n{reason}",
  gameMissing: "No se encontró el juego solicitado dentro del catálogo de Master System.",
  romMissing: "ROM faltante o vacía para {title}. Presiona Actualizar lista.",
  romOutside: "La ROM encontrada no pertenece a la ruta activa de Master System.",
  engineMissing: "No se encontró RetroArch o el núcleo Gearsystem dentro de Nebrix.",
  startRefused: "No se pudo iniciar RetroArch con Gearsystem:\n{reason}",
  started: "Master System iniciado inmediatamente con RetroArch y Gearsystem.",
} as const;

/** What the Master System's older launcher says otherwise. */
export const listedMasterSystemMessages = {
  gameMissing: "No se encontró el juego de Master System en el catálogo.",
  engineMissing: "No se encontró RetroArch o Gearsystem dentro de Nebrix.",
  started: "Master System iniciado con RetroArch y Gearsystem.",
} as const;

export const gameGearMessages = {
  unavailable: "El lanzador específico de Game Gear todavía no está disponible.",
  scanFailed: "No se pudo revisar la ruta activa de Game Gear:\n{reason}",
  gameMissing: "No se encontró el juego solicitado dentro del catálogo de Game Gear.",
  romMissing: "ROM faltante o vacía para {title}. Presiona Actualizar lista.",
  romOutside: "La ROM encontrada no pertenece a la ruta activa de Game Gear.",
  engineMissing: "No se encontró RetroArch o Gearsystem dentro de Nebrix.",
  startRefused: "No se pudo iniciar RetroArch con Gearsystem:\n{reason}",
  started: "Game Gear iniciado inmediatamente con RetroArch y Gearsystem.",
} as const;

export const catalogueMessages = {
  catalogueMissing: "No existe el catalogo de juegos: {file}",
  gameMissing: "Este juego no existe en el catalogo externo: {gameId}",
  engineUnknown: "Motor no configurado en catalogo para: {title}",
  engineMissing: "No se encontro el motor {engine} en: {exe}",
  folderMissing: "No se encontro la carpeta de ROMs: {folder}",
  romMissing: "No se encontro la ROM de {title} en: {folder}",
  started: "Lanzando {title}",
} as const;

/** The engines' own refusals and successes within the catalogue launch. */
export const engineMessages = {
  coreMapMissing: "No se encontró Config/retroarch_cores_v33.json",
  coreUnknown: "No se encontró core RetroArch para este sistema: {core}",
  coreMissing: "No se encontró el core RetroArch: {core}",
  vitaNeedsInstall:
    "Vita3K necesita instalacion/configuracion previa de juegos antes de poder lanzarse desde Nebrix.",
  engineUnsupported: "Lanzador pendiente para el motor: {engine}",
  aresRomMissing: "No se encontró la ROM para Ares: {file}",
  aresStarted: "Juego iniciado con Ares.",
  mameMissing: "No se encontró mame.exe en Engine\\MAME.",
  mameStarted: "Juego iniciado con MAME.",
  naomiRomMissing:
    "No se encontro la ROM real de Sega Naomi para {title}.\nUsa Actualizar lista o configura una carpeta de ROMs valida para Sega Naomi.",
  naomiMissing: "No se encontró Engine\\Flycast_Naomi\\flycast.exe dentro de Nebrix.",
  naomi2Missing: "No se encontró Engine\\Flycast_Naomi2\\flycast.exe dentro de Nebrix.",
  naomiStarted: "Juego iniciado con Flycast Naomi.",
} as const;

export const atomiswaveMessages = {
  engineMissing: "No existe Engine\\Flycast_Atomiswave\\flycast.exe",
  romUnknown: "Atomiswave sin ROM definida para: {title}",
  romMissing:
    "No existe la ROM Atomiswave en rutas activas para: {title}\nConfigura una carpeta externa valida o usa la interna Roms\\Atomiswave.",
  started: "Atomiswave lanzado con Flycast_Atomiswave",
} as const;

export const nesMessages = {
  engineMissing: "No se encontro RetroArch para lanzar NES.",
  coreMissing: "No se encontro fceumm_libretro.dll en Engine/RetroArch/cores.",
  overrideCoreMissing: "No se encontró fceumm_libretro.dll en Engine/RetroArch/cores.",
  romMissing: "No se encontro el archivo NES final para lanzar.",
  started: "Juego NES iniciado con RetroArch/FCEUmm.",
} as const;

/** A message with its words in braces filled in. What is filled in is never searched for further ones. */
export function fill<Text extends string>(message: Text, values: Record<Blanks<Text>, string>): string {
  const known = new Map<string, string>(Object.entries(values));
  return message.replace(/\{(\w+)\}/g, (blank, name) => known.get(name) ?? blank);
}

type Blanks<Text extends string> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Blanks<Rest>
  : never;

/**
 * Follows whatever keeps an install out of a folder: often a virus scanner has taken the emulator away and left the
 * saves.
 */
export const WAY_OUT =
  "Si quieres instalarlo de nuevo, cambia el nombre de esa carpeta y vuelve a intentarlo: tus partidas guardadas seguirán en ella.";

/** The same where nothing before it has named the folder. */
export const wayOutOf = (folder: string): string =>
  `Si quieres instalarlo de nuevo, cambia el nombre de la carpeta ${folder} y vuelve a intentarlo: tus partidas guardadas seguirán en ella.`;

/** Follows where a file has the name of a folder. */
export const RENAME_FILE = "Cambia el nombre de ese archivo y vuelve a intentarlo.";

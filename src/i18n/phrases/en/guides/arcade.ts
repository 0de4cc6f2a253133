import type { Phrases } from "../../../phrasebook.ts";

export const arcadeGuides: Phrases = {
  "Flycast ejecuta los juegos arcade de Atomiswave.": "Flycast runs the Atomiswave arcade games.",
  "Conserva los nombres de archivo del set y no mezcles estos juegos con los de Dreamcast, Naomi o Naomi 2.":
    "Keep the set's file names and do not mix these games with those of Dreamcast, Naomi or Naomi 2.",
  "Déjala como .zip, con ese nombre y sin extraerla.": "Leave it as a .zip, with that name and not unpacked.",
  "Para colocarla, usa “Abrir carpeta” en la entrada “Sammy Atomiswave” del Gestor de BIOS: abre exactamente la carpeta correcta.":
    "To put it in place, use “Open folder” at the “Sammy Atomiswave” entry of the BIOS Manager: it opens exactly the right folder.",
  "Los juegos son archivos .zip o .7z con el nombre corto de su set.":
    "The games are .zip or .7z files with the short name of their set.",
  "No los extraigas ni los renombres, y usa los del set correcto.":
    "Do not unpack or rename them, and use those of the right set.",
  "La placa es cercana al hardware de Sega Naomi.": "The board is close to the Sega Naomi hardware.",
  "Algunos juegos necesitan controles de arcade, como un botón de créditos y Start, o ajustes propios del título.":
    "Some games need arcade controls, such as a coin button and Start, or settings of their own.",
  "Si un juego no inicia, se queda en negro o vuelve al menú, revisa primero awbios.zip y la carpeta de la ROM.":
    "If a game does not start, stays black or returns to the menu, check awbios.zip and the ROM folder first.",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos, aunque comparta el emulador con otros.":
    "Each system keeps its own folders, BIOS and files, even if it shares the emulator with others.",
  "Usa el Flycast preparado para este sistema.": "Use the Flycast prepared for this system.",
  "Naomi 2 está separado de Sega Naomi y tiene su propia carpeta; no mezcles sus juegos con los de Naomi, Dreamcast o Atomiswave.":
    "Naomi 2 is separate from Sega Naomi and has its own folder; do not mix its games with those of Naomi, Dreamcast or Atomiswave.",
  "La BIOS es naomi2.zip, distinta de la de Naomi.": "The BIOS is naomi2.zip, not the same as Naomi's.",
  "ROMs y CHD": "ROMs and CHD",
  "Algunos juegos usan un .zip o .7z principal, que puede seguir comprimido, y además una carpeta con archivos .chd ya extraídos.":
    "Some games use a main .zip or .7z, which can stay compressed, plus a folder with unpacked .chd files.",
  "Estructura importante": "Important structure",
  "La carpeta de los CHD lleva el nombre corto de la ROM: el juego initdexp.zip necesita una carpeta llamada initdexp con sus archivos .chd dentro.":
    "The CHD folder has the ROM's short name: the game initdexp.zip needs a folder called initdexp with its .chd files inside.",
  "Si la carpeta tiene otro nombre o el CHD sigue dentro de otro archivo comprimido, el juego se cierra al iniciar o no carga.":
    "If the folder has another name or the CHD is still inside another compressed file, the game closes at the start or does not load.",
  "Si un juego no inicia, comprueba que esté la BIOS, que esté el .zip del juego y que la carpeta del CHD tenga el nombre correcto.":
    "If a game does not start, make sure that the BIOS is there, that the game's .zip is there and that the CHD folder has the right name.",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos.":
    "Each system keeps its own folders, BIOS and files.",
  "Que un juego use Flycast no significa que pueda estar en la carpeta de otro sistema.":
    "That a game uses Flycast does not mean it can be in another system's folder.",
  "Usa Flycast y conserva los nombres de archivo del set.": "Use Flycast and keep the set's file names.",
  "No mezcles estos juegos con los de Dreamcast, Atomiswave o Naomi 2.":
    "Do not mix these games with those of Dreamcast, Atomiswave or Naomi 2.",
  "Algunos juegos solo necesitan su .zip o .7z.": "Some games only need their .zip or .7z.",
  "Tres juegos usan otra: The House of the Dead 2, hod2bios.zip; Ferrari F355 Challenge, f355dlx.zip; Virtua Fighter 4, naomi2.zip.":
    "Three games use another one: The House of the Dead 2, hod2bios.zip; Ferrari F355 Challenge, f355dlx.zip; Virtua Fighter 4, naomi2.zip.",
  "Déjalas como .zip, con esos nombres y sin extraerlas.":
    "Leave them as .zip files, with those names and not unpacked.",
  "Para colocarlas, usa “Abrir carpeta” en la entrada “Sega Naomi” del Gestor de BIOS.":
    "To put them in place, use “Open folder” at the “Sega Naomi” entry of the BIOS Manager.",
  "Otros necesitan también, junto a su .zip, una carpeta con el nombre corto del juego y el .chd extraído dentro: ikaruga.zip necesita una carpeta llamada ikaruga.":
    "Others also need, beside their .zip, a folder with the game's short name and the unpacked .chd inside: ikaruga.zip needs a folder called ikaruga.",
  "Flycast debe poder leer ese CHD, así que no lo dejes dentro de otro .zip.":
    "Flycast must be able to read that CHD, so do not leave it inside another .zip.",
  "Si un juego no inicia, comprueba que esté la BIOS, que el .zip sea el del juego correcto y que el CHD esté en su carpeta.":
    "If a game does not start, make sure that the BIOS is there, that the .zip is the right game's and that the CHD is in its folder.",
  "Algunos sets dependen de una versión concreta: unos funcionan solo con la ROM y otros necesitan la ROM y su CHD.":
    "Some sets depend on a particular version: some work with the ROM alone, others need the ROM and its CHD.",
  "Recomendaciones generales para cargar juegos de arcade con MAME dentro de Nebrix.":
    "General advice on running arcade games with MAME in Nebrix.",
};

import type { Phrases } from "../../../phrasebook.ts";

export const adviceGuides: Phrases = {
  "Sega CD / Mega CD en Ares": "Sega CD / Mega CD in Ares",
  "El emulador puede llamarlo Mega CD, que es el nombre del mismo hardware en Japón y Europa.":
    "The emulator may call it Mega CD, the same hardware's name in Japan and Europe.",
  "Ares puede tardar unos segundos en abrirse después de iniciar un juego desde Nebrix.":
    "Ares can take a few seconds to open after you start a game from Nebrix.",
  "Espera a que termine de cargar antes de cerrar la ventana, cambiar de juego o pulsar “Jugar” varias veces.":
    "Wait for it to finish loading before you close the window, change games or press “Play” several times.",
  "Ares necesita tu propia BIOS de Sega CD / Mega CD.": "Ares needs your own Sega CD / Mega CD BIOS.",
  "Nebrix no incluye BIOS propietarias: debes colocar y configurar tus propios archivos legales.":
    "Nebrix includes no proprietary BIOS: you must put in place and set up your own legal files.",
  "Nombres recomendados para mantener la configuración ordenada:": "Recommended names to keep things tidy:",
  "BIOS_CD_U.BIN para juegos de Estados Unidos": "BIOS_CD_U.BIN for games from the United States",
  "BIOS_CD_J.BIN para juegos de Japón": "BIOS_CD_J.BIN for games from Japan",
  "BIOS_CD_E.BIN para juegos de Europa": "BIOS_CD_E.BIN for games from Europe",
  "Si un juego se queda en la pantalla fija de SEGA o Mega CD, la BIOS suele ser de otra región o incompatible, o hay que revisar el archivo del juego.":
    "If a game gets stuck on the SEGA or Mega CD screen, the BIOS is usually of another region or incompatible, or the game's file needs checking.",
  "Un juego funciona cuando llega a su introducción real, a la pantalla de título, al menú principal o a la partida.":
    "A game works when it gets to its real intro, the title screen, the main menu or the game itself.",
  "Para probar varios juegos de Sega CD más rápido no hace falta cerrar Ares e iniciar cada uno desde Nebrix.":
    "To try several Sega CD games faster, there is no need to close Ares and start each one from Nebrix.",
  "Con Ares abierto, usa su propio menú:": "With Ares open, use its own menu:",
  "Desde allí puedes cargar otro juego directamente, sin reiniciar el emulador.":
    "From there you can load another game directly, without restarting the emulator.",
  "Nebrix funciona como biblioteca, organizador y lanzador; Ares es el motor de emulación de Sega CD.":
    "Nebrix is the library, organiser and launcher; Ares does the emulation of Sega CD.",
  "Esta versión de Resident Evil puede fallar en Dolphin 2603a, sobre todo la versión PAL con el ID de juego GBIP08.":
    "This version of Resident Evil can fail in Dolphin 2603a, above all the PAL version with the game ID GBIP08.",
  "Los errores aparecen como “GFX FIFO”, un código de operación no reconocido, “OpcodeDecoding”, “cmd2 = 0x7F107F10” o una pantalla negra al iniciar.":
    "The errors show as “GFX FIFO”, an unknown opcode, “OpcodeDecoding”, “cmd2 = 0x7F107F10” or a black screen at the start.",
  "No se recomienda Direct3D 12 para esta versión, porque puede congelar Dolphin o impedir que el juego se cierre.":
    "We advise against Direct3D 12 for this version, as it can freeze Dolphin or keep the game from closing.",
  "Ajustes sugeridos para prueba:": "Settings to try:",
  "Motor gráfico: Vulkan u OpenGL": "Graphics backend: Vulkan or OpenGL",
  "Arreglo para pantallas panorámicas: desactivado": "Widescreen Hack: off",
  "Filtrado de texturas: Valor predeterminado": "Texture Filtering: Default",
  "Iluminación por píxel: desactivado": "Per-Pixel Lighting: off",
  "Muestreo manual de texturas: desactivado": "Manual Texture Sampling: off",
  "Puerto 4: Ninguno, salvo que el juego requiera GBA integrado":
    "Port 4: None, unless the game needs the Integrated GBA",
  "XFB: mantener la configuración normal si los cambios causan nuevos errores":
    "XFB: keep the normal setup if changes cause new errors",
  "Notas:": "Notes:",
  "Si aparecen esos errores, cierra el juego y no insistas con esa versión.":
    "If these errors appear, close the game and do not keep trying that version.",
  "El problema no significa que tu PC tenga poca potencia ni que Nebrix falle: puede ser una incompatibilidad concreta entre esa versión y Dolphin.":
    "The problem does not mean that your PC is weak or that Nebrix is at fault: it can be an incompatibility between that very version and Dolphin.",
  "La relación de aspecto no es la causa del problema y puedes elegirla libremente.":
    "The aspect ratio is not the cause of the problem, and you can choose it freely.",
  "Otra versión o región obtenida legalmente puede funcionar mejor.":
    "Another legally obtained version or region may work better.",
  "Estos ajustes son una nota de compatibilidad basada en pruebas propias: una referencia de trabajo, no una regla absoluta.":
    "These settings are a compatibility note based on our own tests: a working reference, not an absolute rule.",
  "Emulación recomendada — Arcade": "Recommended emulation — Arcade",
  "Ajustes recomendados:": "Recommended settings:",
  "Modo de pantalla:": "Display mode:",
  "Pac-Man Vs. es un juego de GameCube que usa la conexión con Game Boy Advance.":
    "Pac-Man Vs. is a GameCube game that uses the connection to the Game Boy Advance.",
  "No es un juego de un solo mando: un jugador usa la pantalla de una Game Boy Advance y los demás la de GameCube.":
    "It is not a game for a single controller: one player uses a Game Boy Advance's screen and the others the GameCube's.",
  "Dolphin lo permite con “GBA integrado”.": "Dolphin makes this possible with the “Integrated GBA”.",
  "No necesitas una GameCube, una Game Boy Advance ni un adaptador reales: se abre una ventana pequeña con la pantalla de Game Boy Advance, siempre que hayas configurado tu propia BIOS de Game Boy Advance.":
    "You need no real GameCube, Game Boy Advance or adapter: a small window opens with the Game Boy Advance's screen, as long as you have set up your own Game Boy Advance BIOS.",
  "Requisitos para jugar offline:": "What you need to play offline:",
  "De dos a cuatro jugadores": "Two to four players",
  "Puerto 1: mando estándar, obligatorio.": "Port 1: standard controller, required.",
  "Sirve cualquier mando moderno configurado en Dolphin.": "Any modern controller set up in Dolphin will do.",
  "Puerto 4: “GBA integrado”, obligatorio.": "Port 4: “Integrated GBA”, required.",
  "Se elige en los ajustes de mandos de Dolphin y lo usa quien controla a Pac-Man desde la ventana pequeña.":
    "It is chosen in Dolphin's controller settings and used by whoever plays Pac-Man from the small window.",
  "Archivo requerido:": "File needed:",
  "Ruta recomendada en Nebrix:": "Recommended place in Nebrix:",
  "Nebrix no incluye BIOS propietarias: debes colocar tu propio archivo, obtenido legalmente.":
    "Nebrix includes no proprietary BIOS: you must put in place your own, legally obtained file.",
  "Sin él, Dolphin puede avisar de que no puede abrir gba_bios.bin y el juego no podrá usar la conexión.":
    "Without it Dolphin may warn that it cannot open gba_bios.bin, and the game will not be able to use the connection.",
  "Cómo se juega:": "How to play:",
  "La pantalla grande es GameCube: allí juegan los fantasmas con mandos normales.":
    "The large screen is the GameCube: there the ghosts play with normal controllers.",
  "La ventana pequeña es Game Boy Advance: allí juega Pac-Man.":
    "The small window is the Game Boy Advance: there Pac-Man plays.",
  "Para empezar, haz clic en la ventana pequeña y pulsa START.":
    "To begin, click the small window and press START.",
  "Este juego puede confundir al principio, porque su configuración es distinta a la de la mayoría de los juegos de GameCube.":
    "This game can be confusing at first, as its setup differs from that of most GameCube games.",
  "Si pide conectar una Game Boy Advance, es una condición del juego y no un fallo de Nebrix.":
    "If it asks you to connect a Game Boy Advance, that is how the game works and not a fault of Nebrix.",
  "Si prefieres algo más sencillo, déjalo para más adelante y empieza con juegos de GameCube que usen un mando normal.":
    "If you prefer something simpler, leave it for later and begin with GameCube games that use a normal controller.",
  "Esta es la primera configuración que funcionó en pruebas propias.":
    "This is the first setup that worked in our own tests.",
  "Es funcional, pero no absoluta: puedes experimentar.":
    "It works, but it is not the only one: feel free to experiment.",
  "Este juego puede necesitar ajustes propios en su emulador.":
    "This game may need settings of its own in its emulator.",
  "• Empieza con la configuración predeterminada del emulador.": "• Start with the emulator's default setup.",
  "• Cambia un solo ajuste cada vez y vuelve a probar el juego.":
    "• Change only one setting at a time and try the game again.",
  "• Si aparecen errores gráficos, baja primero la resolución interna.":
    "• If graphics glitches appear, lower the internal resolution first.",
  "• Otra versión o región obtenida legalmente puede funcionar mejor.":
    "• Another legally obtained version or region may work better.",
};

/** Guides of handhelds, and of the smaller makers' consoles. */

import {
  guide,
  INNER_AND_OUTER,
  launcherOnly,
  noBios,
  notIncluded,
  OWN_FILES,
  ownFolder,
  PADS,
  PATCHED,
  READ_AND_STATES,
  recommended,
  SAVES,
  wholeWay,
} from "./guide.ts";

const ARES_LOADS =
  "Ares puede tardar unos segundos en abrirse o en cargar el juego. Espera a que termine de iniciar antes de cerrar su ventana o de abrir otro título.";

const TURNED_SCREEN =
  "Algunos juegos se juegan en vertical y otros en horizontal. Si la imagen aparece girada o con una disposición extraña, ajústala en las opciones de pantalla u orientación de Ares; normalmente no es un fallo de Nebrix.";

const CLASSIC_PICTURE =
  "Mantén la proporción clásica, sin estirar la imagen. Estos juegos no necesitan mejoras gráficas pesadas; si prefieres una imagen más suave o más clásica, usa filtros o shaders ligeros de RetroArch.";

const LIGHT_FAMILY =
  "Es un sistema ligero. Una pantalla negra, un juego que no inicia o un comportamiento extraño suelen deberse al archivo, al formato, a la ruta o a que el juego pertenece a un sistema relacionado.";

export const wonderswancolor = guide("WonderSwan Color", recommended("WonderSwan Color", "Ares"), {
  "Emulador usado":
    "WonderSwan Color se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y porque reproduce correctamente los juegos a color de la portátil de Bandai.",
  BIOS: "La mayoría de los juegos no necesita BIOS. Si un título no inicia, comprueba primero que el archivo exista, que esté en la carpeta correcta y que sea realmente un juego de WonderSwan Color.",
  "Formato de los juegos":
    "Coloca los juegos en la carpeta interna o externa configurada para el sistema. Usa ROMs limpias y extraídas, normalmente .wsc. No guardes allí juegos de WonderSwan normal, archivos comprimidos ni ROMs de otros sistemas.",
  "Sistema separado de WonderSwan":
    "Nebrix mantiene WonderSwan y WonderSwan Color en secciones distintas. Aunque son de la misma familia, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.",
  "Pantalla y orientación": TURNED_SCREEN,
  "Carga desde Ares": ARES_LOADS,
  "Uso recomendado":
    "Después de agregar, quitar o mover juegos, usa “Actualizar lista”. Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan Color.",
  "Notas importantes": launcherOnly("Ares"),
});

export const wonderswan = guide("WonderSwan", recommended("WonderSwan", "Ares"), {
  "Emulador usado":
    "WonderSwan se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y por su buen soporte de la portátil clásica de Bandai.",
  BIOS: "WonderSwan normal no necesita BIOS en la mayoría de los juegos. Si un título no inicia, comprueba que el archivo exista, que esté en la carpeta correcta y que sea de WonderSwan y no de WonderSwan Color.",
  "Formato de los juegos":
    "Coloca los juegos en la carpeta interna o externa configurada para el sistema. Usa ROMs limpias y extraídas, normalmente .ws. No guardes allí archivos comprimidos, juegos de WonderSwan Color ni archivos de otros sistemas.",
  "Sistema separado de WonderSwan Color":
    "Nebrix mantiene WonderSwan y WonderSwan Color en secciones distintas. Aunque ambas son portátiles de Bandai, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.",
  "Pantalla y orientación": TURNED_SCREEN,
  "Carga desde Ares": ARES_LOADS,
  "Uso recomendado":
    "Después de agregar, quitar o mover juegos, usa “Actualizar lista”. Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan y que no se haya movido a otra ruta.",
  "Notas importantes": launcherOnly("Ares"),
});

export const supergrafx = guide(
  "PC Engine SuperGrafx",
  recommended("PC Engine SuperGrafx", "RetroArch y el núcleo Beetle SuperGrafx"),
  {
    "Emulador usado":
      "PC Engine SuperGrafx se ejecuta en RetroArch con el núcleo Beetle SuperGrafx, preparado específicamente para los juegos de este sistema.",
    BIOS: "Los juegos normales de SuperGrafx no suelen necesitar BIOS. Si un juego no abre, comprueba que el archivo exista, que esté en la carpeta correcta y que sea compatible con SuperGrafx.",
    "Formato de los juegos":
      "Coloca los juegos en la carpeta configurada para el sistema. Usa ROMs limpias y extraídas en un formato que RetroArch acepte, como .pce. Evita los archivos comprimidos y los formatos equivocados si Nebrix no los detecta.",
    "Sistema separado de PC Engine / TurboGrafx-16":
      "SuperGrafx es un miembro más avanzado y poco común de la familia PC Engine. Nebrix lo mantiene en una sección propia para evitar errores de detección y para usar siempre el núcleo correcto.",
    "No mezclar con otros sistemas":
      "No mezcles estos juegos con los de PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD o Sega CD. Esos sistemas pueden necesitar otro núcleo, otra BIOS u otra estructura de archivos.",
    "Catálogo reducido":
      "El sistema tuvo muy pocos juegos, así que una sección corta es normal. Lo importante es conservar archivos correctos y bien ordenados para que aparezcan como “Disponible”.",
    "Carpetas internas y externas":
      "Puedes usar la carpeta interna de Nebrix o una ruta externa. Usa “Actualizar lista” después de agregar, mover o reemplazar juegos para que el cambio aparezca en la biblioteca.",
    "Imagen y proporción": CLASSIC_PICTURE,
    Rendimiento: LIGHT_FAMILY,
    "Uso recomendado": wholeWay(),
    "Notas importantes":
      "En resumen: usa RetroArch con Beetle SuperGrafx, mantén los juegos extraídos en su propia carpeta y no los mezcles con PC Engine normal, PC Engine CD ni TurboGrafx-CD.",
  },
);

export const ngpc = guide("Neo Geo Pocket Color", recommended("Neo Geo Pocket Color", "Ares"), {
  "Emulador usado":
    "Ares es el motor de este sistema. Nebrix se encarga de las rutas, de la detección de los juegos y de su inicio directo desde la biblioteca.",
  BIOS: "Ares necesita la BIOS de la consola, un archivo de 64 KB con cualquier nombre. Colócala desde la entrada “Neo Geo Pocket Color / Ares” del Gestor de BIOS, en Configuración. Este sistema no utiliza neogeo.zip: ese archivo pertenece a Neo Geo arcade, MVS, AES y MAME, no a la portátil.",
  "Formato de los juegos":
    "Coloca los juegos en la carpeta configurada para el sistema. Usa ROMs limpias y extraídas, normalmente .ngc. Algunos archivos de Neo Geo Pocket son .ngp; aun así, conviene mantener cada sistema por separado.",
  "Sistema correcto":
    "No mezcles estos juegos con los de Neo Geo arcade, Neo Geo AES, Neo Geo CD o MAME. A pesar del nombre, es una portátil distinta que necesita otro núcleo de emulación.",
  "Imagen y proporción":
    "Mantén la proporción original de la pantalla de la portátil. Si quieres una imagen más limpia o más retro, puedes elegir filtros o shaders ligeros en el emulador.",
  Rendimiento:
    "Es un sistema muy ligero. Cuando un juego no abre, la causa suele ser el formato, la ruta, una ROM dañada o un archivo que pertenece a otro sistema.",
  "Uso recomendado": wholeWay("Nebrix"),
  "Notas importantes":
    "No necesitas una BIOS de arcade ni neogeo.zip, y no debes mezclar estos juegos con las ROMs de MAME. Mantén los juegos extraídos, bien nombrados y en su carpeta.",
});

export const pcengine = guide(
  "PC Engine / TurboGrafx-16",
  recommended("PC Engine / TurboGrafx-16", "RetroArch y el núcleo Beetle PCE Fast"),
  {
    "Emulador usado":
      "PC Engine / TurboGrafx-16 se ejecuta en RetroArch con el núcleo Beetle PCE Fast: una opción ligera, estable y recomendada para este sistema.",
    BIOS: "Los juegos en HuCard no suelen necesitar BIOS. Si uno no abre, comprueba que exista, que esté en la carpeta correcta y que sea compatible. Esto no vale para PC Engine CD / TurboGrafx-CD: los juegos en CD se emulan de otra forma y pueden requerir una BIOS específica.",
    "Formato de los juegos":
      "Coloca los juegos en la carpeta configurada para el sistema. Usa ROMs limpias y extraídas, normalmente .pce u otro formato que acepte Beetle PCE Fast. Evita .zip y .rar si Nebrix no los detecta.",
    "Carpetas internas y externas": INNER_AND_OUTER,
    "PC Engine y TurboGrafx-16":
      "Son la misma familia de consolas. PC Engine fue el nombre usado sobre todo en Japón y TurboGrafx-16 el que se usó en América, por eso Nebrix las reúne en una sola sección.",
    "No mezclar con otros sistemas":
      "No mezcles estos juegos con los de PC Engine CD, TurboGrafx-CD o PC Engine SuperGrafx. Esos sistemas pueden necesitar otros núcleos, una BIOS o ajustes distintos.",
    Controles:
      "La mayoría de los juegos usa dos botones, además de Start/Run y Select. Algunos necesitan ajustes especiales o mandos con más botones. Todo ello se configura en los controles de RetroArch.",
    "Imagen y proporción": CLASSIC_PICTURE,
    Rendimiento: LIGHT_FAMILY,
    "Uso recomendado": wholeWay(),
    "Notas importantes":
      "Es un sistema fácil de preparar con juegos HuCard limpios y extraídos. Usa RetroArch con Beetle PCE Fast, la carpeta correcta y no mezcles los juegos con PC Engine CD, TurboGrafx-CD ni SuperGrafx.",
  },
);

export const atari7800 = guide("Atari 7800", recommended("Atari 7800", "RetroArch y el núcleo ProSystem"), {
  "Emulador usado":
    "Atari 7800 se ejecuta en RetroArch con el núcleo ProSystem, una configuración ligera y recomendada para este sistema.",
  BIOS: "Muchos juegos funcionan en RetroArch sin BIOS, pero se recomienda la del sistema, 7800 BIOS (U).rom en Engine\\RetroArch\\system, para una compatibilidad más completa y una emulación más fiel. Si un juego no abre, revisa primero el formato, después la ruta y por último la BIOS.",
  "Formato de los juegos":
    "Coloca los juegos en la carpeta configurada para el sistema. Usa ROMs limpias y extraídas, como .a78, .bin u otras que acepte ProSystem. El formato .a78 es una buena elección porque puede incluir datos del cartucho. Evita .zip y .rar si Nebrix no los detecta.",
  "Carpetas internas y externas": INNER_AND_OUTER,
  "No mezclar con otros Atari":
    "Aunque la consola estaba relacionada con los juegos de Atari 2600, Nebrix separa Atari 7800 de Atari 2600, Atari 5200 y otros sistemas. Cada uno tiene su propia sección, su carpeta y su núcleo.",
  Controles:
    "Varios juegos usan más de un botón. Los controles se configuran en RetroArch; algunos títulos necesitan los botones de disparo, pausa, reset o select, o ajustes para su tipo de mando.",
  "Imagen y proporción":
    "Usa la proporción clásica sin estirar la imagen. Es una imagen retro de baja resolución que no necesita mejoras pesadas; los filtros o shaders ligeros de RetroArch son opcionales.",
  Rendimiento:
    "Es un sistema muy ligero. La lentitud, una pantalla negra o un juego que no inicia suelen deberse al archivo, la región, el formato, una ROM dañada o ajustes incorrectos del núcleo.",
  "Juegos homebrew o aftermarket":
    "Los juegos modernos, ampliados o aftermarket pueden comportarse de forma distinta a los comerciales. Prueba una ROM limpia, revisa su formato y comprueba si ProSystem puede ejecutarla.",
  "Uso recomendado": wholeWay(),
  "Notas importantes":
    "Es un sistema sencillo, pero cuida el formato de los juegos y no lo mezcles con otros sistemas de Atari. Con ROMs limpias y extraídas, rutas correctas y RetroArch con ProSystem tendrás la mejor experiencia.",
});

export const atari2600 = guide("Atari 2600", recommended("Atari 2600", "RetroArch y el núcleo Stella"), {
  "Emulador usado":
    "Atari 2600 se ejecuta en RetroArch con el núcleo Stella: una opción ligera, estable y recomendada para este sistema clásico.",
  BIOS: "Los juegos comunes no necesitan BIOS. Cuando uno no abre, casi siempre hay un problema con el archivo, la ruta o el formato, y no una BIOS ausente.",
  "Formato de los juegos":
    "Coloca los juegos en la carpeta configurada para el sistema. Usa ROMs limpias y extraídas, como .a26, .bin u otras que acepte Stella. Evita .zip y .rar si Nebrix no los detecta.",
  "Carpetas internas y externas": INNER_AND_OUTER,
  Controles:
    "Los controles son simples, pero algunos juegos necesitan Start, Select, Reset, los interruptores de dificultad o mandos tipo paddle. Puedes asignarlos en los ajustes de entrada de RetroArch.",
  "Imagen y proporción":
    "Es una imagen simple, pensada para pantallas antiguas. Mantén la proporción clásica sin estirarla; los filtros o shaders ligeros de RetroArch son opcionales.",
  Rendimiento:
    "Es un sistema muy ligero. Si algo falla, lo más probable es que el archivo esté dañado, sea de otra consola o no sea compatible con el núcleo cargado.",
  "Uso recomendado": wholeWay(),
  "Notas importantes":
    "Es uno de los sistemas más sencillos de Nebrix: no necesita BIOS ni archivos complejos y funciona bien con RetroArch y Stella. Usa ROMs limpias y rutas correctas, y no lo mezcles con Atari 5200, Atari 7800 ni otros sistemas.",
});

export const n3ds = guide(
  "Nintendo 3DS",
  "Guía recomendada para preparar los juegos de Nintendo 3DS y que Azahar pueda ejecutarlos dentro de Nebrix.",
  {
    "Emulador usado":
      "Nintendo 3DS se ejecuta con Azahar. Nebrix detecta los juegos y los abre en el emulador.",
    "Juegos encriptados":
      "Si Azahar muestra “Tu aplicación está encriptada”, el emulador funciona, pero el juego está cifrado. No se iniciará hasta que tengas una copia propia compatible, descifrada o preparada.",
    "Formatos compatibles":
      "Usa archivos .3ds, .cci o .cxi. El contenido instalado en Azahar se abre desde Azahar. Los juegos pueden estar sueltos o en una carpeta por juego.",
    BIOS: `No existe una BIOS tradicional, pero algunos contenidos requieren tus propias claves, datos del sistema o contenido preparado. ${notIncluded("juegos, BIOS, firmware, claves, tickets ni otros archivos propietarios")}`,
    "Carpeta correcta": ownFolder("Nintendo 3DS", "Nintendo DS o Game Boy Advance"),
    "Doble pantalla y pantalla táctil":
      "Azahar permite ajustar la disposición de las dos pantallas para cada juego. Algunos títulos usan la pantalla táctil, el giroscopio, la cámara o el micrófono.",
    Controles: PADS,
    "Actualizaciones y contenido adicional":
      "Las actualizaciones y el contenido adicional deben prepararse para Azahar. Mantenlos separados del juego base para que Nebrix detecte el archivo correcto.",
    "Uso recomendado": READ_AND_STATES,
    "Notas importantes":
      "“Disponible” solo indica que Nebrix encontró un archivo en la carpeta de Nintendo 3DS. No garantiza que el juego esté descifrado, completo o que pueda ejecutarse. Si Azahar pregunta por una actualización en cada inicio, desactiva “Buscar actualizaciones” en su configuración general.",
  },
);

export const nds = guide("Nintendo DS", recommended("Nintendo DS", "melonDS"), {
  "Emulador usado":
    "Nintendo DS se ejecuta con melonDS. Nebrix detecta los juegos y los abre en el emulador.",
  "BIOS y firmware": `No hacen falta bios7.bin, bios9.bin ni firmware.bin: melonDS trae su propia BIOS. ${OWN_FILES}`,
  "Formato compatible":
    "Usa archivos .nds extraídos. Los archivos comprimidos deben extraerse antes de actualizar la lista.",
  "Carpeta correcta": ownFolder("Nintendo DS", "Nintendo 3DS o Game Boy Advance"),
  "Configuración de pantalla":
    "Se recomienda la disposición horizontal, con las dos pantallas una al lado de la otra. Puedes cambiarla en melonDS, en “View > Screen layout”.",
  "Tamaño y distribución":
    "En el mismo menú puedes ajustar “Screen size”, “Screen gap” y “Screen sizing” para cambiar el tamaño, la separación y la distribución de las pantallas.",
  "Pantalla táctil":
    "El ratón actúa sobre la pantalla táctil. Haz clic o arrastra sobre ella como lo harías con el lápiz de la consola.",
  Controles: PADS,
  Guardado: SAVES,
  "Uso recomendado": READ_AND_STATES,
  "Notas importantes":
    "Si un juego no inicia, revisa el archivo, la carpeta, el formato y la región, y comprueba que no sea una ROM modificada o un juego de Nintendo 3DS.",
});

export const gba = guide("Game Boy Advance", recommended("Game Boy Advance", "RetroArch"), {
  "Núcleo usado":
    "Los juegos se ejecutan en RetroArch con el núcleo configurado para GBA. Nebrix lo selecciona al iniciar el juego.",
  BIOS: `El archivo gba_bios.bin es opcional y mejora la precisión. Si lo usas, colócalo en Engine\\RetroArch\\system, la carpeta que abre la entrada “Super Nintendo” del Gestor de BIOS. ${OWN_FILES}`,
  "Formatos compatibles": "Usa archivos .gba extraídos, sueltos o en una carpeta por juego.",
  "Carpeta correcta": ownFolder("Game Boy Advance", "Game Boy, Game Boy Color o Nintendo DS"),
  "Traducciones y versiones modificadas": PATCHED,
  Guardado: `RetroArch gestiona los tipos de guardado SRAM, Flash y EEPROM. ${SAVES}`,
  "Reloj interno":
    "Algunos juegos dependen de un reloj interno. Su funcionamiento depende de los ajustes de reloj y de guardado del núcleo.",
  "Funciones especiales":
    "Algunos cartuchos incluían sensor solar, sensor de movimiento, vibración u otros accesorios. Esas funciones pueden necesitar más configuración o comportarse de otra manera.",
  "Uso recomendado": READ_AND_STATES,
  "Notas importantes":
    "Si un juego no inicia, revisa el archivo, la carpeta, el formato y la región, y comprueba que no sea una ROM modificada o un juego de otro sistema.",
});

export const gbc = guide("Game Boy Color", recommended("Game Boy Color", "RetroArch y el núcleo Gambatte"), {
  "Núcleo usado": "Game Boy Color se ejecuta en RetroArch con el núcleo Gambatte.",
  "Formatos compatibles": "Usa archivos .gbc extraídos, sueltos o en una carpeta por juego.",
  BIOS: noBios("Game Boy Color"),
  "Carpeta correcta": ownFolder("Game Boy Color", "Game Boy o Game Boy Advance"),
  "Juegos compatibles con Game Boy":
    "Esta sección es para los juegos que son realmente de Game Boy Color. Un juego de Game Boy, aunque muestre mejoras de color, pertenece a la sección de Game Boy.",
  "Traducciones y versiones modificadas": PATCHED,
  Guardado: SAVES,
  "Uso recomendado": READ_AND_STATES,
  "Notas importantes":
    "Si un juego no inicia, revisa el archivo, la carpeta y el formato, y comprueba que no sea una ROM modificada o un juego de Game Boy o Game Boy Advance.",
});

export const gb = guide("Game Boy", recommended("Game Boy", "RetroArch y el núcleo Gambatte"), {
  "Núcleo usado": "Game Boy se ejecuta en RetroArch con el núcleo Gambatte.",
  "Formatos compatibles": "Usa archivos .gb extraídos, sueltos o en una carpeta por juego.",
  BIOS: noBios("Game Boy"),
  "Carpeta correcta": ownFolder("Game Boy", "Game Boy Color o Game Boy Advance"),
  "Juegos Super Game Boy":
    "Los juegos marcados para Super Game Boy siguen siendo juegos de Game Boy. Los colores o los marcos adicionales dependen del núcleo.",
  "Traducciones y versiones modificadas": PATCHED,
  Guardado: SAVES,
  "Uso recomendado": READ_AND_STATES,
  "Notas importantes":
    "Si un juego no inicia, revisa el archivo, la carpeta y el formato, y comprueba que no sea una ROM modificada o un juego de Game Boy Color o Game Boy Advance.",
});

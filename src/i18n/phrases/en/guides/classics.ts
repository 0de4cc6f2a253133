import type { Phrases } from "../../../phrasebook.ts";

export const classicsGuides: Phrases = {
  "Atari 2600 se ejecuta en RetroArch con el núcleo Stella: una opción ligera, estable y recomendada para este sistema clásico.":
    "Atari 2600 runs in RetroArch with the Stella core: a light, stable and recommended choice for this classic system.",
  "Los juegos comunes no necesitan BIOS.": "Ordinary games need no BIOS.",
  "Cuando uno no abre, casi siempre hay un problema con el archivo, la ruta o el formato, y no una BIOS ausente.":
    "When one does not open, it is almost always the file, the folder or the format, not a missing BIOS.",
  "Coloca los juegos en la carpeta configurada para el sistema.":
    "Put the games into the folder set for the system.",
  "Usa ROMs limpias y extraídas, como .a26, .bin u otras que acepte Stella.":
    "Use clean, unpacked ROMs, such as .a26, .bin or others that Stella supports.",
  "Evita .zip y .rar si Nebrix no los detecta.": "Avoid .zip and .rar if Nebrix does not find them.",
  "Puedes usar la carpeta interna de Nebrix o una ruta externa.":
    "You can use Nebrix's own folder or an external one.",
  "Cada juego debe estar en la carpeta correcta y conservar su archivo ROM real.":
    "Each game must be in the right folder and keep its actual ROM file.",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos.":
    "Use “Refresh list” after adding, moving or replacing games.",
  "Los controles son simples, pero algunos juegos necesitan Start, Select, Reset, los interruptores de dificultad o mandos tipo paddle.":
    "The controls are simple, but some games need Start, Select, Reset, the difficulty switches or paddle controllers.",
  "Puedes asignarlos en los ajustes de entrada de RetroArch.":
    "You can assign them in RetroArch's input settings.",
  "Imagen y proporción": "Picture and aspect ratio",
  "Es una imagen simple, pensada para pantallas antiguas.": "It is a simple picture, made for old screens.",
  "Mantén la proporción clásica sin estirarla; los filtros o shaders ligeros de RetroArch son opcionales.":
    "Keep the classic ratio without stretching it; RetroArch's light filters or shaders are optional.",
  "Es un sistema muy ligero.": "It is a very light system.",
  "Si algo falla, lo más probable es que el archivo esté dañado, sea de otra consola o no sea compatible con el núcleo cargado.":
    "If something fails, the file is most likely damaged, from another console or not supported by the loaded core.",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde “Jugar”.":
    "Put the games into the system's folder, open Nebrix, use “Refresh list” after changes and open the game with “Play”.",
  "Si el archivo existe y su formato es compatible, aparece como “Disponible”; si falta, está en otra ruta o no es compatible con este sistema, aparece como “ROM faltante”.":
    "If the file is there and its format is supported, it shows as “Available”; if it is missing, somewhere else or not supported by this system, it shows as “Missing ROM”.",
  "Es uno de los sistemas más sencillos de Nebrix: no necesita BIOS ni archivos complejos y funciona bien con RetroArch y Stella.":
    "It is one of the simplest systems in Nebrix: it needs no BIOS or complex files and works well with RetroArch and Stella.",
  "Usa ROMs limpias y rutas correctas, y no lo mezcles con Atari 5200, Atari 7800 ni otros sistemas.":
    "Use clean ROMs and the right folders, and do not mix it with Atari 5200, Atari 7800 or other systems.",
  "Atari 7800 se ejecuta en RetroArch con el núcleo ProSystem, una configuración ligera y recomendada para este sistema.":
    "Atari 7800 runs in RetroArch with the ProSystem core, a light and recommended setup for this system.",
  "Muchos juegos funcionan en RetroArch sin BIOS, pero se recomienda la del sistema, 7800 BIOS (U).rom en Engine\\RetroArch\\system, para una compatibilidad más completa y una emulación más fiel.":
    "Many games work in RetroArch without a BIOS, but the system's own, 7800 BIOS (U).rom in Engine\\RetroArch\\system, is recommended for fuller compatibility and more faithful emulation.",
  "Si un juego no abre, revisa primero el formato, después la ruta y por último la BIOS.":
    "If a game does not open, check the format first, then the folder and last the BIOS.",
  "Usa ROMs limpias y extraídas, como .a78, .bin u otras que acepte ProSystem.":
    "Use clean, unpacked ROMs, such as .a78, .bin or others that ProSystem supports.",
  "El formato .a78 es una buena elección porque puede incluir datos del cartucho.":
    ".a78 is a good choice, as it can hold data about the cartridge.",
  "No mezclar con otros Atari": "Do not mix with other Ataris",
  "Aunque la consola estaba relacionada con los juegos de Atari 2600, Nebrix separa Atari 7800 de Atari 2600, Atari 5200 y otros sistemas.":
    "Although the console was related to the Atari 2600's games, Nebrix keeps Atari 7800 apart from Atari 2600, Atari 5200 and other systems.",
  "Cada uno tiene su propia sección, su carpeta y su núcleo.": "Each has its own section, folder and core.",
  "Varios juegos usan más de un botón.": "Several games use more than one button.",
  "Los controles se configuran en RetroArch; algunos títulos necesitan los botones de disparo, pausa, reset o select, o ajustes para su tipo de mando.":
    "The controls are set up in RetroArch; some titles need the fire, pause, reset or select buttons, or settings for their kind of controller.",
  "Usa la proporción clásica sin estirar la imagen.": "Use the classic ratio without stretching the picture.",
  "Es una imagen retro de baja resolución que no necesita mejoras pesadas; los filtros o shaders ligeros de RetroArch son opcionales.":
    "It is a low-resolution retro picture that needs no heavy enhancements; RetroArch's light filters or shaders are optional.",
  "La lentitud, una pantalla negra o un juego que no inicia suelen deberse al archivo, la región, el formato, una ROM dañada o ajustes incorrectos del núcleo.":
    "Slowness, a black screen or a game that does not start are mostly down to the file, the region, the format, a damaged ROM or wrong core settings.",
  "Juegos homebrew o aftermarket": "Homebrew or aftermarket games",
  "Los juegos modernos, ampliados o aftermarket pueden comportarse de forma distinta a los comerciales.":
    "Modern, expanded or aftermarket games can behave differently from commercial ones.",
  "Prueba una ROM limpia, revisa su formato y comprueba si ProSystem puede ejecutarla.":
    "Try a clean ROM, check its format and see whether ProSystem can run it.",
  "Es un sistema sencillo, pero cuida el formato de los juegos y no lo mezcles con otros sistemas de Atari.":
    "It is a simple system, but mind the format of the games and do not mix it with other Atari systems.",
  "Con ROMs limpias y extraídas, rutas correctas y RetroArch con ProSystem tendrás la mejor experiencia.":
    "With clean, unpacked ROMs, the right folders and RetroArch with ProSystem you will get the best experience.",
  "Ares es el motor de este sistema.": "Ares is this system's emulator.",
  "Nebrix se encarga de las rutas, de la detección de los juegos y de su inicio directo desde la biblioteca.":
    "Nebrix takes care of the folders, finds the games and starts them straight from the library.",
  "Ares necesita la BIOS de la consola, un archivo de 64 KB con cualquier nombre.":
    "Ares needs the console's BIOS, a 64 KB file with any name.",
  "Colócala desde la entrada “Neo Geo Pocket Color / Ares” del Gestor de BIOS, en Configuración.":
    "Put it in place from the “Neo Geo Pocket Color / Ares” entry of the BIOS Manager, in Settings.",
  "Este sistema no utiliza neogeo.zip: ese archivo pertenece a Neo Geo arcade, MVS, AES y MAME, no a la portátil.":
    "This system does not use neogeo.zip: that file belongs to Neo Geo arcade, MVS, AES and MAME, not to the handheld.",
  "Algunos archivos de Neo Geo Pocket son .ngp; aun así, conviene mantener cada sistema por separado.":
    "Some Neo Geo Pocket files are .ngp; even so, it is best to keep each system apart.",
  "Sistema correcto": "The right system",
  "No mezcles estos juegos con los de Neo Geo arcade, Neo Geo AES, Neo Geo CD o MAME.":
    "Do not mix these games with those of Neo Geo arcade, Neo Geo AES, Neo Geo CD or MAME.",
  "A pesar del nombre, es una portátil distinta que necesita otro núcleo de emulación.":
    "Despite the name, it is a different machine, a handheld that needs another emulation core.",
  "Mantén la proporción original de la pantalla de la portátil.":
    "Keep the original aspect ratio of the handheld's screen.",
  "Si quieres una imagen más limpia o más retro, puedes elegir filtros o shaders ligeros en el emulador.":
    "If you want a cleaner or more retro picture, you can choose light filters or shaders in the emulator.",
  "Cuando un juego no abre, la causa suele ser el formato, la ruta, una ROM dañada o un archivo que pertenece a otro sistema.":
    "When a game does not open, it is usually the format, the folder, a damaged ROM or a file from another system.",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde Nebrix.":
    "Put the games into the system's folder, open Nebrix, use “Refresh list” after changes and open the game from Nebrix.",
  "No necesitas una BIOS de arcade ni neogeo.zip, y no debes mezclar estos juegos con las ROMs de MAME.":
    "You need neither an arcade BIOS nor neogeo.zip, and must not mix these games with MAME ROMs.",
  "Mantén los juegos extraídos, bien nombrados y en su carpeta.":
    "Keep the games unpacked, well named and in their folder.",
  "PC Engine / TurboGrafx-16 se ejecuta en RetroArch con el núcleo Beetle PCE Fast: una opción ligera, estable y recomendada para este sistema.":
    "PC Engine / TurboGrafx-16 runs in RetroArch with the Beetle PCE Fast core: a light, stable and recommended choice for this system.",
  "Los juegos en HuCard no suelen necesitar BIOS.": "HuCard games usually need no BIOS.",
  "Si uno no abre, comprueba que exista, que esté en la carpeta correcta y que sea compatible.":
    "If one does not open, make sure that it is there, in the right folder and supported.",
  "Esto no vale para PC Engine CD / TurboGrafx-CD: los juegos en CD se emulan de otra forma y pueden requerir una BIOS específica.":
    "This does not apply to PC Engine CD / TurboGrafx-CD: CD games are emulated differently and may need a specific BIOS.",
  "Usa ROMs limpias y extraídas, normalmente .pce u otro formato que acepte Beetle PCE Fast.":
    "Use clean, unpacked ROMs, usually .pce or another format that Beetle PCE Fast supports.",
  "PC Engine y TurboGrafx-16": "PC Engine and TurboGrafx-16",
  "Son la misma familia de consolas.": "They are the same family of consoles.",
  "PC Engine fue el nombre usado sobre todo en Japón y TurboGrafx-16 el que se usó en América, por eso Nebrix las reúne en una sola sección.":
    "PC Engine was the name used mostly in Japan and TurboGrafx-16 the one used in America, so Nebrix keeps them in a single section.",
  "No mezclar con otros sistemas": "Do not mix with other systems",
  "No mezcles estos juegos con los de PC Engine CD, TurboGrafx-CD o PC Engine SuperGrafx.":
    "Do not mix these games with those of PC Engine CD, TurboGrafx-CD or PC Engine SuperGrafx.",
  "Esos sistemas pueden necesitar otros núcleos, una BIOS o ajustes distintos.":
    "Those systems may need other cores, a BIOS or different settings.",
  "La mayoría de los juegos usa dos botones, además de Start/Run y Select.":
    "Most games use two buttons, plus Start/Run and Select.",
  "Algunos necesitan ajustes especiales o mandos con más botones.":
    "Some need special settings or controllers with more buttons.",
  "Todo ello se configura en los controles de RetroArch.": "All of this is set up in RetroArch's controls.",
  "Mantén la proporción clásica, sin estirar la imagen.":
    "Keep the classic ratio, without stretching the picture.",
  "Estos juegos no necesitan mejoras gráficas pesadas; si prefieres una imagen más suave o más clásica, usa filtros o shaders ligeros de RetroArch.":
    "These games need no heavy enhancements; if you prefer a smoother or more classic picture, use RetroArch's light filters or shaders.",
  "Es un sistema ligero.": "It is a light system.",
  "Una pantalla negra, un juego que no inicia o un comportamiento extraño suelen deberse al archivo, al formato, a la ruta o a que el juego pertenece a un sistema relacionado.":
    "A black screen, a game that does not start or odd behaviour are mostly down to the file, the format, the folder or a game that belongs to a related system.",
  "Es un sistema fácil de preparar con juegos HuCard limpios y extraídos.":
    "It is an easy system to set up with clean, unpacked HuCard games.",
  "Usa RetroArch con Beetle PCE Fast, la carpeta correcta y no mezcles los juegos con PC Engine CD, TurboGrafx-CD ni SuperGrafx.":
    "Use RetroArch with Beetle PCE Fast and the right folder, and do not mix the games with PC Engine CD, TurboGrafx-CD or SuperGrafx.",
  "PC Engine SuperGrafx se ejecuta en RetroArch con el núcleo Beetle SuperGrafx, preparado específicamente para los juegos de este sistema.":
    "PC Engine SuperGrafx runs in RetroArch with the Beetle SuperGrafx core, made specifically for this system's games.",
  "Los juegos normales de SuperGrafx no suelen necesitar BIOS.":
    "Normal SuperGrafx games usually need no BIOS.",
  "Si un juego no abre, comprueba que el archivo exista, que esté en la carpeta correcta y que sea compatible con SuperGrafx.":
    "If a game does not open, make sure that the file is there, in the right folder and supported by SuperGrafx.",
  "Usa ROMs limpias y extraídas en un formato que RetroArch acepte, como .pce.":
    "Use clean, unpacked ROMs in a format that RetroArch supports, such as .pce.",
  "Evita los archivos comprimidos y los formatos equivocados si Nebrix no los detecta.":
    "Avoid compressed files and wrong formats if Nebrix does not find them.",
  "Sistema separado de PC Engine / TurboGrafx-16": "Kept apart from PC Engine / TurboGrafx-16",
  "SuperGrafx es un miembro más avanzado y poco común de la familia PC Engine.":
    "SuperGrafx is a more advanced and rare member of the PC Engine family.",
  "Nebrix lo mantiene en una sección propia para evitar errores de detección y para usar siempre el núcleo correcto.":
    "Nebrix gives it a section of its own to avoid detection mistakes and to always use the right core.",
  "No mezcles estos juegos con los de PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD o Sega CD.":
    "Do not mix these games with those of PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD or Sega CD.",
  "Esos sistemas pueden necesitar otro núcleo, otra BIOS u otra estructura de archivos.":
    "Those systems may need another core, another BIOS or another file structure.",
  "Catálogo reducido": "A small catalogue",
  "El sistema tuvo muy pocos juegos, así que una sección corta es normal.":
    "The system had very few games, so a short section is normal.",
  "Lo importante es conservar archivos correctos y bien ordenados para que aparezcan como “Disponible”.":
    "What matters is keeping the right files in good order, so that they show as “Available”.",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos para que el cambio aparezca en la biblioteca.":
    "Use “Refresh list” after adding, moving or replacing games, so that the change shows in the library.",
  "En resumen: usa RetroArch con Beetle SuperGrafx, mantén los juegos extraídos en su propia carpeta y no los mezcles con PC Engine normal, PC Engine CD ni TurboGrafx-CD.":
    "In short: use RetroArch with Beetle SuperGrafx, keep the games unpacked in their own folder and do not mix them with the original PC Engine, PC Engine CD or TurboGrafx-CD.",
  "WonderSwan se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y por su buen soporte de la portátil clásica de Bandai.":
    "WonderSwan runs on Ares, the emulator we recommend for its compatibility, its direct start and its good support of Bandai's classic handheld.",
  "WonderSwan normal no necesita BIOS en la mayoría de los juegos.":
    "The original WonderSwan needs no BIOS for most games.",
  "Si un título no inicia, comprueba que el archivo exista, que esté en la carpeta correcta y que sea de WonderSwan y no de WonderSwan Color.":
    "If a title does not start, make sure that the file is there, in the right folder and for WonderSwan, not WonderSwan Color.",
  "Coloca los juegos en la carpeta interna o externa configurada para el sistema.":
    "Put the games into the internal or external folder set for the system.",
  "No guardes allí archivos comprimidos, juegos de WonderSwan Color ni archivos de otros sistemas.":
    "Do not keep compressed files, WonderSwan Color games or files of other systems there.",
  "Sistema separado de WonderSwan Color": "Kept apart from WonderSwan Color",
  "Nebrix mantiene WonderSwan y WonderSwan Color en secciones distintas.":
    "Nebrix keeps WonderSwan and WonderSwan Color in separate sections.",
  "Aunque ambas son portátiles de Bandai, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "Both are Bandai handhelds, but keeping them apart avoids detection mistakes, wrong folders and trouble starting games.",
  "Pantalla y orientación": "Screen and orientation",
  "Algunos juegos se juegan en vertical y otros en horizontal.":
    "Some games are played with the console held vertically, others horizontally.",
  "Si la imagen aparece girada o con una disposición extraña, ajústala en las opciones de pantalla u orientación de Ares; normalmente no es un fallo de Nebrix.":
    "If the picture is turned or oddly laid out, adjust it in Ares's display or orientation options; normally it is not a fault of Nebrix.",
  "Carga desde Ares": "Loading in Ares",
  "Ares puede tardar unos segundos en abrirse o en cargar el juego.":
    "Ares can take a few seconds to open or to load the game.",
  "Espera a que termine de iniciar antes de cerrar su ventana o de abrir otro título.":
    "Wait for it to finish starting before you close its window or open another title.",
  "Después de agregar, quitar o mover juegos, usa “Actualizar lista”.":
    "After adding, removing or moving games, use “Refresh list”.",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan y que no se haya movido a otra ruta.":
    "If a game shows as “Missing ROM”, make sure that the actual file is in the folder set for WonderSwan and has not been moved elsewhere.",
  "WonderSwan Color se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y porque reproduce correctamente los juegos a color de la portátil de Bandai.":
    "WonderSwan Color runs on Ares, the emulator we recommend for its compatibility, its direct start and its faithful handling of the colour games of Bandai's handheld.",
  "La mayoría de los juegos no necesita BIOS.": "Most games need no BIOS.",
  "Si un título no inicia, comprueba primero que el archivo exista, que esté en la carpeta correcta y que sea realmente un juego de WonderSwan Color.":
    "If a title does not start, first make sure that the file is there, in the right folder and really a WonderSwan Color game.",
  "No guardes allí juegos de WonderSwan normal, archivos comprimidos ni ROMs de otros sistemas.":
    "Do not keep games of the original WonderSwan, compressed files or ROMs of other systems there.",
  "Sistema separado de WonderSwan": "Kept apart from WonderSwan",
  "Aunque son de la misma familia, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "They are of the same family, but keeping them apart avoids detection mistakes, wrong folders and trouble starting games.",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan Color.":
    "If a game shows as “Missing ROM”, make sure that the actual file is in the folder set for WonderSwan Color.",
};

import type { Phrases } from "../../../phrasebook.ts";

export const adviceGuides: Phrases = {
  "Sega CD / Mega CD en Ares": "Sega CD / Mega CD no Ares",
  "El emulador puede llamarlo Mega CD, que es el nombre del mismo hardware en Japón y Europa.":
    "O emulador pode chamá-lo de Mega CD, que é o nome do mesmo hardware no Japão e na Europa.",
  "Ares puede tardar unos segundos en abrirse después de iniciar un juego desde Nebrix.":
    "O Ares pode levar alguns segundos para abrir depois de iniciar um jogo pelo Nebrix.",
  "Espera a que termine de cargar antes de cerrar la ventana, cambiar de juego o pulsar “Jugar” varias veces.":
    "Espere terminar de carregar antes de fechar a janela, trocar de jogo ou clicar em “Jogar” várias vezes.",
  "Ares necesita tu propia BIOS de Sega CD / Mega CD.":
    "O Ares precisa da sua própria BIOS de Sega CD / Mega CD.",
  "Nebrix no incluye BIOS propietarias: debes colocar y configurar tus propios archivos legales.":
    "O Nebrix não inclui BIOS proprietárias: você deve colocar e configurar seus próprios arquivos legais.",
  "Nombres recomendados para mantener la configuración ordenada:":
    "Nomes recomendados para manter a configuração organizada:",
  "BIOS_CD_U.BIN para juegos de Estados Unidos": "BIOS_CD_U.BIN para jogos dos Estados Unidos",
  "BIOS_CD_J.BIN para juegos de Japón": "BIOS_CD_J.BIN para jogos do Japão",
  "BIOS_CD_E.BIN para juegos de Europa": "BIOS_CD_E.BIN para jogos da Europa",
  "Si un juego se queda en la pantalla fija de SEGA o Mega CD, la BIOS suele ser de otra región o incompatible, o hay que revisar el archivo del juego.":
    "Se um jogo travar na tela fixa da SEGA ou do Mega CD, a BIOS costuma ser de outra região ou incompatível, ou é preciso conferir o arquivo do jogo.",
  "Un juego funciona cuando llega a su introducción real, a la pantalla de título, al menú principal o a la partida.":
    "Um jogo funciona quando chega à introdução real, à tela de título, ao menu principal ou à partida.",
  "Para probar varios juegos de Sega CD más rápido no hace falta cerrar Ares e iniciar cada uno desde Nebrix.":
    "Para testar vários jogos de Sega CD mais rápido, não é preciso fechar o Ares e iniciar cada um pelo Nebrix.",
  "Con Ares abierto, usa su propio menú:": "Com o Ares aberto, use o próprio menu dele:",
  "Desde allí puedes cargar otro juego directamente, sin reiniciar el emulador.":
    "Dali você pode carregar outro jogo diretamente, sem reiniciar o emulador.",
  "Nebrix funciona como biblioteca, organizador y lanzador; Ares es el motor de emulación de Sega CD.":
    "O Nebrix é a biblioteca, o organizador e o launcher; quem emula o Sega CD é o Ares.",
  "Esta versión de Resident Evil puede fallar en Dolphin 2603a, sobre todo la versión PAL con el ID de juego GBIP08.":
    "Esta versão de Resident Evil pode falhar no Dolphin 2603a, principalmente a versão PAL com o ID de jogo GBIP08.",
  "Los errores aparecen como “GFX FIFO”, un código de operación no reconocido, “OpcodeDecoding”, “cmd2 = 0x7F107F10” o una pantalla negra al iniciar.":
    "Os erros aparecem como “GFX FIFO”, um opcode não reconhecido, “OpcodeDecoding”, “cmd2 = 0x7F107F10” ou uma tela preta ao iniciar.",
  "No se recomienda Direct3D 12 para esta versión, porque puede congelar Dolphin o impedir que el juego se cierre.":
    "Não recomendamos Direct3D 12 para esta versão, porque pode travar o Dolphin ou impedir que o jogo feche.",
  "Ajustes sugeridos para prueba:": "Ajustes sugeridos para teste:",
  "Motor gráfico: Vulkan u OpenGL": "Backend gráfico: Vulkan ou OpenGL",
  "Arreglo para pantallas panorámicas: desactivado": "Hack de widescreen: desativado",
  "Filtrado de texturas: Valor predeterminado": "Filtragem de texturas: Padrão",
  "Iluminación por píxel: desactivado": "Iluminação por pixel: desativada",
  "Muestreo manual de texturas: desactivado": "Amostragem manual de texturas: desativada",
  "Puerto 4: Ninguno, salvo que el juego requiera GBA integrado":
    "Porta 4: Nenhum, a menos que o jogo exija GBA integrado",
  "XFB: mantener la configuración normal si los cambios causan nuevos errores":
    "XFB: manter a configuração normal se as mudanças causarem novos erros",
  "Notas:": "Notas:",
  "Si aparecen esos errores, cierra el juego y no insistas con esa versión.":
    "Se esses erros aparecerem, feche o jogo e não insista nessa versão.",
  "El problema no significa que tu PC tenga poca potencia ni que Nebrix falle: puede ser una incompatibilidad concreta entre esa versión y Dolphin.":
    "O problema não significa que seu PC seja fraco nem que o Nebrix falhe: pode ser uma incompatibilidade específica entre essa versão e o Dolphin.",
  "La relación de aspecto no es la causa del problema y puedes elegirla libremente.":
    "A proporção da tela não é a causa do problema, e você pode escolhê-la livremente.",
  "Otra versión o región obtenida legalmente puede funcionar mejor.":
    "Outra versão ou região obtida legalmente pode funcionar melhor.",
  "Estos ajustes son una nota de compatibilidad basada en pruebas propias: una referencia de trabajo, no una regla absoluta.":
    "Estes ajustes são uma nota de compatibilidade baseada em testes próprios: uma referência de trabalho, não uma regra absoluta.",
  "Emulación recomendada — Arcade": "Emulação recomendada — Arcade",
  "Ajustes recomendados:": "Ajustes recomendados:",
  "Modo de pantalla:": "Modo de tela:",
  "Pac-Man Vs. es un juego de GameCube que usa la conexión con Game Boy Advance.":
    "Pac-Man Vs. é um jogo de GameCube que usa a conexão com o Game Boy Advance.",
  "No es un juego de un solo mando: un jugador usa la pantalla de una Game Boy Advance y los demás la de GameCube.":
    "Não é um jogo para um só controle: um jogador usa a tela de um Game Boy Advance e os outros, a do GameCube.",
  "Dolphin lo permite con “GBA integrado”.": "O Dolphin permite isso com o “GBA integrado”.",
  "No necesitas una GameCube, una Game Boy Advance ni un adaptador reales: se abre una ventana pequeña con la pantalla de Game Boy Advance, siempre que hayas configurado tu propia BIOS de Game Boy Advance.":
    "Você não precisa de um GameCube, um Game Boy Advance nem um adaptador reais: abre-se uma janela pequena com a tela do Game Boy Advance, desde que você tenha configurado sua própria BIOS de Game Boy Advance.",
  "Requisitos para jugar offline:": "Requisitos para jogar offline:",
  "De dos a cuatro jugadores": "De dois a quatro jogadores",
  "Puerto 1: mando estándar, obligatorio.": "Porta 1: controle padrão, obrigatório.",
  "Sirve cualquier mando moderno configurado en Dolphin.":
    "Serve qualquer controle moderno configurado no Dolphin.",
  "Puerto 4: “GBA integrado”, obligatorio.": "Porta 4: “GBA integrado”, obrigatório.",
  "Se elige en los ajustes de mandos de Dolphin y lo usa quien controla a Pac-Man desde la ventana pequeña.":
    "É escolhido nos ajustes de controles do Dolphin e usado por quem controla o Pac-Man na janela pequena.",
  "Archivo requerido:": "Arquivo necessário:",
  "Ruta recomendada en Nebrix:": "Pasta recomendada no Nebrix:",
  "Nebrix no incluye BIOS propietarias: debes colocar tu propio archivo, obtenido legalmente.":
    "O Nebrix não inclui BIOS proprietárias: você deve colocar seu próprio arquivo, obtido legalmente.",
  "Sin él, Dolphin puede avisar de que no puede abrir gba_bios.bin y el juego no podrá usar la conexión.":
    "Sem ele, o Dolphin pode avisar que não consegue abrir gba_bios.bin e o jogo não poderá usar a conexão.",
  "Cómo se juega:": "Como se joga:",
  "La pantalla grande es GameCube: allí juegan los fantasmas con mandos normales.":
    "A tela grande é o GameCube: ali jogam os fantasmas com controles normais.",
  "La ventana pequeña es Game Boy Advance: allí juega Pac-Man.":
    "A janela pequena é o Game Boy Advance: ali joga o Pac-Man.",
  "Para empezar, haz clic en la ventana pequeña y pulsa START.":
    "Para começar, clique na janela pequena e aperte START.",
  "Este juego puede confundir al principio, porque su configuración es distinta a la de la mayoría de los juegos de GameCube.":
    "Este jogo pode confundir no começo, porque a configuração é diferente da maioria dos jogos de GameCube.",
  "Si pide conectar una Game Boy Advance, es una condición del juego y no un fallo de Nebrix.":
    "Se ele pedir para conectar um Game Boy Advance, é uma condição do jogo e não uma falha do Nebrix.",
  "Si prefieres algo más sencillo, déjalo para más adelante y empieza con juegos de GameCube que usen un mando normal.":
    "Se preferir algo mais simples, deixe-o para depois e comece com jogos de GameCube que usem um controle normal.",
  "Esta es la primera configuración que funcionó en pruebas propias.":
    "Esta é a primeira configuração que funcionou em testes próprios.",
  "Es funcional, pero no absoluta: puedes experimentar.":
    "Ela funciona, mas não é a única: fique à vontade para experimentar.",
  "Este juego puede necesitar ajustes propios en su emulador.":
    "Este jogo pode precisar de ajustes próprios no emulador.",
  "• Empieza con la configuración predeterminada del emulador.":
    "• Comece com a configuração padrão do emulador.",
  "• Cambia un solo ajuste cada vez y vuelve a probar el juego.":
    "• Mude só um ajuste de cada vez e teste o jogo de novo.",
  "• Si aparecen errores gráficos, baja primero la resolución interna.":
    "• Se aparecerem erros gráficos, baixe primeiro a resolução interna.",
  "• Otra versión o región obtenida legalmente puede funcionar mejor.":
    "• Outra versão ou região obtida legalmente pode funcionar melhor.",
};

import type { Phrases } from "../../../phrasebook.ts";

export const arcadeGuides: Phrases = {
  "Flycast ejecuta los juegos arcade de Atomiswave.": "O Flycast roda os jogos de arcade do Atomiswave.",
  "Conserva los nombres de archivo del set y no mezcles estos juegos con los de Dreamcast, Naomi o Naomi 2.":
    "Mantenha os nomes de arquivo do set e não misture estes jogos com os de Dreamcast, Naomi ou Naomi 2.",
  "Déjala como .zip, con ese nombre y sin extraerla.": "Deixe-a como .zip, com esse nome e sem extraí-la.",
  "Para colocarla, usa “Abrir carpeta” en la entrada “Sammy Atomiswave” del Gestor de BIOS: abre exactamente la carpeta correcta.":
    "Para colocá-la, use “Abrir pasta” no item “Sammy Atomiswave” do Gerenciador de BIOS: ele abre exatamente a pasta certa.",
  "Los juegos son archivos .zip o .7z con el nombre corto de su set.":
    "Os jogos são arquivos .zip ou .7z com o nome curto do set.",
  "No los extraigas ni los renombres, y usa los del set correcto.":
    "Não os extraia nem renomeie, e use os do set certo.",
  "La placa es cercana al hardware de Sega Naomi.": "A placa é próxima do hardware do Sega Naomi.",
  "Algunos juegos necesitan controles de arcade, como un botón de créditos y Start, o ajustes propios del título.":
    "Alguns jogos precisam de controles de arcade, como um botão de créditos e Start, ou de ajustes próprios do título.",
  "Si un juego no inicia, se queda en negro o vuelve al menú, revisa primero awbios.zip y la carpeta de la ROM.":
    "Se um jogo não iniciar, ficar com a tela preta ou voltar ao menu, confira primeiro awbios.zip e a pasta da ROM.",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos, aunque comparta el emulador con otros.":
    "Cada sistema mantém suas próprias pastas, sua BIOS e seus arquivos, mesmo que divida o emulador com outros.",
  "Usa el Flycast preparado para este sistema.": "Use o Flycast preparado para este sistema.",
  "Naomi 2 está separado de Sega Naomi y tiene su propia carpeta; no mezcles sus juegos con los de Naomi, Dreamcast o Atomiswave.":
    "O Naomi 2 é separado do Sega Naomi e tem sua própria pasta; não misture seus jogos com os de Naomi, Dreamcast ou Atomiswave.",
  "La BIOS es naomi2.zip, distinta de la de Naomi.": "A BIOS é naomi2.zip, diferente da do Naomi.",
  "ROMs y CHD": "ROMs e CHD",
  "Algunos juegos usan un .zip o .7z principal, que puede seguir comprimido, y además una carpeta con archivos .chd ya extraídos.":
    "Alguns jogos usam um .zip ou .7z principal, que pode continuar compactado, e também uma pasta com arquivos .chd já extraídos.",
  "Estructura importante": "Estrutura importante",
  "La carpeta de los CHD lleva el nombre corto de la ROM: el juego initdexp.zip necesita una carpeta llamada initdexp con sus archivos .chd dentro.":
    "A pasta dos CHD leva o nome curto da ROM: o jogo initdexp.zip precisa de uma pasta chamada initdexp com seus arquivos .chd dentro.",
  "Si la carpeta tiene otro nombre o el CHD sigue dentro de otro archivo comprimido, el juego se cierra al iniciar o no carga.":
    "Se a pasta tiver outro nome ou o CHD continuar dentro de outro arquivo compactado, o jogo fecha ao iniciar ou não carrega.",
  "Si un juego no inicia, comprueba que esté la BIOS, que esté el .zip del juego y que la carpeta del CHD tenga el nombre correcto.":
    "Se um jogo não iniciar, veja se a BIOS está lá, se o .zip do jogo está lá e se a pasta do CHD tem o nome certo.",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos.":
    "Cada sistema mantém suas próprias pastas, sua BIOS e seus arquivos.",
  "Que un juego use Flycast no significa que pueda estar en la carpeta de otro sistema.":
    "Um jogo usar Flycast não significa que possa estar na pasta de outro sistema.",
  "Usa Flycast y conserva los nombres de archivo del set.":
    "Use o Flycast e mantenha os nomes de arquivo do set.",
  "No mezcles estos juegos con los de Dreamcast, Atomiswave o Naomi 2.":
    "Não misture estes jogos com os de Dreamcast, Atomiswave ou Naomi 2.",
  "Algunos juegos solo necesitan su .zip o .7z.": "Alguns jogos só precisam do .zip ou .7z.",
  "Tres juegos usan otra: The House of the Dead 2, hod2bios.zip; Ferrari F355 Challenge, f355dlx.zip; Virtua Fighter 4, naomi2.zip.":
    "Três jogos usam outra: The House of the Dead 2, hod2bios.zip; Ferrari F355 Challenge, f355dlx.zip; Virtua Fighter 4, naomi2.zip.",
  "Déjalas como .zip, con esos nombres y sin extraerlas.":
    "Deixe-as como .zip, com esses nomes e sem extraí-las.",
  "Para colocarlas, usa “Abrir carpeta” en la entrada “Sega Naomi” del Gestor de BIOS.":
    "Para colocá-las, use “Abrir pasta” no item “Sega Naomi” do Gerenciador de BIOS.",
  "Otros necesitan también, junto a su .zip, una carpeta con el nombre corto del juego y el .chd extraído dentro: ikaruga.zip necesita una carpeta llamada ikaruga.":
    "Outros precisam também, junto do .zip, de uma pasta com o nome curto do jogo e o .chd extraído dentro: ikaruga.zip precisa de uma pasta chamada ikaruga.",
  "Flycast debe poder leer ese CHD, así que no lo dejes dentro de otro .zip.":
    "O Flycast deve conseguir ler esse CHD, então não o deixe dentro de outro .zip.",
  "Si un juego no inicia, comprueba que esté la BIOS, que el .zip sea el del juego correcto y que el CHD esté en su carpeta.":
    "Se um jogo não iniciar, veja se a BIOS está lá, se o .zip é o do jogo certo e se o CHD está em sua pasta.",
  "Algunos sets dependen de una versión concreta: unos funcionan solo con la ROM y otros necesitan la ROM y su CHD.":
    "Alguns sets dependem de uma versão específica: uns funcionam só com a ROM e outros precisam da ROM e do CHD.",
  "Recomendaciones generales para cargar juegos de arcade con MAME dentro de Nebrix.":
    "Recomendações gerais para rodar jogos de arcade com MAME no Nebrix.",
};

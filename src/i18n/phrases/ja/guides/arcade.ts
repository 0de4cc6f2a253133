import type { Phrases } from "../../../phrasebook.ts";

export const arcadeGuides: Phrases = {
  "Recomendaciones generales para cargar juegos de arcade con MAME dentro de Nebrix.":
    "MAMEを使ってNebrixでアーケードゲームを遊ぶための基本的なアドバイスです。",
  "Flycast ejecuta los juegos arcade de Atomiswave.": "FlycastがAtomiswaveのアーケードゲームを動かします。",
  "Conserva los nombres de archivo del set y no mezcles estos juegos con los de Dreamcast, Naomi o Naomi 2.":
    "セットのファイル名はそのままにし、ドリームキャスト、Naomi、Naomi 2のゲームと混ぜないでください。",
  "Déjala como .zip, con ese nombre y sin extraerla.": ".zipのまま、名前を変えず、展開もしないでください。",
  "Para colocarla, usa “Abrir carpeta” en la entrada “Sammy Atomiswave” del Gestor de BIOS: abre exactamente la carpeta correcta.":
    "配置するには、「BIOSの管理」の「Sammy Atomiswave」で「フォルダーを開く」を使います。正しいフォルダーがそのまま開きます。",
  "Los juegos son archivos .zip o .7z con el nombre corto de su set.":
    "ゲームは、セットの短い名前が付いた.zipまたは.7zファイルです。",
  "No los extraigas ni los renombres, y usa los del set correcto.":
    "展開も名前の変更もせず、正しいセットのものを使ってください。",
  "La placa es cercana al hardware de Sega Naomi.": "この基板は、Sega Naomiに近いハードウェアです。",
  "Algunos juegos necesitan controles de arcade, como un botón de créditos y Start, o ajustes propios del título.":
    "クレジットボタンやStartなどのアーケード操作や、専用の設定が必要なゲームもあります。",
  "Si un juego no inicia, se queda en negro o vuelve al menú, revisa primero awbios.zip y la carpeta de la ROM.":
    "ゲームが始まらない、真っ暗なまま、メニューに戻るといったときは、まずawbios.zipとROMのフォルダーを確認してください。",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos, aunque comparta el emulador con otros.":
    "エミュレーターが共通でも、フォルダー、BIOS、ファイルは機種ごとに別です。",
  "Usa el Flycast preparado para este sistema.": "この機種用に用意したFlycastを使ってください。",
  "Naomi 2 está separado de Sega Naomi y tiene su propia carpeta; no mezcles sus juegos con los de Naomi, Dreamcast o Atomiswave.":
    "Naomi 2はSega Naomiとは別で、専用フォルダーがあります。Naomi、ドリームキャスト、Atomiswaveのゲームと混ぜないでください。",
  "La BIOS es naomi2.zip, distinta de la de Naomi.": "BIOSはnaomi2.zipです。NaomiのBIOSとは別のものです。",
  "ROMs y CHD": "ROMとCHD",
  "Algunos juegos usan un .zip o .7z principal, que puede seguir comprimido, y además una carpeta con archivos .chd ya extraídos.":
    "メインの.zipまたは.7z（圧縮のままでかまいません）に加えて、展開済みの.chdファイルのフォルダーを使うゲームもあります。",
  "Estructura importante": "重要な構造",
  "La carpeta de los CHD lleva el nombre corto de la ROM: el juego initdexp.zip necesita una carpeta llamada initdexp con sus archivos .chd dentro.":
    "CHDのフォルダーには、ROMの短い名前を付けます。initdexp.zipなら、.chdファイルを入れたinitdexpというフォルダーが必要です。",
  "Si la carpeta tiene otro nombre o el CHD sigue dentro de otro archivo comprimido, el juego se cierra al iniciar o no carga.":
    "フォルダー名が違う、またはCHDが別の圧縮ファイルに入ったままだと、ゲームは起動時に終了するか、読み込まれません。",
  "Si un juego no inicia, comprueba que esté la BIOS, que esté el .zip del juego y que la carpeta del CHD tenga el nombre correcto.":
    "ゲームが始まらないときは、BIOSがあるか、ゲームの.zipがあるか、CHDのフォルダー名が正しいかを確認してください。",
  "Cada sistema conserva sus propias rutas, su BIOS y sus archivos.":
    "フォルダー、BIOS、ファイルは機種ごとに別です。",
  "Que un juego use Flycast no significa que pueda estar en la carpeta de otro sistema.":
    "Flycastを使うゲームでも、別の機種のフォルダーに置けるわけではありません。",
  "Usa Flycast y conserva los nombres de archivo del set.":
    "Flycastを使い、セットのファイル名はそのままにしてください。",
  "No mezcles estos juegos con los de Dreamcast, Atomiswave o Naomi 2.":
    "ドリームキャスト、Atomiswave、Naomi 2のゲームと混ぜないでください。",
  "Algunos juegos solo necesitan su .zip o .7z.": ".zipまたは.7zだけで動くゲームもあります。",
  "Tres juegos usan otra: The House of the Dead 2, hod2bios.zip; Ferrari F355 Challenge, f355dlx.zip; Virtua Fighter 4, naomi2.zip.":
    "別のBIOSを使うゲームが3つあります。The House of the Dead 2はhod2bios.zip、Ferrari F355 Challengeはf355dlx.zip、Virtua Fighter 4はnaomi2.zipです。",
  "Déjalas como .zip, con esos nombres y sin extraerlas.":
    "どれも.zipのまま、名前を変えず、展開もしないでください。",
  "Para colocarlas, usa “Abrir carpeta” en la entrada “Sega Naomi” del Gestor de BIOS.":
    "配置するには、「BIOSの管理」の「Sega Naomi」で「フォルダーを開く」を使います。",
  "Otros necesitan también, junto a su .zip, una carpeta con el nombre corto del juego y el .chd extraído dentro: ikaruga.zip necesita una carpeta llamada ikaruga.":
    ".zipと同じ場所に、ゲームの短い名前を付けたフォルダーを作り、展開した.chdを入れる必要があるゲームもあります。ikaruga.zipなら、ikarugaというフォルダーです。",
  "Flycast debe poder leer ese CHD, así que no lo dejes dentro de otro .zip.":
    "FlycastがCHDを読める必要があるので、別の.zipに入れたままにしないでください。",
  "Si un juego no inicia, comprueba que esté la BIOS, que el .zip sea el del juego correcto y que el CHD esté en su carpeta.":
    "ゲームが始まらないときは、BIOSがあるか、.zipが正しいゲームのものか、CHDがそのフォルダーにあるかを確認してください。",
  "Algunos sets dependen de una versión concreta: unos funcionan solo con la ROM y otros necesitan la ROM y su CHD.":
    "特定のバージョンに依存するセットもあり、ROMだけで動くものと、ROMとCHDの両方が必要なものがあります。",
};

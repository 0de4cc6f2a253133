import type { Phrases } from "../../../phrasebook.ts";

export const classicsGuides: Phrases = {
  "Atari 2600 se ejecuta en RetroArch con el núcleo Stella: una opción ligera, estable y recomendada para este sistema clásico.":
    "Atari 2600はRetroArchのStellaコアで動作します。軽くて安定した、この名機におすすめの構成です。",
  "Los juegos comunes no necesitan BIOS.": "一般的なゲームにBIOSは不要です。",
  "Cuando uno no abre, casi siempre hay un problema con el archivo, la ruta o el formato, y no una BIOS ausente.":
    "ゲームが開かない原因は、BIOSの不足ではなく、ほとんどの場合ファイル、フォルダー、形式にあります。",
  "Coloca los juegos en la carpeta configurada para el sistema.":
    "ゲームは、この機種用に設定したフォルダーに入れてください。",
  "Usa ROMs limpias y extraídas, como .a26, .bin u otras que acepte Stella.":
    ".a26、.binなど、Stellaが対応する展開済みの無改造のROMを使ってください。",
  "Evita .zip y .rar si Nebrix no los detecta.": "Nebrixが検出しないときは、.zipと.rarを避けてください。",
  "Puedes usar la carpeta interna de Nebrix o una ruta externa.":
    "Nebrixの内部フォルダーも外部フォルダーも使えます。",
  "Cada juego debe estar en la carpeta correcta y conservar su archivo ROM real.":
    "ゲームは正しいフォルダーに置き、実際のROMファイルを残しておいてください。",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos.":
    "ゲームの追加、移動、入れ替えをしたら「リストを更新」を使ってください。",
  "Los controles son simples, pero algunos juegos necesitan Start, Select, Reset, los interruptores de dificultad o mandos tipo paddle.":
    "操作はシンプルですが、Start、Select、Reset、難易度スイッチ、パドルコントローラーが必要なゲームもあります。",
  "Puedes asignarlos en los ajustes de entrada de RetroArch.": "RetroArchの入力設定で割り当てられます。",
  "Imagen y proporción": "映像と比率",
  "Es una imagen simple, pensada para pantallas antiguas.": "昔のテレビ向けのシンプルな映像です。",
  "Mantén la proporción clásica sin estirarla; los filtros o shaders ligeros de RetroArch son opcionales.":
    "引き伸ばさず、元の比率のままにしてください。RetroArchの軽いフィルターやシェーダーはお好みで使えます。",
  "Es un sistema muy ligero.": "とても動作の軽い機種です。",
  "Si algo falla, lo más probable es que el archivo esté dañado, sea de otra consola o no sea compatible con el núcleo cargado.":
    "うまく動かないときは、ファイルの破損、別のゲーム機のファイル、読み込んだコアの非対応が主な原因です。",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde “Jugar”.":
    "ゲームをその機種のフォルダーに入れ、Nebrixを開き、変更したら「リストを更新」を使い、「プレイ」でゲームを開きます。",
  "Si el archivo existe y su formato es compatible, aparece como “Disponible”; si falta, está en otra ruta o no es compatible con este sistema, aparece como “ROM faltante”.":
    "ファイルがあって形式に対応していれば「利用可能」、ファイルがない、別の場所にある、この機種に対応していない場合は「ROMがありません」と表示されます。",
  "Es uno de los sistemas más sencillos de Nebrix: no necesita BIOS ni archivos complejos y funciona bien con RetroArch y Stella.":
    "Nebrixで最も準備が簡単な機種の一つです。BIOSも複雑なファイルも不要で、RetroArchとStellaで快適に動きます。",
  "Usa ROMs limpias y rutas correctas, y no lo mezcles con Atari 5200, Atari 7800 ni otros sistemas.":
    "無改造のROMと正しいフォルダーを使い、Atari 5200、Atari 7800などの機種と混ぜないでください。",
  "Atari 7800 se ejecuta en RetroArch con el núcleo ProSystem, una configuración ligera y recomendada para este sistema.":
    "Atari 7800はRetroArchのProSystemコアで動作します。軽くて、この機種におすすめの構成です。",
  "Muchos juegos funcionan en RetroArch sin BIOS, pero se recomienda la del sistema, 7800 BIOS (U).rom en Engine\\RetroArch\\system, para una compatibilidad más completa y una emulación más fiel.":
    "多くのゲームはBIOSなしでもRetroArchで動きますが、互換性と再現度を高めるには、本体のBIOS（7800 BIOS (U).rom）をEngine\\RetroArch\\systemに入れるのがおすすめです。",
  "Si un juego no abre, revisa primero el formato, después la ruta y por último la BIOS.":
    "ゲームが開かないときは、形式、フォルダー、BIOSの順に確認してください。",
  "Usa ROMs limpias y extraídas, como .a78, .bin u otras que acepte ProSystem.":
    ".a78、.binなど、ProSystemが対応する展開済みの無改造のROMを使ってください。",
  "El formato .a78 es una buena elección porque puede incluir datos del cartucho.":
    ".a78はカートリッジの情報も含められるため、よい選択です。",
  "No mezclar con otros Atari": "ほかのAtariと混ぜない",
  "Aunque la consola estaba relacionada con los juegos de Atari 2600, Nebrix separa Atari 7800 de Atari 2600, Atari 5200 y otros sistemas.":
    "Atari 2600のゲームと関わりの深いゲーム機ですが、NebrixではAtari 7800をAtari 2600、Atari 5200などの機種と分けています。",
  "Cada uno tiene su propia sección, su carpeta y su núcleo.":
    "それぞれに専用の項目、フォルダー、コアがあります。",
  "Varios juegos usan más de un botón.": "複数のボタンを使うゲームもあります。",
  "Los controles se configuran en RetroArch; algunos títulos necesitan los botones de disparo, pausa, reset o select, o ajustes para su tipo de mando.":
    "操作はRetroArchで設定します。発射、ポーズ、リセット、セレクトの各ボタンや、コントローラーの種類に合わせた設定が必要なゲームもあります。",
  "Usa la proporción clásica sin estirar la imagen.": "引き伸ばさず、元の比率で表示してください。",
  "Es una imagen retro de baja resolución que no necesita mejoras pesadas; los filtros o shaders ligeros de RetroArch son opcionales.":
    "低解像度のレトロな映像なので、重い強化は不要です。RetroArchの軽いフィルターやシェーダーはお好みで使えます。",
  "La lentitud, una pantalla negra o un juego que no inicia suelen deberse al archivo, la región, el formato, una ROM dañada o ajustes incorrectos del núcleo.":
    "動作が遅い、画面が真っ暗、ゲームが始まらないといった問題の多くは、ファイル、地域、形式、ROMの破損、コアの設定ミスが原因です。",
  "Juegos homebrew o aftermarket": "自作ゲームや後年の新作ゲーム",
  "Los juegos modernos, ampliados o aftermarket pueden comportarse de forma distinta a los comerciales.":
    "近年の新作、拡張版、非公式のゲームは、市販のゲームと動作が異なることがあります。",
  "Prueba una ROM limpia, revisa su formato y comprueba si ProSystem puede ejecutarla.":
    "無改造のROMを試し、形式を確認して、ProSystemで実行できるか確かめてください。",
  "Es un sistema sencillo, pero cuida el formato de los juegos y no lo mezcles con otros sistemas de Atari.":
    "準備の簡単な機種ですが、ゲームの形式に注意し、Atariのほかの機種と混ぜないでください。",
  "Con ROMs limpias y extraídas, rutas correctas y RetroArch con ProSystem tendrás la mejor experiencia.":
    "展開済みの無改造のROM、正しいフォルダー、RetroArchとProSystemの組み合わせで、最も快適に遊べます。",
  "Ares es el motor de este sistema.": "この機種のエミュレーターはAresです。",
  "Nebrix se encarga de las rutas, de la detección de los juegos y de su inicio directo desde la biblioteca.":
    "フォルダーの管理、ゲームの検出、ライブラリからの直接起動はNebrixが行います。",
  "Ares necesita la BIOS de la consola, un archivo de 64 KB con cualquier nombre.":
    "Aresには本体のBIOSが必要です。64 KBのファイルで、名前は自由です。",
  "Colócala desde la entrada “Neo Geo Pocket Color / Ares” del Gestor de BIOS, en Configuración.":
    "「設定」の「BIOSの管理」にある「Neo Geo Pocket Color / Ares」から配置してください。",
  "Este sistema no utiliza neogeo.zip: ese archivo pertenece a Neo Geo arcade, MVS, AES y MAME, no a la portátil.":
    "この機種ではneogeo.zipを使いません。携帯機ではなく、ネオジオのアーケード、MVS、AES、MAME用のファイルです。",
  "Algunos archivos de Neo Geo Pocket son .ngp; aun así, conviene mantener cada sistema por separado.":
    "ネオジオポケットには.ngpのファイルもありますが、機種ごとに分けておくのがおすすめです。",
  "Sistema correcto": "正しい機種",
  "No mezcles estos juegos con los de Neo Geo arcade, Neo Geo AES, Neo Geo CD o MAME.":
    "ネオジオのアーケード、ネオジオAES、ネオジオCD、MAMEのゲームと混ぜないでください。",
  "A pesar del nombre, es una portátil distinta que necesita otro núcleo de emulación.":
    "名前は似ていますが、別のエミュレーションコアが必要な携帯機です。",
  "Mantén la proporción original de la pantalla de la portátil.": "携帯機の画面の元の比率を保ってください。",
  "Si quieres una imagen más limpia o más retro, puedes elegir filtros o shaders ligeros en el emulador.":
    "よりきれいな映像やレトロな映像にしたいときは、エミュレーターで軽いフィルターやシェーダーを選べます。",
  "Cuando un juego no abre, la causa suele ser el formato, la ruta, una ROM dañada o un archivo que pertenece a otro sistema.":
    "ゲームが開かない原因の多くは、形式、フォルダー、ROMの破損、ほかの機種のファイルです。",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde Nebrix.":
    "ゲームをその機種のフォルダーに入れ、Nebrixを開き、変更したら「リストを更新」を使い、Nebrixからゲームを開きます。",
  "No necesitas una BIOS de arcade ni neogeo.zip, y no debes mezclar estos juegos con las ROMs de MAME.":
    "アーケードのBIOSもneogeo.zipも不要です。MAMEのROMとは混ぜないでください。",
  "Mantén los juegos extraídos, bien nombrados y en su carpeta.":
    "ゲームは展開し、わかりやすい名前で専用フォルダーに置いてください。",
  "PC Engine / TurboGrafx-16 se ejecuta en RetroArch con el núcleo Beetle PCE Fast: una opción ligera, estable y recomendada para este sistema.":
    "PCエンジンはRetroArchのBeetle PCE Fastコアで動作します。軽くて安定した、この機種におすすめの構成です。",
  "Los juegos en HuCard no suelen necesitar BIOS.": "HuCARDのゲームには、通常BIOSは不要です。",
  "Si uno no abre, comprueba que exista, que esté en la carpeta correcta y que sea compatible.":
    "開かないゲームは、ファイルがあるか、正しいフォルダーにあるか、対応しているかを確認してください。",
  "Esto no vale para PC Engine CD / TurboGrafx-CD: los juegos en CD se emulan de otra forma y pueden requerir una BIOS específica.":
    "PCエンジンCDは別です。CDのゲームはエミュレーションの方法が異なり、専用のBIOSが必要なことがあります。",
  "Usa ROMs limpias y extraídas, normalmente .pce u otro formato que acepte Beetle PCE Fast.":
    "展開済みの無改造のROM（通常は.pce、またはBeetle PCE Fastが対応するほかの形式）を使ってください。",
  "PC Engine y TurboGrafx-16": "PC EngineとTurboGrafx-16",
  "Son la misma familia de consolas.": "同じシリーズのゲーム機です。",
  "PC Engine fue el nombre usado sobre todo en Japón y TurboGrafx-16 el que se usó en América, por eso Nebrix las reúne en una sola sección.":
    "主に日本ではPCエンジン、アメリカではTurboGrafx-16と呼ばれたため、Nebrixでは一つの項目にまとめています。",
  "No mezclar con otros sistemas": "ほかの機種と混ぜない",
  "No mezcles estos juegos con los de PC Engine CD, TurboGrafx-CD o PC Engine SuperGrafx.":
    "PCエンジンCD、TurboGrafx-CD、PCエンジン スーパーグラフィックスのゲームと混ぜないでください。",
  "Esos sistemas pueden necesitar otros núcleos, una BIOS o ajustes distintos.":
    "これらの機種には、別のコア、BIOS、異なる設定が必要なことがあります。",
  "La mayoría de los juegos usa dos botones, además de Start/Run y Select.":
    "ほとんどのゲームは、2つのボタンとStart/Run、Selectを使います。",
  "Algunos necesitan ajustes especiales o mandos con más botones.":
    "特別な設定や、ボタンの多いコントローラーが必要なゲームもあります。",
  "Todo ello se configura en los controles de RetroArch.": "すべてRetroArchの操作設定で行えます。",
  "Mantén la proporción clásica, sin estirar la imagen.": "引き伸ばさず、元の比率を保ってください。",
  "Estos juegos no necesitan mejoras gráficas pesadas; si prefieres una imagen más suave o más clásica, usa filtros o shaders ligeros de RetroArch.":
    "重いグラフィック強化は不要です。より滑らかな映像や昔ながらの映像にしたいときは、RetroArchの軽いフィルターやシェーダーを使ってください。",
  "Es un sistema ligero.": "動作の軽い機種です。",
  "Una pantalla negra, un juego que no inicia o un comportamiento extraño suelen deberse al archivo, al formato, a la ruta o a que el juego pertenece a un sistema relacionado.":
    "画面が真っ暗、ゲームが始まらない、動作がおかしいといった問題の多くは、ファイル、形式、フォルダー、または関連機種のゲームであることが原因です。",
  "Es un sistema fácil de preparar con juegos HuCard limpios y extraídos.":
    "展開済みの無改造のHuCARDのゲームがあれば、簡単に準備できる機種です。",
  "Usa RetroArch con Beetle PCE Fast, la carpeta correcta y no mezcles los juegos con PC Engine CD, TurboGrafx-CD ni SuperGrafx.":
    "RetroArchのBeetle PCE Fastと正しいフォルダーを使い、PCエンジンCD、TurboGrafx-CD、スーパーグラフィックスのゲームと混ぜないでください。",
  "PC Engine SuperGrafx se ejecuta en RetroArch con el núcleo Beetle SuperGrafx, preparado específicamente para los juegos de este sistema.":
    "PCエンジン スーパーグラフィックスは、この機種のゲーム専用に用意されたRetroArchのBeetle SuperGrafxコアで動作します。",
  "Los juegos normales de SuperGrafx no suelen necesitar BIOS.":
    "スーパーグラフィックスの通常のゲームに、BIOSはたいてい不要です。",
  "Si un juego no abre, comprueba que el archivo exista, que esté en la carpeta correcta y que sea compatible con SuperGrafx.":
    "ゲームが開かないときは、ファイルがあるか、正しいフォルダーにあるか、スーパーグラフィックスに対応しているかを確認してください。",
  "Usa ROMs limpias y extraídas en un formato que RetroArch acepte, como .pce.":
    ".pceなど、RetroArchが対応する形式の展開済みの無改造のROMを使ってください。",
  "Evita los archivos comprimidos y los formatos equivocados si Nebrix no los detecta.":
    "Nebrixが検出しないときは、圧縮ファイルや間違った形式を避けてください。",
  "Sistema separado de PC Engine / TurboGrafx-16": "PCエンジンとは別の機種",
  "SuperGrafx es un miembro más avanzado y poco común de la familia PC Engine.":
    "スーパーグラフィックスは、PCエンジンシリーズの上位機で、珍しい機種です。",
  "Nebrix lo mantiene en una sección propia para evitar errores de detección y para usar siempre el núcleo correcto.":
    "検出の誤りを防ぎ、常に正しいコアを使うため、Nebrixでは専用の項目にしています。",
  "No mezcles estos juegos con los de PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD o Sega CD.":
    "PCエンジン、PCエンジンCD、TurboGrafx-CD、メガCDのゲームと混ぜないでください。",
  "Esos sistemas pueden necesitar otro núcleo, otra BIOS u otra estructura de archivos.":
    "これらの機種には、別のコア、別のBIOS、異なるファイル構造が必要なことがあります。",
  "Catálogo reducido": "少ないタイトル数",
  "El sistema tuvo muy pocos juegos, así que una sección corta es normal.":
    "発売されたゲームがごくわずかなので、項目が少ないのは正常です。",
  "Lo importante es conservar archivos correctos y bien ordenados para que aparezcan como “Disponible”.":
    "「利用可能」と表示されるよう、正しいファイルを整理しておくことが大切です。",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos para que el cambio aparezca en la biblioteca.":
    "ゲームの追加、移動、入れ替えをしたら「リストを更新」を使うと、変更がライブラリに反映されます。",
  "En resumen: usa RetroArch con Beetle SuperGrafx, mantén los juegos extraídos en su propia carpeta y no los mezcles con PC Engine normal, PC Engine CD ni TurboGrafx-CD.":
    "まとめ: RetroArchのBeetle SuperGrafxを使い、ゲームは展開して専用フォルダーに置き、通常のPCエンジン、PCエンジンCD、TurboGrafx-CDと混ぜないでください。",
  "WonderSwan se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y por su buen soporte de la portátil clásica de Bandai.":
    "ワンダースワンはAresで動作します。互換性、直接の起動、バンダイの名携帯機への対応のよさからおすすめのエミュレーターです。",
  "WonderSwan normal no necesita BIOS en la mayoría de los juegos.":
    "通常のワンダースワンでは、ほとんどのゲームにBIOSは不要です。",
  "Si un título no inicia, comprueba que el archivo exista, que esté en la carpeta correcta y que sea de WonderSwan y no de WonderSwan Color.":
    "ゲームが始まらないときは、ファイルがあるか、正しいフォルダーにあるか、ワンダースワンカラーではなくワンダースワンのゲームかを確認してください。",
  "Coloca los juegos en la carpeta interna o externa configurada para el sistema.":
    "ゲームを、この機種用に設定した内部または外部のフォルダーに入れてください。",
  "No guardes allí archivos comprimidos, juegos de WonderSwan Color ni archivos de otros sistemas.":
    "圧縮ファイル、ワンダースワンカラーのゲーム、ほかの機種のファイルは入れないでください。",
  "Sistema separado de WonderSwan Color": "ワンダースワンカラーとは別の機種",
  "Nebrix mantiene WonderSwan y WonderSwan Color en secciones distintas.":
    "Nebrixではワンダースワンとワンダースワンカラーを別の項目にしています。",
  "Aunque ambas son portátiles de Bandai, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "どちらもバンダイの携帯機ですが、分けておくことで、検出の誤り、フォルダーの間違い、起動の問題を防げます。",
  "Pantalla y orientación": "画面と向き",
  "Algunos juegos se juegan en vertical y otros en horizontal.":
    "縦持ちで遊ぶゲームと、横持ちで遊ぶゲームがあります。",
  "Si la imagen aparece girada o con una disposición extraña, ajústala en las opciones de pantalla u orientación de Ares; normalmente no es un fallo de Nebrix.":
    "映像が回転する、配置がおかしいといったときは、Aresの画面や向きの設定で調整してください。通常、Nebrixの不具合ではありません。",
  "Carga desde Ares": "Aresの読み込み",
  "Ares puede tardar unos segundos en abrirse o en cargar el juego.":
    "Aresが開くまで、またはゲームを読み込むまで、数秒かかることがあります。",
  "Espera a que termine de iniciar antes de cerrar su ventana o de abrir otro título.":
    "起動が終わるまで、ウィンドウを閉じたり別のゲームを開いたりしないでください。",
  "Después de agregar, quitar o mover juegos, usa “Actualizar lista”.":
    "ゲームを追加、削除、移動したら、「リストを更新」を使ってください。",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan y que no se haya movido a otra ruta.":
    "「ROMがありません」と表示されるゲームは、ワンダースワン用に設定したフォルダーに実際のファイルがあり、別の場所に移動していないか確認してください。",
  "WonderSwan Color se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y porque reproduce correctamente los juegos a color de la portátil de Bandai.":
    "ワンダースワンカラーはAresで動作します。互換性が高く、直接起動でき、バンダイの携帯機のカラーゲームを正しく再現するためおすすめのエミュレーターです。",
  "La mayoría de los juegos no necesita BIOS.": "ほとんどのゲームにBIOSは不要です。",
  "Si un título no inicia, comprueba primero que el archivo exista, que esté en la carpeta correcta y que sea realmente un juego de WonderSwan Color.":
    "ゲームが始まらないときは、まずファイルがあるか、正しいフォルダーにあるか、本当にワンダースワンカラーのゲームかを確認してください。",
  "No guardes allí juegos de WonderSwan normal, archivos comprimidos ni ROMs de otros sistemas.":
    "通常のワンダースワンのゲーム、圧縮ファイル、ほかの機種のROMは入れないでください。",
  "Sistema separado de WonderSwan": "ワンダースワンとは別の機種",
  "Aunque son de la misma familia, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "同じシリーズですが、分けておくことで、検出の誤り、フォルダーの間違い、起動の問題を防げます。",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan Color.":
    "「ROMがありません」と表示されるゲームは、ワンダースワンカラー用に設定したフォルダーに実際のファイルがあるか確認してください。",
};

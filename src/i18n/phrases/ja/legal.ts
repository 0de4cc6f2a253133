import type { Phrases } from "../../phrasebook.ts";

export const legal: Phrases = {
  "NEBRIX · INFORMACIÓN LEGAL": "NEBRIX · 法的情報",
  "Licencias y software de terceros": "ライセンスとサードパーティー製ソフトウェア",
  "Nebrix utiliza componentes libres, de código abierto y de otros autores, que siguen bajo sus propias licencias y pertenecen a sus titulares.":
    "Nebrixは、自由ソフトウェア、オープンソース、その他の作者によるコンポーネントを使用しています。それらはそれぞれのライセンスに従い、各権利者に帰属します。",
  "Cerrar Licencias": "ライセンスを閉じる",
  "Proyecto independiente": "独立したプロジェクト",
  "Nebrix no reclama la propiedad de los emuladores, cores y bibliotecas que aquí se nombran, ni tiene afiliación con sus autores ni con los fabricantes de las plataformas.":
    "Nebrixは、ここに挙げるエミュレーター、コア、ライブラリの所有権を主張せず、その作者や各機種のメーカーとも関係ありません。",
  "SISTEMAS CUBIERTOS": "対応機種",
  "Sistemas contemplados": "対象の機種",
  "Esta lista se obtiene de los sistemas visibles de la Biblioteca.":
    "このリストはライブラリに表示される機種に基づいています。",
  "Motores y emuladores": "エミュレーター",
  "Cada proyecto conserva su identidad, sus autores, su licencia y sus derechos. Nebrix actúa como plataforma de integración.":
    "各プロジェクトの名称、作者、ライセンス、権利はそのまま維持されます。Nebrixはそれらをまとめるプラットフォームです。",
  PROYECTO: "プロジェクト",
  "Cores detectados en Nebrix": "Nebrixのコア",
  "RetroArch utiliza GPLv3, la API libretro MIT y cada core su propia licencia.":
    "RetroArchはGPLv3、libretro APIはMIT、各コアはそれぞれのライセンスを使用しています。",
  "Recursos de RetroArch": "RetroArchのリソース",
  "Antes de una distribución pública solo se conservarán los recursos de RetroArch compatibles con el paquete final.":
    "一般公開の前に、最終パッケージに含められるRetroArchのリソースだけを残します。",
  CUMPLIMIENTO: "遵守事項",
  "Obligaciones de redistribución": "再配布時の義務",
  "CONTENIDO DEL USUARIO": "ユーザーのコンテンツ",
  "Juegos y archivos protegidos": "ゲームと保護されたファイル",
  "Las licencias de los emuladores no conceden derechos sobre juegos, ROMs, firmware, BIOS, claves ni otro contenido protegido.":
    "エミュレーターのライセンスは、ゲーム、ROM、ファームウェア、BIOS、キー、その他の保護されたコンテンツに対する権利を与えるものではありません。",
  MARCAS: "商標",
  "Nombres de plataformas y proyectos": "プラットフォームとプロジェクトの名称",
  "Los nombres comerciales y las marcas pertenecen a sus titulares y se mencionan solo para describir y atribuir.":
    "商号と商標は各権利者に帰属し、説明と帰属表示のためにのみ記載しています。",
  "Avisos completos de terceros": "サードパーティーに関する権利表示の全文",
  "Esta pantalla es un resumen. El paquete distribuido debe incluir además los textos completos de las licencias, los archivos COPYING y NOTICE que correspondan y el acceso al código fuente correspondiente.":
    "この画面は要約です。配布パッケージには、ライセンスの全文、該当するCOPYINGおよびNOTICEファイル、対応するソースコードへのアクセスも含める必要があります。",
  "Arcade · Neo Geo cuando corresponda": "アーケード · ネオジオ（該当する場合）",
  "Motor de los juegos de arcade. Quien lo redistribuye conserva sus avisos y ofrece el código fuente correspondiente.":
    "アーケードゲームのエミュレーター。再配布する場合は権利表示を残し、対応するソースコードを提供します。",
  "MAME es una marca registrada de su titular; Nebrix no está afiliado al proyecto.":
    "MAMEは権利者の登録商標です。Nebrixはこのプロジェクトと関係ありません。",
  "Motor de las placas derivadas de Dreamcast y de la propia consola. Al redistribuirlo se conservan sus avisos y se ofrece su código fuente.":
    "ドリームキャストとその派生基板のエミュレーター。再配布する場合は権利表示を残し、ソースコードを提供します。",
  "Los nombres de las plataformas pertenecen a sus titulares.":
    "プラットフォームの名称は各権利者に帰属します。",
  "Copyleft + API permisiva": "コピーレフト + パーミッシブなAPI",
  "Sistemas clásicos de Nebrix que utilizan cores Libretro": "Libretroコアを使うNebrixのレトロ機種",
  "Programa que ejecuta los cores de los sistemas clásicos. Su redistribución exige los avisos y el código fuente correspondiente.":
    "レトロ機種のコアを動かすプログラム。再配布には権利表示と対応するソースコードが必要です。",
  "Cada core conserva su propia licencia, que se indica más abajo.":
    "各コアには下に示すそれぞれのライセンスがあります。",
  "Licencia principal permisiva + terceros": "パーミッシブな主ライセンス + サードパーティー",
  "Permisiva / mixta": "パーミッシブ / 混合",
  "Sistemas de Nebrix configurados actualmente mediante ares": "Nebrixがaresで動かす機種",
  "Emulador de varios sistemas. Al redistribuirlo se incluyen su aviso de derechos y los de sus componentes.":
    "複数の機種に対応したエミュレーター。再配布する場合は、本体とコンポーネントの著作権表示を含めます。",
  "Incluye componentes de otros autores con licencias propias.":
    "独自のライセンスを持つ他の作者のコンポーネントを含みます。",
  "GPL-2.0-or-later y licencias compatibles por componente":
    "GPL-2.0-or-laterとコンポーネントごとの互換ライセンス",
  "Motor de GameCube y Wii. Al redistribuirlo se conservan los avisos de cada componente y se ofrece el código fuente.":
    "ゲームキューブとWiiのエミュレーター。再配布する場合は各コンポーネントの権利表示を残し、ソースコードを提供します。",
  "El proyecto no está afiliado a Nintendo ni a Nebrix.":
    "このプロジェクトは任天堂ともNebrixとも関係ありません。",
  "Copyleft por archivo": "ファイル単位のコピーレフト",
  "Motor de Wii U. El código de los archivos cubiertos, con sus cambios, debe seguir disponible bajo la misma licencia.":
    "Wii Uのエミュレーター。対象ファイルのコードは変更も含め、同じライセンスで公開し続ける必要があります。",
  "Motor de {system}. Al redistribuirlo se conservan sus avisos y se ofrece el código fuente correspondiente.":
    "{system}のエミュレーター。再配布する場合は権利表示を残し、対応するソースコードを提供します。",
  "PlayStation es una marca de su titular; el BIOS de la consola no forma parte del proyecto.":
    "PlayStationは権利者の商標です。本体のBIOSはこのプロジェクトに含まれません。",
  "PSP es una marca de su titular; el proyecto no está afiliado a él.":
    "PSPは権利者の商標です。このプロジェクトは権利者と関係ありません。",
  "El firmware de la consola pertenece a su titular y no se distribuye con el proyecto.":
    "本体のファームウェアは権利者に帰属し、このプロジェクトでは配布されません。",
  "GPL-2.0 / GPL-2.0-or-later según archivos": "GPL-2.0 / GPL-2.0-or-later（ファイルによる）",
  "Motor de PS Vita. Al redistribuirlo se conservan los avisos de cada archivo y se ofrece el código fuente correspondiente.":
    "PS Vitaのエミュレーター。再配布する場合は各ファイルの権利表示を残し、対応するソースコードを提供します。",
  "GPL-2.0-or-later y componentes con licencias propias": "GPL-2.0-or-laterと独自ライセンスのコンポーネント",
  "Motor de la primera Xbox. Al redistribuirlo se conservan los avisos de cada componente y se ofrece el código fuente.":
    "初代Xboxのエミュレーター。再配布する場合は各コンポーネントの権利表示を残し、ソースコードを提供します。",
  "Xbox es una marca de su titular; el proyecto no está afiliado a él.":
    "Xboxは権利者の商標です。このプロジェクトは権利者と関係ありません。",
  Permisiva: "パーミッシブ",
  "Motor de Xbox 360 y el programa que lo administra. Al redistribuirlos se incluyen el aviso de derechos y la exención de garantías.":
    "Xbox 360のエミュレーターとその管理プログラム。再配布する場合は著作権表示と免責事項を含めます。",
  "Xenia Manager depende de versiones de Xenia publicadas por separado.":
    "Xenia Managerは、別途公開されるXeniaのバージョンに依存します。",
  "Licencia y fuente correspondiente": "ライセンスと対応するソース",
  "Cada copia lleva el texto de la licencia y los avisos de sus autores, y ofrece el código fuente que corresponde exactamente a esa versión.":
    "各コピーにはライセンス本文と作者の権利表示を含め、そのバージョンに正確に対応するソースコードを提供します。",
  "Código cubierto disponible": "対象コードの公開",
  "Los archivos cubiertos y sus modificaciones siguen bajo la misma licencia, y se indica dónde obtener su código.":
    "対象ファイルとその変更は同じライセンスに従い、コードの入手先を示します。",
  "Atribución y disclaimers": "帰属表示と免責事項",
  "Se conservan el aviso de derechos de autor, las condiciones y la exención de garantías en el programa o en su documentación.":
    "著作権表示、条件、免責事項をプログラムまたはその文書に残します。",
  TERCEROS: "サードパーティー",
  "Avisos adicionales": "その他の権利表示",
  "Las bibliotecas, fuentes y recursos que acompañan a cada proyecto pueden pedir avisos propios, que también deben incluirse.":
    "各プロジェクトに付属するライブラリ、フォント、リソースには独自の権利表示が必要な場合があり、それらも含める必要があります。",
};

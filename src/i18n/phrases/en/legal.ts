import type { Phrases } from "../../phrasebook.ts";

export const legal: Phrases = {
  "NEBRIX · INFORMACIÓN LEGAL": "NEBRIX · LEGAL INFORMATION",
  "Licencias y software de terceros": "Licences and third-party software",
  "Nebrix utiliza componentes libres, de código abierto y de otros autores, que siguen bajo sus propias licencias y pertenecen a sus titulares.":
    "Nebrix uses free, open-source and other components by other authors, which keep their own licences and belong to their owners.",
  "Cerrar Licencias": "Close licences",
  "Proyecto independiente": "Independent project",
  "Nebrix no reclama la propiedad de los emuladores, cores y bibliotecas que aquí se nombran, ni tiene afiliación con sus autores ni con los fabricantes de las plataformas.":
    "Nebrix claims no ownership of the emulators, cores and libraries named here, and is not affiliated with their authors or the makers of the platforms.",
  "SISTEMAS CUBIERTOS": "SYSTEMS COVERED",
  "Sistemas contemplados": "Systems included",
  "Esta lista se obtiene de los sistemas visibles de la Biblioteca.":
    "This list comes from the systems shown in the Library.",
  "Motores y emuladores": "Emulators",
  "Cada proyecto conserva su identidad, sus autores, su licencia y sus derechos. Nebrix actúa como plataforma de integración.":
    "Each project keeps its identity, its authors, its licence and its rights. Nebrix brings them together.",
  PROYECTO: "PROJECT",
  "Cores detectados en Nebrix": "Cores found in Nebrix",
  "RetroArch utiliza GPLv3, la API libretro MIT y cada core su propia licencia.":
    "RetroArch uses GPLv3, the libretro API MIT, and each core its own licence.",
  "Recursos de RetroArch": "RetroArch assets",
  "Antes de una distribución pública solo se conservarán los recursos de RetroArch compatibles con el paquete final.":
    "Before a public release, only the RetroArch assets that may be part of the final package will be kept.",
  CUMPLIMIENTO: "COMPLIANCE",
  "Obligaciones de redistribución": "Redistribution requirements",
  "CONTENIDO DEL USUARIO": "YOUR CONTENT",
  "Juegos y archivos protegidos": "Games and protected files",
  "Las licencias de los emuladores no conceden derechos sobre juegos, ROMs, firmware, BIOS, claves ni otro contenido protegido.":
    "The licences of the emulators grant no rights to games, ROMs, firmware, BIOS, keys or other protected content.",
  MARCAS: "TRADEMARKS",
  "Nombres de plataformas y proyectos": "Names of platforms and projects",
  "Los nombres comerciales y las marcas pertenecen a sus titulares y se mencionan solo para describir y atribuir.":
    "Trade names and trademarks belong to their owners and are named only to describe and to credit.",
  "Avisos completos de terceros": "Full third-party notices",
  "Esta pantalla es un resumen. El paquete distribuido debe incluir además los textos completos de las licencias, los archivos COPYING y NOTICE que correspondan y el acceso al código fuente correspondiente.":
    "This page is a summary. A distributed package must also include the full texts of the licences, the COPYING and NOTICE files that belong to them, and access to the corresponding source code.",
  "Arcade · Neo Geo cuando corresponda": "Arcade · Neo Geo where it applies",
  "Motor de los juegos de arcade. Quien lo redistribuye conserva sus avisos y ofrece el código fuente correspondiente.":
    "Emulator for the arcade games. Whoever redistributes it keeps its notices and offers the corresponding source code.",
  "MAME es una marca registrada de su titular; Nebrix no está afiliado al proyecto.":
    "MAME is a registered trademark of its owner; Nebrix is not affiliated with the project.",
  "Motor de las placas derivadas de Dreamcast y de la propia consola. Al redistribuirlo se conservan sus avisos y se ofrece su código fuente.":
    "Emulator for Dreamcast and the arcade boards based on it. Whoever redistributes it keeps its notices and offers its source code.",
  "Los nombres de las plataformas pertenecen a sus titulares.":
    "The names of the platforms belong to their owners.",
  "Copyleft + API permisiva": "Copyleft + permissive API",
  "Sistemas clásicos de Nebrix que utilizan cores Libretro":
    "The classic systems of Nebrix that use libretro cores",
  "Programa que ejecuta los cores de los sistemas clásicos. Su redistribución exige los avisos y el código fuente correspondiente.":
    "The program that runs the cores of the classic systems. Redistributing it requires its notices and the corresponding source code.",
  "Cada core conserva su propia licencia, que se indica más abajo.":
    "Each core keeps its own licence, shown below.",
  "Licencia principal permisiva + terceros": "Permissive main licence + third parties",
  "Permisiva / mixta": "Permissive / mixed",
  "Sistemas de Nebrix configurados actualmente mediante ares": "The systems that Nebrix runs with ares",
  "Emulador de varios sistemas. Al redistribuirlo se incluyen su aviso de derechos y los de sus componentes.":
    "An emulator for several systems. Whoever redistributes it includes its copyright notice and those of its parts.",
  "Incluye componentes de otros autores con licencias propias.":
    "Includes parts by other authors with licences of their own.",
  "GPL-2.0-or-later y licencias compatibles por componente":
    "GPL-2.0-or-later and compatible licences by component",
  "Motor de GameCube y Wii. Al redistribuirlo se conservan los avisos de cada componente y se ofrece el código fuente.":
    "Emulator for GameCube and Wii. Whoever redistributes it keeps the notices of each part and offers the source code.",
  "El proyecto no está afiliado a Nintendo ni a Nebrix.":
    "The project is not affiliated with Nintendo or Nebrix.",
  "Copyleft por archivo": "Copyleft by file",
  "Motor de Wii U. El código de los archivos cubiertos, con sus cambios, debe seguir disponible bajo la misma licencia.":
    "Emulator for Wii U. The code of the covered files, with its changes, must stay available under the same licence.",
  "Motor de {system}. Al redistribuirlo se conservan sus avisos y se ofrece el código fuente correspondiente.":
    "Emulator for {system}. Whoever redistributes it keeps its notices and offers the corresponding source code.",
  "PlayStation es una marca de su titular; el BIOS de la consola no forma parte del proyecto.":
    "PlayStation is a trademark of its owner; the console's BIOS is not part of the project.",
  "PSP es una marca de su titular; el proyecto no está afiliado a él.":
    "PSP is a trademark of its owner; the project is not affiliated with it.",
  "El firmware de la consola pertenece a su titular y no se distribuye con el proyecto.":
    "The console's firmware belongs to its owner and does not come with the project.",
  "GPL-2.0 / GPL-2.0-or-later según archivos": "GPL-2.0 / GPL-2.0-or-later by file",
  "Motor de PS Vita. Al redistribuirlo se conservan los avisos de cada archivo y se ofrece el código fuente correspondiente.":
    "Emulator for PS Vita. Whoever redistributes it keeps the notices of each file and offers the corresponding source code.",
  "GPL-2.0-or-later y componentes con licencias propias":
    "GPL-2.0-or-later and parts with licences of their own",
  "Motor de la primera Xbox. Al redistribuirlo se conservan los avisos de cada componente y se ofrece el código fuente.":
    "Emulator for the first Xbox. Whoever redistributes it keeps the notices of each part and offers the source code.",
  "Xbox es una marca de su titular; el proyecto no está afiliado a él.":
    "Xbox is a trademark of its owner; the project is not affiliated with it.",
  Permisiva: "Permissive",
  "Motor de Xbox 360 y el programa que lo administra. Al redistribuirlos se incluyen el aviso de derechos y la exención de garantías.":
    "Emulator for Xbox 360 and the program that manages it. Whoever redistributes them includes the copyright notice and the disclaimer.",
  "Xenia Manager depende de versiones de Xenia publicadas por separado.":
    "Xenia Manager depends on versions of Xenia that are released separately.",
  "Licencia y fuente correspondiente": "Licence and corresponding source",
  "Cada copia lleva el texto de la licencia y los avisos de sus autores, y ofrece el código fuente que corresponde exactamente a esa versión.":
    "Every copy carries the text of the licence and the notices of its authors, and offers the source code of exactly that version.",
  "Código cubierto disponible": "Covered code available",
  "Los archivos cubiertos y sus modificaciones siguen bajo la misma licencia, y se indica dónde obtener su código.":
    "The covered files and their changes stay under the same licence, and every copy says where to get their code.",
  "Atribución y disclaimers": "Credit and disclaimers",
  "Se conservan el aviso de derechos de autor, las condiciones y la exención de garantías en el programa o en su documentación.":
    "The copyright notice, the conditions and the disclaimer stay in the program or in its documentation.",
  TERCEROS: "THIRD PARTIES",
  "Avisos adicionales": "Further notices",
  "Las bibliotecas, fuentes y recursos que acompañan a cada proyecto pueden pedir avisos propios, que también deben incluirse.":
    "The libraries, fonts and assets of each project may ask for notices of their own, which must be included too.",
};

import type { Phrases } from "../../../phrasebook.ts";

export const classicsGuides: Phrases = {
  "Atari 2600 se ejecuta en RetroArch con el núcleo Stella: una opción ligera, estable y recomendada para este sistema clásico.":
    "O Atari 2600 roda no RetroArch com o núcleo Stella: uma opção leve, estável e recomendada para este sistema clássico.",
  "Los juegos comunes no necesitan BIOS.": "Os jogos comuns não precisam de BIOS.",
  "Cuando uno no abre, casi siempre hay un problema con el archivo, la ruta o el formato, y no una BIOS ausente.":
    "Quando um jogo não abre, quase sempre o problema é o arquivo, a pasta ou o formato, e não uma BIOS ausente.",
  "Coloca los juegos en la carpeta configurada para el sistema.":
    "Coloque os jogos na pasta configurada para o sistema.",
  "Usa ROMs limpias y extraídas, como .a26, .bin u otras que acepte Stella.":
    "Use ROMs limpas e extraídas, como .a26, .bin ou outras que o Stella aceite.",
  "Evita .zip y .rar si Nebrix no los detecta.": "Evite .zip e .rar se o Nebrix não os detectar.",
  "Puedes usar la carpeta interna de Nebrix o una ruta externa.":
    "Você pode usar a pasta interna do Nebrix ou uma externa.",
  "Cada juego debe estar en la carpeta correcta y conservar su archivo ROM real.":
    "Cada jogo deve estar na pasta certa e manter seu arquivo ROM real.",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos.":
    "Use “Atualizar lista” depois de adicionar, mover ou substituir jogos.",
  "Los controles son simples, pero algunos juegos necesitan Start, Select, Reset, los interruptores de dificultad o mandos tipo paddle.":
    "Os controles são simples, mas alguns jogos precisam de Start, Select, Reset, das chaves de dificuldade ou de controles tipo paddle.",
  "Puedes asignarlos en los ajustes de entrada de RetroArch.":
    "Você pode atribuí-los nos ajustes de entrada do RetroArch.",
  "Imagen y proporción": "Imagem e proporção",
  "Es una imagen simple, pensada para pantallas antiguas.": "É uma imagem simples, feita para telas antigas.",
  "Mantén la proporción clásica sin estirarla; los filtros o shaders ligeros de RetroArch son opcionales.":
    "Mantenha a proporção clássica sem esticá-la; os filtros ou shaders leves do RetroArch são opcionais.",
  "Es un sistema muy ligero.": "É um sistema muito leve.",
  "Si algo falla, lo más probable es que el archivo esté dañado, sea de otra consola o no sea compatible con el núcleo cargado.":
    "Se algo falhar, o mais provável é que o arquivo esteja danificado, seja de outro console ou não seja compatível com o núcleo carregado.",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde “Jugar”.":
    "Coloque os jogos na pasta do sistema, entre no Nebrix, use “Atualizar lista” quando fizer mudanças e abra o jogo com “Jogar”.",
  "Si el archivo existe y su formato es compatible, aparece como “Disponible”; si falta, está en otra ruta o no es compatible con este sistema, aparece como “ROM faltante”.":
    "Se o arquivo existir e o formato for compatível, aparece como “Disponível”; se faltar, estiver em outra pasta ou não for compatível com este sistema, aparece como “ROM ausente”.",
  "Es uno de los sistemas más sencillos de Nebrix: no necesita BIOS ni archivos complejos y funciona bien con RetroArch y Stella.":
    "É um dos sistemas mais simples do Nebrix: não precisa de BIOS nem de arquivos complexos e funciona bem com RetroArch e Stella.",
  "Usa ROMs limpias y rutas correctas, y no lo mezcles con Atari 5200, Atari 7800 ni otros sistemas.":
    "Use ROMs limpas e pastas certas, e não o misture com Atari 5200, Atari 7800 nem outros sistemas.",
  "Atari 7800 se ejecuta en RetroArch con el núcleo ProSystem, una configuración ligera y recomendada para este sistema.":
    "O Atari 7800 roda no RetroArch com o núcleo ProSystem, uma configuração leve e recomendada para este sistema.",
  "Muchos juegos funcionan en RetroArch sin BIOS, pero se recomienda la del sistema, 7800 BIOS (U).rom en Engine\\RetroArch\\system, para una compatibilidad más completa y una emulación más fiel.":
    "Muitos jogos funcionam no RetroArch sem BIOS, mas a do sistema, 7800 BIOS (U).rom em Engine\\RetroArch\\system, é recomendada para uma compatibilidade mais completa e uma emulação mais fiel.",
  "Si un juego no abre, revisa primero el formato, después la ruta y por último la BIOS.":
    "Se um jogo não abrir, confira primeiro o formato, depois a pasta e por último a BIOS.",
  "Usa ROMs limpias y extraídas, como .a78, .bin u otras que acepte ProSystem.":
    "Use ROMs limpas e extraídas, como .a78, .bin ou outras que o ProSystem aceite.",
  "El formato .a78 es una buena elección porque puede incluir datos del cartucho.":
    "O formato .a78 é uma boa escolha porque pode incluir dados do cartucho.",
  "No mezclar con otros Atari": "Não misturar com outros Atari",
  "Aunque la consola estaba relacionada con los juegos de Atari 2600, Nebrix separa Atari 7800 de Atari 2600, Atari 5200 y otros sistemas.":
    "Embora o console tivesse relação com os jogos de Atari 2600, o Nebrix separa o Atari 7800 do Atari 2600, do Atari 5200 e de outros sistemas.",
  "Cada uno tiene su propia sección, su carpeta y su núcleo.":
    "Cada um tem sua própria seção, sua pasta e seu núcleo.",
  "Varios juegos usan más de un botón.": "Vários jogos usam mais de um botão.",
  "Los controles se configuran en RetroArch; algunos títulos necesitan los botones de disparo, pausa, reset o select, o ajustes para su tipo de mando.":
    "Os controles são configurados no RetroArch; alguns títulos precisam dos botões de tiro, pause, reset ou select, ou de ajustes para seu tipo de controle.",
  "Usa la proporción clásica sin estirar la imagen.": "Use a proporção clássica sem esticar a imagem.",
  "Es una imagen retro de baja resolución que no necesita mejoras pesadas; los filtros o shaders ligeros de RetroArch son opcionales.":
    "É uma imagem retrô de baixa resolução que não precisa de melhorias pesadas; os filtros ou shaders leves do RetroArch são opcionais.",
  "La lentitud, una pantalla negra o un juego que no inicia suelen deberse al archivo, la región, el formato, una ROM dañada o ajustes incorrectos del núcleo.":
    "Lentidão, tela preta ou um jogo que não inicia costumam vir do arquivo, da região, do formato, de uma ROM danificada ou de ajustes errados do núcleo.",
  "Juegos homebrew o aftermarket": "Jogos homebrew ou aftermarket",
  "Los juegos modernos, ampliados o aftermarket pueden comportarse de forma distinta a los comerciales.":
    "Jogos modernos, ampliados ou aftermarket podem se comportar de forma diferente dos comerciais.",
  "Prueba una ROM limpia, revisa su formato y comprueba si ProSystem puede ejecutarla.":
    "Teste uma ROM limpa, confira o formato e veja se o ProSystem consegue rodá-la.",
  "Es un sistema sencillo, pero cuida el formato de los juegos y no lo mezcles con otros sistemas de Atari.":
    "É um sistema simples, mas cuide do formato dos jogos e não o misture com outros sistemas da Atari.",
  "Con ROMs limpias y extraídas, rutas correctas y RetroArch con ProSystem tendrás la mejor experiencia.":
    "Com ROMs limpas e extraídas, pastas certas e RetroArch com ProSystem você terá a melhor experiência.",
  "Ares es el motor de este sistema.": "O Ares é o emulador deste sistema.",
  "Nebrix se encarga de las rutas, de la detección de los juegos y de su inicio directo desde la biblioteca.":
    "O Nebrix cuida das pastas, da detecção dos jogos e da abertura direta pela biblioteca.",
  "Ares necesita la BIOS de la consola, un archivo de 64 KB con cualquier nombre.":
    "O Ares precisa da BIOS do console, um arquivo de 64 KB com qualquer nome.",
  "Colócala desde la entrada “Neo Geo Pocket Color / Ares” del Gestor de BIOS, en Configuración.":
    "Coloque-a pelo item “Neo Geo Pocket Color / Ares” do Gerenciador de BIOS, em Configurações.",
  "Este sistema no utiliza neogeo.zip: ese archivo pertenece a Neo Geo arcade, MVS, AES y MAME, no a la portátil.":
    "Este sistema não usa neogeo.zip: esse arquivo é do Neo Geo arcade, MVS, AES e MAME, não do portátil.",
  "Algunos archivos de Neo Geo Pocket son .ngp; aun así, conviene mantener cada sistema por separado.":
    "Alguns arquivos de Neo Geo Pocket são .ngp; mesmo assim, é melhor manter cada sistema separado.",
  "Sistema correcto": "Sistema certo",
  "No mezcles estos juegos con los de Neo Geo arcade, Neo Geo AES, Neo Geo CD o MAME.":
    "Não misture estes jogos com os de Neo Geo arcade, Neo Geo AES, Neo Geo CD ou MAME.",
  "A pesar del nombre, es una portátil distinta que necesita otro núcleo de emulación.":
    "Apesar do nome, é um portátil diferente que precisa de outro núcleo de emulação.",
  "Mantén la proporción original de la pantalla de la portátil.":
    "Mantenha a proporção original da tela do portátil.",
  "Si quieres una imagen más limpia o más retro, puedes elegir filtros o shaders ligeros en el emulador.":
    "Se quiser uma imagem mais limpa ou mais retrô, você pode escolher filtros ou shaders leves no emulador.",
  "Cuando un juego no abre, la causa suele ser el formato, la ruta, una ROM dañada o un archivo que pertenece a otro sistema.":
    "Quando um jogo não abre, a causa costuma ser o formato, a pasta, uma ROM danificada ou um arquivo de outro sistema.",
  "Coloca los juegos en la carpeta del sistema, entra en Nebrix, usa “Actualizar lista” cuando hagas cambios y abre el juego desde Nebrix.":
    "Coloque os jogos na pasta do sistema, entre no Nebrix, use “Atualizar lista” quando fizer mudanças e abra o jogo pelo Nebrix.",
  "No necesitas una BIOS de arcade ni neogeo.zip, y no debes mezclar estos juegos con las ROMs de MAME.":
    "Você não precisa de uma BIOS de arcade nem de neogeo.zip, e não deve misturar estes jogos com as ROMs do MAME.",
  "Mantén los juegos extraídos, bien nombrados y en su carpeta.":
    "Mantenha os jogos extraídos, bem nomeados e em sua pasta.",
  "PC Engine / TurboGrafx-16 se ejecuta en RetroArch con el núcleo Beetle PCE Fast: una opción ligera, estable y recomendada para este sistema.":
    "O PC Engine / TurboGrafx-16 roda no RetroArch com o núcleo Beetle PCE Fast: uma opção leve, estável e recomendada para este sistema.",
  "Los juegos en HuCard no suelen necesitar BIOS.": "Os jogos em HuCard não costumam precisar de BIOS.",
  "Si uno no abre, comprueba que exista, que esté en la carpeta correcta y que sea compatible.":
    "Se um jogo não abrir, veja se ele existe, se está na pasta certa e se é compatível.",
  "Esto no vale para PC Engine CD / TurboGrafx-CD: los juegos en CD se emulan de otra forma y pueden requerir una BIOS específica.":
    "Isso não vale para PC Engine CD / TurboGrafx-CD: os jogos em CD são emulados de outra forma e podem exigir uma BIOS específica.",
  "Usa ROMs limpias y extraídas, normalmente .pce u otro formato que acepte Beetle PCE Fast.":
    "Use ROMs limpas e extraídas, normalmente .pce ou outro formato que o Beetle PCE Fast aceite.",
  "PC Engine y TurboGrafx-16": "PC Engine e TurboGrafx-16",
  "Son la misma familia de consolas.": "São a mesma família de consoles.",
  "PC Engine fue el nombre usado sobre todo en Japón y TurboGrafx-16 el que se usó en América, por eso Nebrix las reúne en una sola sección.":
    "PC Engine foi o nome usado principalmente no Japão e TurboGrafx-16 o usado na América, por isso o Nebrix os reúne em uma só seção.",
  "No mezclar con otros sistemas": "Não misturar com outros sistemas",
  "No mezcles estos juegos con los de PC Engine CD, TurboGrafx-CD o PC Engine SuperGrafx.":
    "Não misture estes jogos com os de PC Engine CD, TurboGrafx-CD ou PC Engine SuperGrafx.",
  "Esos sistemas pueden necesitar otros núcleos, una BIOS o ajustes distintos.":
    "Esses sistemas podem precisar de outros núcleos, de uma BIOS ou de ajustes diferentes.",
  "La mayoría de los juegos usa dos botones, además de Start/Run y Select.":
    "A maioria dos jogos usa dois botões, além de Start/Run e Select.",
  "Algunos necesitan ajustes especiales o mandos con más botones.":
    "Alguns precisam de ajustes especiais ou de controles com mais botões.",
  "Todo ello se configura en los controles de RetroArch.":
    "Tudo isso é configurado nos controles do RetroArch.",
  "Mantén la proporción clásica, sin estirar la imagen.":
    "Mantenha a proporção clássica, sem esticar a imagem.",
  "Estos juegos no necesitan mejoras gráficas pesadas; si prefieres una imagen más suave o más clásica, usa filtros o shaders ligeros de RetroArch.":
    "Estes jogos não precisam de melhorias gráficas pesadas; se preferir uma imagem mais suave ou mais clássica, use filtros ou shaders leves do RetroArch.",
  "Es un sistema ligero.": "É um sistema leve.",
  "Una pantalla negra, un juego que no inicia o un comportamiento extraño suelen deberse al archivo, al formato, a la ruta o a que el juego pertenece a un sistema relacionado.":
    "Tela preta, um jogo que não inicia ou um comportamento estranho costumam vir do arquivo, do formato, da pasta ou de um jogo que pertence a um sistema parecido.",
  "Es un sistema fácil de preparar con juegos HuCard limpios y extraídos.":
    "É um sistema fácil de preparar com jogos HuCard limpos e extraídos.",
  "Usa RetroArch con Beetle PCE Fast, la carpeta correcta y no mezcles los juegos con PC Engine CD, TurboGrafx-CD ni SuperGrafx.":
    "Use o RetroArch com Beetle PCE Fast e a pasta certa, e não misture os jogos com PC Engine CD, TurboGrafx-CD nem SuperGrafx.",
  "PC Engine SuperGrafx se ejecuta en RetroArch con el núcleo Beetle SuperGrafx, preparado específicamente para los juegos de este sistema.":
    "O PC Engine SuperGrafx roda no RetroArch com o núcleo Beetle SuperGrafx, feito especificamente para os jogos deste sistema.",
  "Los juegos normales de SuperGrafx no suelen necesitar BIOS.":
    "Os jogos normais de SuperGrafx não costumam precisar de BIOS.",
  "Si un juego no abre, comprueba que el archivo exista, que esté en la carpeta correcta y que sea compatible con SuperGrafx.":
    "Se um jogo não abrir, veja se o arquivo existe, se está na pasta certa e se é compatível com o SuperGrafx.",
  "Usa ROMs limpias y extraídas en un formato que RetroArch acepte, como .pce.":
    "Use ROMs limpas e extraídas em um formato que o RetroArch aceite, como .pce.",
  "Evita los archivos comprimidos y los formatos equivocados si Nebrix no los detecta.":
    "Evite os arquivos compactados e os formatos errados se o Nebrix não os detectar.",
  "Sistema separado de PC Engine / TurboGrafx-16": "Sistema separado do PC Engine / TurboGrafx-16",
  "SuperGrafx es un miembro más avanzado y poco común de la familia PC Engine.":
    "O SuperGrafx é um membro mais avançado e pouco comum da família PC Engine.",
  "Nebrix lo mantiene en una sección propia para evitar errores de detección y para usar siempre el núcleo correcto.":
    "O Nebrix o mantém em uma seção própria para evitar erros de detecção e usar sempre o núcleo certo.",
  "No mezcles estos juegos con los de PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD o Sega CD.":
    "Não misture estes jogos com os de PC Engine / TurboGrafx-16, PC Engine CD, TurboGrafx-CD ou Sega CD.",
  "Esos sistemas pueden necesitar otro núcleo, otra BIOS u otra estructura de archivos.":
    "Esses sistemas podem precisar de outro núcleo, outra BIOS ou outra estrutura de arquivos.",
  "Catálogo reducido": "Catálogo pequeno",
  "El sistema tuvo muy pocos juegos, así que una sección corta es normal.":
    "O sistema teve muito poucos jogos, então uma seção curta é normal.",
  "Lo importante es conservar archivos correctos y bien ordenados para que aparezcan como “Disponible”.":
    "O importante é manter arquivos corretos e bem organizados para que apareçam como “Disponível”.",
  "Usa “Actualizar lista” después de agregar, mover o reemplazar juegos para que el cambio aparezca en la biblioteca.":
    "Use “Atualizar lista” depois de adicionar, mover ou substituir jogos para a mudança aparecer na biblioteca.",
  "En resumen: usa RetroArch con Beetle SuperGrafx, mantén los juegos extraídos en su propia carpeta y no los mezcles con PC Engine normal, PC Engine CD ni TurboGrafx-CD.":
    "Em resumo: use o RetroArch com Beetle SuperGrafx, mantenha os jogos extraídos em sua própria pasta e não os misture com o PC Engine normal, PC Engine CD nem TurboGrafx-CD.",
  "WonderSwan se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y por su buen soporte de la portátil clásica de Bandai.":
    "O WonderSwan roda com Ares, o emulador recomendado pela compatibilidade, pela abertura direta e pelo bom suporte ao portátil clássico da Bandai.",
  "WonderSwan normal no necesita BIOS en la mayoría de los juegos.":
    "O WonderSwan normal não precisa de BIOS na maioria dos jogos.",
  "Si un título no inicia, comprueba que el archivo exista, que esté en la carpeta correcta y que sea de WonderSwan y no de WonderSwan Color.":
    "Se um título não iniciar, veja se o arquivo existe, se está na pasta certa e se é de WonderSwan e não de WonderSwan Color.",
  "Coloca los juegos en la carpeta interna o externa configurada para el sistema.":
    "Coloque os jogos na pasta interna ou externa configurada para o sistema.",
  "No guardes allí archivos comprimidos, juegos de WonderSwan Color ni archivos de otros sistemas.":
    "Não guarde ali arquivos compactados, jogos de WonderSwan Color nem arquivos de outros sistemas.",
  "Sistema separado de WonderSwan Color": "Sistema separado do WonderSwan Color",
  "Nebrix mantiene WonderSwan y WonderSwan Color en secciones distintas.":
    "O Nebrix mantém WonderSwan e WonderSwan Color em seções diferentes.",
  "Aunque ambas son portátiles de Bandai, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "Embora os dois sejam portáteis da Bandai, separá-los evita erros de detecção, pastas erradas e problemas ao abrir os jogos.",
  "Pantalla y orientación": "Tela e orientação",
  "Algunos juegos se juegan en vertical y otros en horizontal.":
    "Alguns jogos são jogados na vertical e outros na horizontal.",
  "Si la imagen aparece girada o con una disposición extraña, ajústala en las opciones de pantalla u orientación de Ares; normalmente no es un fallo de Nebrix.":
    "Se a imagem aparecer girada ou com uma disposição estranha, ajuste-a nas opções de tela ou orientação do Ares; normalmente não é uma falha do Nebrix.",
  "Carga desde Ares": "Carregamento no Ares",
  "Ares puede tardar unos segundos en abrirse o en cargar el juego.":
    "O Ares pode levar alguns segundos para abrir ou carregar o jogo.",
  "Espera a que termine de iniciar antes de cerrar su ventana o de abrir otro título.":
    "Espere terminar de iniciar antes de fechar a janela ou abrir outro título.",
  "Después de agregar, quitar o mover juegos, usa “Actualizar lista”.":
    "Depois de adicionar, remover ou mover jogos, use “Atualizar lista”.",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan y que no se haya movido a otra ruta.":
    "Se um jogo aparecer como “ROM ausente”, veja se o arquivo real existe na pasta configurada para o WonderSwan e não foi movido para outro lugar.",
  "WonderSwan Color se ejecuta con Ares, el emulador recomendado por su compatibilidad, por su inicio directo y porque reproduce correctamente los juegos a color de la portátil de Bandai.":
    "O WonderSwan Color roda com Ares, o emulador recomendado pela compatibilidade, pela abertura direta e porque reproduz corretamente os jogos coloridos do portátil da Bandai.",
  "La mayoría de los juegos no necesita BIOS.": "A maioria dos jogos não precisa de BIOS.",
  "Si un título no inicia, comprueba primero que el archivo exista, que esté en la carpeta correcta y que sea realmente un juego de WonderSwan Color.":
    "Se um título não iniciar, veja primeiro se o arquivo existe, se está na pasta certa e se é realmente um jogo de WonderSwan Color.",
  "No guardes allí juegos de WonderSwan normal, archivos comprimidos ni ROMs de otros sistemas.":
    "Não guarde ali jogos do WonderSwan normal, arquivos compactados nem ROMs de outros sistemas.",
  "Sistema separado de WonderSwan": "Sistema separado do WonderSwan",
  "Aunque son de la misma familia, separarlas evita errores de detección, rutas equivocadas y problemas al iniciar los juegos.":
    "Embora sejam da mesma família, separá-los evita erros de detecção, pastas erradas e problemas ao abrir os jogos.",
  "Si un juego aparece como “ROM faltante”, confirma que el archivo real exista en la carpeta configurada para WonderSwan Color.":
    "Se um jogo aparecer como “ROM ausente”, veja se o arquivo real existe na pasta configurada para o WonderSwan Color.",
};

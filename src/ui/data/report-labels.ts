/** The labels of systems that a report names, by the report's own system ids. */

interface ReportLabelRow {
  readonly ids: readonly string[];
  readonly tag: string;
  readonly subtitle?: string;
  /** The ids that keep their label after a refresh; the rest get one made from the id. */
  readonly afterRefresh: readonly string[];
}

export const reportLabelRows: readonly ReportLabelRow[] = [
  {
    ids: ["Arcade_MAME", "arcade_mame"],
    tag: "ARCADE",
    subtitle: "Arcades clasicos, pelea y salones competitivos",
    afterRefresh: ["Arcade_MAME"],
  },
  {
    ids: ["NeoGeo", "neogeo"],
    tag: "NEOGEO",
    subtitle: "Sistema arcade legendario de SNK",
    afterRefresh: ["NeoGeo"],
  },
  {
    ids: ["Naomi", "naomi"],
    tag: "NAOMI",
    subtitle: "Arcade 3D de Sega para pruebas futuras",
    afterRefresh: ["Naomi"],
  },
  {
    ids: ["Naomi2", "naomi2"],
    tag: "NAOMI2",
    subtitle: "Arcade 3D de Sega basado en hardware Naomi 2",
    afterRefresh: [],
  },
  {
    ids: ["Flycast_Naomi2", "flycast_naomi2"],
    tag: "flycast_naomi2",
    afterRefresh: ["Flycast_Naomi2", "flycast_naomi2"],
  },
  {
    ids: ["Flycast_Naomi", "flycast_naomi"],
    tag: "flycast_naomi",
    afterRefresh: ["Flycast_Naomi", "flycast_naomi"],
  },
  {
    ids: ["Atomiswave", "atomiswave"],
    tag: "ATOM",
    subtitle: "Arcade moderno basado en hardware de Sega",
    afterRefresh: ["Atomiswave"],
  },
  { ids: ["NES", "nes"], tag: "NES", subtitle: "Consola clasica de 8 bits", afterRefresh: ["NES"] },
  {
    ids: ["SNES", "snes"],
    tag: "SNES",
    subtitle: "16 bits, plataformas y aventuras clasicas",
    afterRefresh: ["SNES"],
  },
  { ids: ["sneshack"], tag: "SNESHACK", subtitle: "Hacks y retos avanzados de SNES", afterRefresh: [] },
  { ids: ["N64", "n64"], tag: "N64", subtitle: "Clasicos 3D de Nintendo", afterRefresh: ["N64"] },
  {
    ids: ["GameCube", "gamecube"],
    tag: "GC",
    subtitle: "Catalogo compacto de alto rendimiento",
    afterRefresh: ["GameCube"],
  },
  {
    ids: ["Wii", "wii"],
    tag: "WII",
    subtitle: "Doble pantalla, movimiento y catalogo familiar",
    afterRefresh: ["Wii"],
  },
  { ids: ["WiiU", "wiiu"], tag: "WIIU", subtitle: "Catalogo moderno con Cemu", afterRefresh: ["WiiU"] },
  { ids: ["GB", "gb"], tag: "GB", subtitle: "Portatil clasica en blanco y negro", afterRefresh: ["GB"] },
  { ids: ["GBC", "gbc"], tag: "GBC", subtitle: "Portatil clasica a color", afterRefresh: ["GBC"] },
  { ids: ["GBA", "gba"], tag: "GBA", subtitle: "Portatil retro para listas rapidas", afterRefresh: ["GBA"] },
  { ids: ["NDS", "nds"], tag: "NDS", subtitle: "Doble pantalla y catalogo portatil", afterRefresh: ["NDS"] },
  { ids: ["N3DS", "n3ds"], tag: "3DS", subtitle: "Portatil 3D con catalogo moderno", afterRefresh: ["N3DS"] },
  {
    ids: ["MasterSystem", "mastersystem"],
    tag: "SMS",
    subtitle: "Consola clasica de Sega de 8 bits",
    afterRefresh: ["MasterSystem"],
  },
  {
    ids: ["GameGear", "gamegear"],
    tag: "GG",
    subtitle: "Portatil de Sega con catalogo de 8 bits",
    afterRefresh: [],
  },
  {
    ids: ["Genesis", "genesis"],
    tag: "GEN",
    subtitle: "16 bits de Sega, accion y arcades en casa",
    afterRefresh: ["Genesis"],
  },
  {
    ids: ["SegaCD", "segacd"],
    tag: "SCD",
    subtitle: "Juegos en CD y audio mejorado",
    afterRefresh: ["SegaCD"],
  },
  { ids: ["Saturn", "saturn"], tag: "SAT", subtitle: "Arcade 2D y 3D de Sega", afterRefresh: ["Saturn"] },
  {
    ids: ["Dreamcast", "dreamcast"],
    tag: "DC",
    subtitle: "Arcade en casa, Capcom, SNK y Sega",
    afterRefresh: ["Dreamcast"],
  },
  {
    ids: ["PS1", "ps1"],
    tag: "PS1",
    subtitle: "Clasicos 3D, lucha, aventura y nostalgia",
    afterRefresh: ["PS1"],
  },
  {
    ids: ["PS2", "ps2"],
    tag: "PS2",
    subtitle: "Catalogo grande para futuras pruebas",
    afterRefresh: ["PS2"],
  },
  { ids: ["PSP", "psp"], tag: "PSP", subtitle: "Portatil potente con juegos 3D", afterRefresh: ["PSP"] },
  {
    ids: ["PS3", "ps3"],
    tag: "PS3",
    subtitle: "Sistema avanzado para pruebas futuras",
    afterRefresh: ["PS3"],
  },
  {
    ids: ["PSVita", "psvita"],
    tag: "VITA",
    subtitle: "Portatil moderna con Vita3K",
    afterRefresh: ["PSVita"],
  },
  { ids: ["Xbox", "xbox"], tag: "XBOX", subtitle: "Xbox clasico con xemu", afterRefresh: ["Xbox"] },
  {
    ids: ["Xbox360", "xbox360"],
    tag: "X360",
    subtitle: "Xbox 360 con Xenia Manager",
    afterRefresh: ["Xbox360"],
  },
  {
    ids: ["Atari2600", "atari2600"],
    tag: "2600",
    subtitle: "Retro temprano y clasicos historicos",
    afterRefresh: ["Atari2600"],
  },
  {
    ids: ["Atari7800", "atari7800"],
    tag: "7800",
    subtitle: "Arcade domestico clasico",
    afterRefresh: ["Atari7800"],
  },
  {
    ids: ["PCEngine", "pcengine"],
    tag: "PCE",
    subtitle: "Clasicos japoneses y arcade domestico",
    afterRefresh: ["PCEngine"],
  },
  {
    ids: ["SuperGrafx", "supergrafx"],
    tag: "SGX",
    subtitle: "Catalogo avanzado de PC Engine",
    afterRefresh: [],
  },
  { ids: ["NGPC", "ngpc"], tag: "NGPC", subtitle: "Portatil de SNK con juegos arcade", afterRefresh: [] },
];

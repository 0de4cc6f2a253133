/** The games that the library shows by itself; the PlayStation 2 list is used after a detection too. */

import { spaced } from "../../common/text.ts";
import { AVAILABLE, ROM_MISSING } from "../../contract/status.ts";

/** A game as the library lists it, from this table or from a report. */
export interface GameRow {
  readonly id: string;
  readonly title: string;
  readonly genre: string;
  /** As it was said; what to show comes from `lookupGameStatus`. */
  readonly status: string;
  readonly image?: string;
  readonly romFile?: string;
  readonly filePath?: string;
  readonly romPath?: string;
  readonly requiredFiles?: readonly string[];
  readonly systemId?: string;
  readonly systemName?: string;
  readonly engineId?: string;
  readonly engineName?: string;
  readonly defaultEngine?: string;
  /** Where a search found it. */
  readonly searchSystemIdV19?: string;
  readonly searchSystemNameV19?: string;
}

/** No status is known yet. */
export const PENDING = "Pendiente";

type Row = readonly [id: string, title: string, genre: string, status?: string, romFile?: string];
type DiscRow = readonly [title: string, genre: string, romFile?: string];
type CardRow = readonly [title: string, genre: string, dump: string];

const short: Readonly<Record<string, readonly Row[]>> = {
  arcade: [
    ["kof2002", "The King of Fighters 2002", "Fighting", AVAILABLE, "kof2002.zip"],
    ["kof98", "The King of Fighters 98", "Fighting", ROM_MISSING, "kof98.zip"],
    ["sfiii3", "Street Fighter III 3rd Strike", "Fighting", ROM_MISSING, "sfiii3.zip"],
    ["garou", "Garou: Mark of the Wolves", "Fighting", ROM_MISSING, "garou.zip"],
  ],
  neogeo: [
    ["mslug", "Metal Slug", "Run and Gun", ROM_MISSING],
    ["samsho2", "Samurai Shodown II", "Fighting", ROM_MISSING],
    ["lastblade2", "The Last Blade 2", "Fighting"],
  ],
  naomi: [
    ["mvsc2", "Marvel vs. Capcom 2", "Fighting"],
    ["cvs2", "Capcom vs. SNK 2", "Fighting"],
    ["vf4", "Virtua Fighter 4", "Fighting"],
  ],
  atomiswave: [
    ["kofxi", "The King of Fighters XI", "Fighting"],
    ["ngbc", "NeoGeo Battle Coliseum", "Fighting"],
    ["rumblefish2", "The Rumble Fish 2", "Fighting"],
  ],
  nes: [
    ["mario3", "Super Mario Bros. 3", "Platform"],
    ["zelda", "The Legend of Zelda", "Adventure"],
    ["megaman2", "Mega Man 2", "Action"],
  ],
  snes: [
    ["smw", "Super Mario World", "Platform"],
    ["chrono", "Chrono Trigger", "RPG"],
    ["sf2turbo", "Street Fighter II Turbo", "Fighting"],
  ],
  sneshack: [],
  n64: [
    ["mario64", "Super Mario 64", "Platform"],
    ["zeldaoot", "The Legend of Zelda: Ocarina of Time", "Adventure"],
    ["mk64", "Mario Kart 64", "Racing"],
  ],
  gamecube: [
    ["smashmelee", "Super Smash Bros. Melee", "Fighting"],
    ["mariokartdd", "Mario Kart: Double Dash!!", "Racing"],
    ["metroidprime", "Metroid Prime", "Adventure"],
  ],
  wii: [
    ["wiisports", "Wii Sports", "Sports"],
    ["smashbrawl", "Super Smash Bros. Brawl", "Fighting"],
    ["mariokartwii", "Mario Kart Wii", "Racing", ROM_MISSING],
  ],
  wiiu: [
    ["mariokart8", "Mario Kart 8", "Racing"],
    ["smashwiiu", "Super Smash Bros. for Wii U", "Fighting"],
    ["botw", "The Legend of Zelda: Breath of the Wild", "Adventure"],
  ],
  gb: [
    ["tetris", "Tetris", "Puzzle"],
    ["pokemonred", "Pokemon Red", "RPG"],
    ["kirbydreamland", "Kirby Dream Land", "Platform"],
  ],
  gbc: [
    ["pokemoncrystal", "Pokemon Crystal", "RPG"],
    ["zeldadx", "The Legend of Zelda: Link’s Awakening DX", "Adventure"],
    ["mariogolfgbc", "Mario Golf", "Sports"],
  ],
  gba: [
    ["metroidfusion", "Metroid Fusion", "Action", ROM_MISSING],
    ["pokemonemerald", "Pokemon Emerald", "RPG", ROM_MISSING],
    ["advancewars", "Advance Wars", "Strategy", ROM_MISSING],
  ],
  nds: [
    ["mariokartds", "Mario Kart DS", "Racing"],
    ["newmariods", "New Super Mario Bros.", "Platform"],
    ["pokemonblack", "Pokemon Black", "RPG"],
  ],
  mastersystem: [
    ["alexkidd", "Alex Kidd in Miracle World", "Platform"],
    ["sonicms", "Sonic the Hedgehog", "Platform"],
    ["phantasystar", "Phantasy Star", "RPG"],
  ],
  genesis: [
    ["sonic2", "Sonic the Hedgehog 2", "Platform"],
    ["streetsrage2", "Streets of Rage 2", "Beat em up"],
    ["gunstarheroes", "Gunstar Heroes", "Run and Gun"],
  ],
  segacd: [
    ["soniccd", "Sonic CD", "Platform"],
    ["lunar", "Lunar: The Silver Star", "RPG"],
    ["finalfightcd", "Final Fight CD", "Beat em up"],
  ],
  saturn: [
    ["nights", "NiGHTS into Dreams", "Action"],
    ["vf2saturn", "Virtua Fighter 2", "Fighting"],
    ["radiantsilvergun", "Radiant Silvergun", "Shoot em up"],
  ],
  dreamcast: [
    ["mvc2dc", "Marvel vs. Capcom 2", "Fighting"],
    ["sonicadventure", "Sonic Adventure", "Adventure"],
    ["cvs2dc", "Capcom vs. SNK 2", "Fighting"],
  ],
  ps1: [
    ["tekken3", "Tekken 3", "Fighting", ROM_MISSING],
    ["sotn", "Castlevania: Symphony of the Night", "Action RPG", ROM_MISSING],
    ["crash3", "Crash Bandicoot: Warped", "Platform", ROM_MISSING],
  ],
};

const nintendo3ds: readonly CardRow[] = [
  [
    "100% Pascal Sensei: Kanpeki Paint Bombers",
    "Puzzle",
    "100% Pascal Sensei - Kanpeki Paint Bombers (Japan)",
  ],
  [
    "12-Sai: Torokeru Puzzle Futari no Harmony",
    "Puzzle",
    "12-Sai. Torokeru Puzzle Futari no Harmony (Japan)",
  ],
  ["Bravely Default", "RPG", "Bravely Default (Europe) (En,Ja,Fr,De,Es,It)"],
  ["Fire Emblem: Awakening", "RPG", "Fire Emblem - Awakening (Europe) (En,Fr,De,Es,It)"],
  ["Luigi's Mansion: Dark Moon", "Platformer", "Luigi's Mansion - Dark Moon (USA) (En,Fr,Es)"],
  ["Mario Kart 7", "Racing", "Mario Kart 7 (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru) (Rev 2)"],
  ["Mario Party: Island Tour", "Puzzle", "Mario Party - Island Tour (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru)"],
  ["Mario Party: Star Rush", "Puzzle", "Mario Party - Star Rush (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru)"],
  ["Mario Party: The Top 100", "Puzzle", "Mario Party - The Top 100 (Europe) (En,Fr,De,Es,It,Nl)"],
  ["Mario Sports Superstars", "Sports", "Mario Sports Superstars (Europe) (En,Fr,De,Es,It,Nl)"],
  [
    "Marvel Super Hero Squad: The Infinity Gauntlet",
    "Adventure",
    "Marvel Super Hero Squad - The Infinity Gauntlet (Europe) (En,Fr,Es,It)",
  ],
  ["Metroid Prime: Federation Force", "Action", "Metroid Prime - Federation Force (Europe) (En,Fr,De,Es,It)"],
  ["Metroid: Samus Returns", "Action", "Metroid - Samus Returns (Europe) (En,Fr,De,Es,It,Nl)"],
  ["Minecraft: New Nintendo 3DS Edition", "Platformer", "Minecraft - New Nintendo 3DS Edition (USA)"],
  ["Monster Hunter 4 Ultimate", "RPG", "Monster Hunter 4 Ultimate (Europe) (En,Fr,De,Es,It)"],
  [
    "Nanatsu no Taizai: The Seven Deadly Sins: Unjust Sin",
    "RPG",
    "Nanatsu no Taizai - The Seven Deadly Sins - Unjust Sin (Japan)",
  ],
  ["Naruto Powerful Shippuden", "Action", "Naruto Powerful Shippuden (Europe) (En,Fr,De,Es,It)"],
  [
    "Naruto Shippuden 3D: The New Era",
    "Action",
    "Naruto Shippuden 3D - The New Era (Europe) (En,Fr,De,Es,It)",
  ],
  ["Pokémon Moon", "RPG", "Pokemon Moon (Europe) (En,Ja,Fr,De,Es,It,Zh,Ko)"],
  ["Pokémon Omega Ruby", "RPG", "Pokemon Omega Ruby (Europe) (En,Ja,Fr,De,Es,It,Ko) (Rev 2)"],
  ["Pokémon Sun", "RPG", "Pokemon Sun (Europe) (En,Ja,Fr,De,Es,It,Zh,Ko)"],
  ["Pokémon X", "RPG", "Pokemon X (Europe) (En,Ja,Fr,De,Es,It,Ko)"],
  ["Pokémon Y", "RPG", "Pokemon Y (Europe) (En,Ja,Fr,De,Es,It,Ko)"],
  ["Super Mario 3D Land", "Platformer", "Super Mario 3D Land (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru) (Rev 2)"],
  [
    "Super Mario Maker for Nintendo 3DS",
    "Platformer",
    "Super Mario Maker for Nintendo 3DS (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru) (Rev 2)",
  ],
  [
    "Super Smash Bros. for Nintendo 3DS",
    "Fighting",
    "Super Smash Bros. for Nintendo 3DS (Europe) (En,Fr,De,Es,It,Nl,Pt,Ru) (Rev 10)",
  ],
  [
    "Super Street Fighter IV: 3D Edition",
    "Fighting",
    "Super Street Fighter IV - 3D Edition (Europe) (En,Fr,De,Es,It)",
  ],
  ["Tekken 3D: Prime Edition", "Fighting", "Tekken 3D - Prime Edition (Europe) (En,Fr,De,Es,It)"],
  ["Tetris", "Puzzle", "Tetris (Europe) (En,Fr,De,Es,It,Nl) (Rev 1)"],
  [
    "The Legend of Zelda: A Link Between Worlds",
    "Adventure",
    "Legend of Zelda, The - A Link Between Worlds (Europe) (En,Fr,De,Es,It)",
  ],
  [
    "The Legend of Zelda: Majora's Mask 3D",
    "Adventure",
    "Legend of Zelda, The - Majora's Mask 3D (Europe) (En,Fr,De,Es,It) (Rev 1)",
  ],
  [
    "The Legend of Zelda: Ocarina of Time 3D",
    "Adventure",
    "Legend of Zelda, The - Ocarina of Time 3D (Europe) (En,Fr,De,Es,It) (Rev 1)",
  ],
  [
    "Tom Clancy's Ghost Recon: Shadow Wars",
    "Action",
    "Tom Clancy's Ghost Recon - Shadow Wars (Europe) (En,Fr,De,Es,It)",
  ],
  ["Tom Clancy's Splinter Cell 3D", "Action", "Tom Clancy's Splinter Cell 3D (Europe) (En,Fr,De,Es,It)"],
  ["Tomodachi Collection: New Life", "RPG", "Tomodachi Collection - Shin Seikatsu (Japan) (Rev 2)"],
  ["Tomodachi Life", "RPG", "Tomodachi Life (Europe) (En,Fr,De,Es,It) (Rev 1)"],
  [
    "Yu-Gi-Oh! Zexal: World Duel Carnival",
    "Action",
    "Yu-Gi-Oh! Zexal - World Duel Carnival (Europe) (En,Fr,De,Es,It)",
  ],
  [
    "Zelda no Densetsu: Mujura no Kamen 3D",
    "Adventure",
    "Zelda no Densetsu - Mujura no Kamen 3D (Japan) (Rev 1)",
  ],
  [
    "Zelda no Densetsu: Toki no Ocarina 3D",
    "Adventure",
    "Zelda no Densetsu - Toki no Ocarina 3D (Japan) (Rev 1)",
  ],
];

/** The rows with a file are available until a detection says otherwise. */
const playStation2: readonly DiscRow[] = [
  ["Ace Combat 04: Shattered Skies", "Flight"],
  ["Ace Combat 5: The Unsung War", "Flight"],
  ["Ace Combat Zero: The Belkan War", "Flight"],
  ["Ape Escape 2", "Platformer"],
  ["Ape Escape 3", "Platformer"],
  ["Armored Core 3", "Action"],
  ["ATV Offroad Fury 2", "Racing"],
  ["Baldur's Gate: Dark Alliance", "RPG"],
  ["Beyond Good & Evil", "Adventure"],
  ["Black", "Shooter"],
  ["Bully", "Action"],
  ["Burnout 3: Takedown", "Racing"],
  ["Burnout Revenge", "Racing"],
  ["Call of Duty 3", "Shooter"],
  ["Capcom vs. SNK 2", "Fighting"],
  ["Castlevania: Lament of Innocence", "Action"],
  ["Castlevania: Curse of Darkness", "Action"],
  ["Champions of Norrath", "RPG"],
  ["Clock Tower 3", "Horror", "Clock Tower 3 (Europe) (En,Fr,De,Es,It).iso"],
  ["Crash Bandicoot: The Wrath of Cortex", "Platformer", "SLES_503.86.Crash Bandicoot 4.iso"],
  ["Crash Nitro Kart", "Racing"],
  ["Dark Cloud", "RPG"],
  ["Dark Cloud 2", "RPG"],
  ["Def Jam: Fight for NY", "Fighting", "Def Jam Fight for NY.iso"],
  ["Devil May Cry", "Action"],
  ["Devil May Cry 2", "Action"],
  ["Devil May Cry 3: Dante's Awakening", "Action"],
  ["Disgaea: Hour of Darkness", "RPG"],
  ["Downhill Domination", "Racing"],
  ["Dragon Ball Z: Budokai", "Fighting"],
  ["Dragon Ball Z: Budokai 2", "Fighting"],
  ["Dragon Ball Z: Budokai 3", "Fighting"],
  ["Dragon Ball Z: Budokai Tenkaichi 3", "Fighting"],
  ["Dragon Ball Z: Infinite World", "Fighting"],
  ["Dragon Quest VIII: Journey of the Cursed King", "RPG"],
  ["Fatal Frame", "Horror"],
  ["Fatal Frame II: Crimson Butterfly", "Horror"],
  ["Fatal Frame III: The Tormented", "Horror"],
  ["FIFA Street 2", "Sports"],
  ["Final Fantasy X", "RPG"],
  ["Final Fantasy XII", "RPG"],
  ["Gauntlet: Dark Legacy", "Action"],
  ["God Hand", "Action"],
  ["God of War", "Action"],
  ["God of War II", "Action"],
  ["Gran Turismo 4", "Racing"],
  ["Grand Theft Auto III", "Action"],
  ["Grand Theft Auto: San Andreas", "Action"],
  ["Grand Theft Auto: Vice City", "Action"],
  ["Guilty Gear X2", "Fighting"],
  ["Guitar Hero III: Legends of Rock", "Music"],
  ["Half-Life", "Shooter"],
  ["Harry Potter y la Cámara Secreta", "Adventure", "Harry Potter y la Camara Secreta (Spain).bin"],
  ["Hitman: Blood Money", "Action"],
  ["Ico", "Adventure"],
  ["Jak and Daxter: The Precursor Legacy", "Platformer"],
  ["Jak II", "Platformer"],
  ["Jak 3", "Platformer"],
  ["Katamari Damacy", "Puzzle"],
  ["Kingdom Hearts", "RPG"],
  ["Kingdom Hearts II: Final Mix", "RPG", "Kingdom Hearts II Final Mix (Japan) (Spanish Patched).iso"],
  ["Klonoa 2: Lunatea's Veil", "Platformer"],
  ["Legacy of Kain: Soul Reaver 2", "Adventure"],
  ["Legacy of Kain: Defiance", "Action"],
  ["Manhunt", "Action"],
  ["Marvel vs. Capcom 2: New Age of Heroes", "Fighting"],
  ["Max Payne", "Shooter"],
  ["Max Payne 2: The Fall of Max Payne", "Shooter"],
  ["Maximo: Ghosts to Glory", "Action"],
  ["Medal of Honor: Frontline", "Shooter"],
  ["Mercenaries: Playground of Destruction", "Action"],
  ["Metal Gear Solid 2: Sons of Liberty", "Action"],
  ["Metal Gear Solid 3: Snake Eater", "Action"],
  ["Midnight Club II", "Racing"],
  ["Midnight Club 3: DUB Edition Remix", "Racing"],
  ["Monster Hunter", "Action"],
  ["Mortal Kombat: Armageddon", "Fighting"],
  ["Mortal Kombat: Shaolin Monks", "Action", "MK SM.iso"],
  ["Namco x Capcom", "RPG"],
  ["Naruto Shippuden: Ultimate Ninja 5", "Fighting"],
  ["NBA Street Vol. 2", "Sports"],
  ["NBA Street V3", "Sports"],
  ["Need for Speed: Carbon", "Racing"],
  ["Need for Speed: Hot Pursuit 2", "Racing"],
  ["Need for Speed: Most Wanted - Black Edition", "Racing"],
  ["Need for Speed: Underground", "Racing"],
  ["Need for Speed: Underground 2", "Racing"],
  ["Ōkami", "Adventure", "Ookami (Europe) (En,Fr,De).iso"],
  ["Onimusha: Warlords", "Action", "Onimusha - Warlords (Europe) (En,Fr,De).iso"],
  ["Onimusha 2: Samurai's Destiny", "Action"],
  ["Onimusha 3: Demon Siege", "Action"],
  ["Persona 3 FES", "RPG"],
  ["Persona 4", "RPG"],
  ["Prince of Persia: The Sands of Time", "Action"],
  ["Prince of Persia: Warrior Within", "Action"],
  ["Prince of Persia: The Two Thrones", "Action"],
  ["Pro Evolution Soccer 2013", "Sports"],
  ["Pro Evolution Soccer 2014", "Sports"],
  ["Ratchet & Clank", "Platformer"],
  ["Ratchet & Clank: Going Commando", "Platformer"],
  ["Ratchet & Clank: Up Your Arsenal", "Platformer"],
  ["Ratchet: Deadlocked", "Action"],
  ["Red Dead Revolver", "Action"],
  ["Resident Evil 4", "Horror"],
  ["Rogue Galaxy", "RPG"],
  ["Rumble Racing", "Racing"],
  ["Scarface: The World Is Yours", "Action"],
  ["Sengoku Basara 2 Heroes", "Action"],
  ["Shadow of the Colossus", "Adventure"],
  ["Shin Megami Tensei III: Nocturne", "RPG"],
  ["Shinobi", "Action", "Shinobi (Europe) (EnFrDeEsIt).chd"],
  ["Silent Hill 2", "Horror"],
  ["Silent Hill 3", "Horror", "Silent Hill 3.iso"],
  ["Silent Hill 4: The Room", "Horror"],
  ["Sly Cooper and the Thievius Raccoonus", "Platformer"],
  ["Sly 2: Band of Thieves", "Platformer"],
  ["Sly 3: Honor Among Thieves", "Platformer"],
  ["Soulcalibur II", "Fighting"],
  ["Soulcalibur III", "Fighting"],
  ["Spider-Man 2", "Action"],
  ["SSX 3", "Sports"],
  ["SSX Tricky", "Sports"],
  ["Star Wars: Battlefront", "Shooter"],
  ["Star Wars: Battlefront II", "Shooter"],
  ["Suikoden III", "RPG"],
  ["Suikoden V", "RPG"],
  ["Tales of the Abyss", "RPG"],
  ["Tekken 5", "Fighting"],
  ["Tekken Tag Tournament", "Fighting"],
  ["Tenchu: Wrath of Heaven", "Action"],
  ["The Lord of the Rings: The Return of the King", "Action"],
  ["The Simpsons: Hit & Run", "Action"],
  ["The Warriors", "Action"],
  ["TimeSplitters 2", "Shooter"],
  ["TimeSplitters: Future Perfect", "Shooter"],
  ["Tony Hawk's Pro Skater 3", "Sports"],
  ["Tony Hawk's Underground", "Sports"],
  ["Tony Hawk's Underground 2", "Sports"],
  ["Twisted Metal: Black", "Action"],
  ["Ultimate Spider-Man", "Action"],
  ["Ultraman Fighting Evolution 3", "Fighting"],
  ["Viewtiful Joe", "Action"],
  ["Virtua Fighter 4: Evolution", "Fighting"],
  ["WWE SmackDown! Here Comes the Pain", "Sports"],
  ["WWE SmackDown vs. Raw 2011", "Sports"],
  ["X-Men Legends II: Rise of Apocalypse", "RPG"],
  ["Xenosaga Episode I: Der Wille zur Macht", "RPG"],
  ["Yakuza", "Action"],
  ["Zone of the Enders", "Action"],
  ["Zone of the Enders: The 2nd Runner", "Action"],
];

/** The built-in games by the ids of `librarySystems`; systems without a key have none. */
export const defaultGameCatalog: ReadonlyMap<string, readonly GameRow[]> = new Map(
  "arcade neogeo naomi atomiswave nes snes sneshack n64 gamecube wii wiiu gb gbc gba nds n3ds mastersystem genesis segacd saturn dreamcast ps1 ps2"
    .split(" ")
    .map(key => [key, rowsOf(key)] as const),
);

function rowsOf(system: string): readonly GameRow[] {
  if (system === "n3ds") return nintendo3ds.map(cardRow);
  if (system === "ps2") return playStation2.map(discRow);
  return (short[system] ?? []).map(([id, title, genre, status = PENDING, romFile = ""]) => ({
    id,
    title,
    genre,
    status,
    image: id === "kof2002" ? "/games/kof2002/featured_art.png" : "",
    romFile,
  }));
}

function discRow([title, genre, romFile = ""]: DiscRow): GameRow {
  const status = romFile ? AVAILABLE : ROM_MISSING;
  return { id: `ps2_${slug(title)}`, title, genre, status, image: "", romFile };
}

function cardRow([title, genre, dump]: CardRow): GameRow {
  const file = `${dump} Decrypted.3ds`;
  return {
    id: `n3ds_${slug(title)}`,
    title,
    genre,
    status: ROM_MISSING,
    image: "",
    romFile: `${dump}\\${file}`,
    filePath: "",
    romPath: "",
    requiredFiles: [file],
    engineId: "azahar",
    engineName: "Azahar",
  };
}

function slug(title: string): string {
  return spaced(title).replaceAll(" ", "_");
}

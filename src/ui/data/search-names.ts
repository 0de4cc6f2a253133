/** What the global search knows about game series and about the names that people give to systems. */

export interface Franchise {
  readonly key: string;
  /** The names that its games carry. */
  readonly names: readonly string[];
  /** What people type for it. */
  readonly aliases: readonly string[];
}

/** A query that fits several takes the first. */
export const franchiseTable: readonly Franchise[] = [
  {
    key: "kof",
    names: ["king of fighters", "the king of fighters"],
    aliases: ["kof", "king of fighters", "the king of fighters"],
  },
  { key: "god_of_war", names: ["god of war"], aliases: ["gow", "god of war"] },
  {
    key: "resident_evil",
    names: ["resident evil", "biohazard"],
    aliases: ["re", "resident", "resident evil", "biohazard"],
  },
  { key: "silent_hill", names: ["silent hill"], aliases: ["sh", "silent", "silent hill"] },
  { key: "street_fighter", names: ["street fighter"], aliases: ["sf", "street fighter"] },
  { key: "mortal_kombat", names: ["mortal kombat"], aliases: ["mk", "mortal kombat"] },
  {
    key: "marvel_vs_capcom",
    names: ["marvel vs capcom", "marvel versus capcom"],
    aliases: ["mvc", "marvel vs capcom", "marvel versus capcom"],
  },
  {
    key: "metal_gear",
    names: ["metal gear", "metal gear solid"],
    aliases: ["mgs", "metal gear", "metal gear solid"],
  },
  { key: "final_fantasy", names: ["final fantasy"], aliases: ["ff", "final fantasy"] },
  { key: "ninja_gaiden", names: ["ninja gaiden"], aliases: ["ng", "ninja gaiden"] },
  { key: "double_dragon", names: ["double dragon"], aliases: ["dd", "double dragon"] },
  { key: "grand_theft_auto", names: ["grand theft auto"], aliases: ["gta", "grand theft auto"] },
  { key: "call_of_duty", names: ["call of duty"], aliases: ["cod", "call of duty"] },
  {
    key: "house_of_the_dead",
    names: ["house of the dead", "the house of the dead"],
    aliases: ["hotd", "house of the dead", "the house of the dead"],
  },
  { key: "dead_or_alive", names: ["dead or alive"], aliases: ["doa", "dead or alive"] },
  { key: "virtua_fighter", names: ["virtua fighter"], aliases: ["vf", "virtua fighter"] },
  { key: "need_for_speed", names: ["need for speed"], aliases: ["nfs", "need for speed"] },
  { key: "devil_may_cry", names: ["devil may cry"], aliases: ["dmc", "devil may cry"] },
  {
    key: "red_dead",
    names: ["red dead"],
    aliases: ["rdr", "red dead", "red dead redemption", "red dead revolver"],
  },
  {
    key: "dragon_ball",
    names: ["dragon ball", "dragon ball z"],
    aliases: ["dbz", "dragon ball", "dragon ball z"],
  },
  { key: "kingdom_hearts", names: ["kingdom hearts"], aliases: ["kh", "kingdom hearts"] },
  {
    key: "ratchet_clank",
    names: ["ratchet clank", "ratchet and clank"],
    aliases: ["ratchet", "ratchet clank", "ratchet and clank"],
  },
  { key: "sonic", names: ["sonic"], aliases: ["sonic", "sonic the hedgehog"] },
  { key: "mario", names: ["mario", "super mario"], aliases: ["mario", "super mario"] },
  {
    key: "zelda",
    names: ["zelda", "legend of zelda", "the legend of zelda"],
    aliases: ["zelda", "legend of zelda", "the legend of zelda"],
  },
  { key: "crash", names: ["crash", "crash bandicoot"], aliases: ["crash", "crash bandicoot"] },
  { key: "tekken", names: ["tekken"], aliases: ["tekken"] },
  { key: "pokemon", names: ["pokemon", "pokémon"], aliases: ["pokemon", "pokémon", "poke"] },
];

export interface SystemAliases {
  /** A system is meant when its card holds one of these. */
  readonly keys: readonly string[];
  readonly aliases: readonly string[];
}

export const systemQueryAliasGroups: readonly SystemAliases[] = [
  { keys: ["arcade", "mame"], aliases: ["arcade", "mame"] },
  {
    keys: ["ps1", "playstation 1"],
    aliases: ["ps1", "psx", "ps one", "psone", "playstation", "playstation 1", "play 1"],
  },
  { keys: ["ps2", "playstation 2"], aliases: ["ps2", "playstation 2", "play 2"] },
  { keys: ["ps3", "playstation 3"], aliases: ["ps3", "playstation 3", "play 3"] },
  { keys: ["psp"], aliases: ["psp", "playstation portable"] },
  { keys: ["vita"], aliases: ["vita", "ps vita", "psvita", "playstation vita"] },
  { keys: ["xbox 360", "xbox360"], aliases: ["xbox360", "xbox 360", "360", "xenia"] },
  {
    keys: ["xbox clasico", "xbox clásico", "xbox"],
    aliases: ["xbox", "xbox clasico", "xbox clásico", "xemu"],
  },
  { keys: ["gamecube"], aliases: ["gamecube", "game cube", "gc", "gcn", "dolphin"] },
  { keys: ["wii"], aliases: ["wii", "dolphin wii"] },
  { keys: ["wii u"], aliases: ["wiiu", "wii u", "cemu"] },
  { keys: ["3ds"], aliases: ["3ds", "n3ds", "nintendo 3ds", "azahar"] },
  { keys: ["ds"], aliases: ["ds", "nds", "nintendo ds", "melonds"] },
  { keys: ["nes"], aliases: ["nes", "nintendo entertainment system", "famicom", "family computer"] },
  { keys: ["snes"], aliases: ["snes", "super nintendo", "super famicom"] },
  { keys: ["gb"], aliases: ["gb", "game boy"] },
  { keys: ["gbc"], aliases: ["gbc", "game boy color"] },
  { keys: ["gba"], aliases: ["gba", "game boy advance"] },
  { keys: ["n64"], aliases: ["n64", "nintendo 64"] },
  { keys: ["dreamcast"], aliases: ["dreamcast", "dc", "flycast"] },
  { keys: ["naomi"], aliases: ["naomi", "sega naomi"] },
  { keys: ["naomi 2"], aliases: ["naomi2", "naomi 2", "sega naomi 2"] },
  { keys: ["saturn"], aliases: ["saturn", "sega saturn"] },
  { keys: ["genesis", "mega drive"], aliases: ["genesis", "mega drive", "megadrive"] },
];

import { type AvatarPreset, avatarPresets } from "./avatar-presets.ts";

/** Where the photo is, or an empty text. A path is one on the account service. */
export function photoAddress(avatarUrl: unknown, accountService: string): string {
  const address = typeof avatarUrl === "string" ? avatarUrl.trim() : "";
  if (!address.startsWith("/")) return address;
  return accountService && accountService + address;
}

/** The account's own preset, or the one that its hash chooses for good. */
export function avatarPreset(presetId: unknown, hash: number): AvatarPreset {
  return avatarPresets.find(({ id }) => id === presetId) ?? avatarPresets[hash % avatarPresets.length];
}

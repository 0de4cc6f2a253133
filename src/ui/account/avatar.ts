import { type AvatarPreset, avatarPresets } from "./avatar-presets.ts";

/**
 * Where the photo is, or an empty text. A path is one on the account service. Anything but that service and HTTPS is
 * no place for a photo: for a network share Windows would tell a stranger who the user is.
 */
export function photoAddress(avatarUrl: unknown, accountService: string): string {
  const address = typeof avatarUrl === "string" ? avatarUrl.trim() : "";
  if (address.startsWith("/")) return accountService && accountService + address;
  const isOwn = accountService !== "" && address.startsWith(`${accountService}/`);
  return isOwn || /^https:\/\//i.test(address) ? address : "";
}

/** The account's own preset, or the one that its hash chooses for good. */
export function avatarPreset(presetId: unknown, hash: number): AvatarPreset {
  return avatarPresets.find(({ id }) => id === presetId) ?? avatarPresets[hash % avatarPresets.length];
}

/**
 * The 32-bit FNV-1a hash of a text, taken over its UTF-16 code units. It picks avatars, and the list of known
 * games contains its values, so they must never change.
 */
export function fnv1a32(text?: string): number {
  const source = text || "nebrix";
  let hash = 0x811c9dc5;
  for (let at = 0; at < source.length; at++) hash = Math.imul(hash ^ source.charCodeAt(at), 16777619);
  return hash >>> 0;
}

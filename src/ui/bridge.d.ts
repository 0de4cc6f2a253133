import type { Bridge } from "../contract/bridge.ts";

declare global {
  /** The bridge's objects, published into the page before its first script runs. */
  interface Window extends Bridge {}
}

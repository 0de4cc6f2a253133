import { expect, test, vi } from "vitest";
import { createBridge } from "./bridge.ts";

function openBridge() {
  const sent: unknown[][] = [];
  const listeners = new Map<string, Set<(record: unknown) => void>>();
  const bridge = createBridge({
    request: async (...request) => void sent.push(request),
    listen(channel, listener) {
      const all = listeners.get(channel) ?? new Set();
      listeners.set(channel, all.add(listener));
      return () => void all.delete(listener);
    },
  });
  const push = (channel: string, record: unknown) => {
    for (const listener of listeners.get(channel) ?? []) listener(record);
  };
  return { nebrix: bridge.nebrix as unknown as Record<string, (...args: unknown[]) => unknown>, sent, push };
}

test.each([
  ["detectRoms", [1], ["detect-roms"]],
  ["launchGame", [{ gameId: "a" }, 2], ["launch-game", { gameId: "a" }]],
  ["installAresPortableSystemV70", ["ws"], ["install-ares-portable-system-v70", "ws"]],
  ["setImmersiveModeV1", ["x"], ["nebrix-window-immersive-v1-set", true]],
  ["setImmersiveModeV1", [], ["nebrix-window-immersive-v1-set", false]],
])("%s called with %j sends %j", (member, args, request) => {
  const { nebrix, sent } = openBridge();
  nebrix[member]?.(...args);
  expect(sent).toEqual([request]);
});

test("each kind of subscription treats a bad callback in its own way", () => {
  const { nebrix, push } = openBridge();
  const failing = vi.fn(() => {
    throw new Error("page");
  });
  const stop = nebrix.onNebrixUpdaterStatusV1?.(failing) as () => void;
  nebrix.onNebrixUpdaterStatusV1?.("no function");
  push("nebrix-updater-status-v1", 1);
  push("nebrix-updater-status-v1", 2);
  stop();
  stop();
  push("nebrix-updater-status-v1", 3);
  expect(failing.mock.calls).toEqual([[1], [2]]);

  nebrix.onGbaMgbaInstallProgressV1?.("no function");
  push("gba-mgba-install-progress-v1", 1);
  nebrix.onMameInstallProgressV1?.("no function");
  expect(() => push("mame-install-progress-v1", 1)).toThrow(TypeError);
});

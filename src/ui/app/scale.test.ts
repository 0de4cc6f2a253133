import { expect, test } from "vitest";
import { textScale } from "./scale.ts";

test.each([
  ["the usual window", 1400, 1400, 820, { zoom: 1, scale: 1 }],
  [
    "a small window, whose text would be zoomed down to 7 pixels",
    640,
    1400,
    919,
    { zoom: 0.457, scale: 1.653 },
  ],
  ["a large screen, seen from afar", 1920, 1920, 1080, { zoom: 1, scale: 1.148 }],
  ["a window as wide as a wall", 5120, 5120, 820, { zoom: 1, scale: 1 }],
  ["a window that does not say its size", 0, 1400, 820, { zoom: 1, scale: 1 }],
])("text is fitted to %s", (_, outerWidth, innerWidth, innerHeight, expected) => {
  expect(textScale({ outerWidth, innerWidth, innerHeight })).toEqual(expected);
});

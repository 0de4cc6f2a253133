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
  ["a very wide window that is no taller than usual", 5120, 5120, 820, { zoom: 1, scale: 1 }],
  ["a window that reports no width", 0, 1400, 820, { zoom: 1, scale: 1 }],
])("text is fitted to %s", (_, outerWidth, innerWidth, innerHeight, expected) => {
  expect(textScale({ outerWidth, innerWidth, innerHeight })).toEqual(expected);
});

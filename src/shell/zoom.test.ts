import { expect, test } from "vitest";
import { zoomFor } from "./zoom.ts";

test.each([
  [1400, 850, 1],
  [2560, 1400, 1],
  [1000, 700, 0.714],
  [1280, 720, 0.878],
  [640, 420, 0.457],
  [600, 800, 0.45],
  [0, 0, 1],
])("a content area of %i by %i is zoomed to %f", (width, height, factor) => {
  expect(zoomFor({ width, height })).toBe(factor);
});

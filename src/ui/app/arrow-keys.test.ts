import { expect, test } from "vitest";
import { type Box, nearestBox } from "./arrow-keys.ts";

const from = at(0, 100, 40, 60);

test.each<[string, { name: string; box: Box; part?: Box }[], string | undefined]>([
  ["nothing ahead", [{ name: "behind", box: at(-50, -10, 40, 60) }], undefined],
  [
    "the next in line before a nearer one aside",
    [
      { name: "aside", box: at(110, 150, 100, 120) },
      { name: "in line", box: at(160, 200, 40, 60) },
    ],
    "in line",
  ],
  [
    "a neighbour whose border overlaps",
    [
      { name: "neighbour", box: at(99, 199, 40, 60) },
      { name: "far", box: at(250, 300, 40, 60) },
    ],
    "neighbour",
  ],
  [
    "the part of the page straight ahead, though its control is not",
    [
      { name: "button above", box: at(200, 250, -60, -20) },
      { name: "button of the panel", box: at(150, 250, 400, 440), part: at(120, 300, 0, 500) },
    ],
    "button of the panel",
  ],
])("an arrow key finds %s", (_, candidates, expected) => {
  expect(nearestBox(from, candidates)?.name).toBe(expected);
});

function at(start: number, end: number, low: number, high: number): Box {
  return { start, end, across: [low, high] };
}

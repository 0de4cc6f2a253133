import { expect, test } from "vitest";
import { packInput, unpackInput } from "./inputs.ts";

test("an input repeats the frames just before it, up to a gap", () => {
  const history = new Map();
  const sent = [1, 2, 3, 4, 5, 5, 7].map((frame, index) => [
    ...packInput(history, { frame, mask: 10 + index }),
  ]);
  expect(sent).toEqual([
    [10],
    [11, 10],
    [12, 11, 10],
    [13, 12, 11, 10],
    [14, 13, 12, 11, 10],
    [15, 13, 12, 11, 10],
    [16],
  ]);
  packInput(history, { frame: 74, mask: 1 });
  expect([...history.keys()]).toEqual([7, 74]);
});

test.each([
  [
    10,
    [6, 5, 4],
    [
      [8, 4],
      [9, 5],
      [10, 6],
    ],
  ],
  [
    1,
    [4, 3, 2, 1],
    [
      [0, 3],
      [1, 4],
    ],
  ],
  [5, [], []],
])("the frames of an input at %i come back in order", (frame, payload, samples) => {
  const expected = samples.map(([frame, mask]) => ({ frame, mask }));
  expect(unpackInput(frame, Uint8Array.from(payload))).toEqual(expected);
});

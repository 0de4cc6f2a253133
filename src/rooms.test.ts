import { readdirSync, readFileSync } from "node:fs";
import { join, sep } from "node:path";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";

const src = fileURLToPath(new URL(".", import.meta.url));
const guide = readFileSync(join(src, "../CONTRIBUTING.md"), "utf8");

/** The rooms that each one may use, as the drawing for builders has them. */
const arrows = new Map(
  [...guide.matchAll(/^([a-z0-9-]+) +→(.*)$/gm)].map(([, room = "", used = ""]) => [
    room,
    used.split(" ").filter(Boolean),
  ]),
);

test("each room imports only from those to which its arrow leads", () => {
  const files = readdirSync(src, { recursive: true, encoding: "utf8" }).map(file => file.split(sep));
  const wrong = files.flatMap(([room = "", ...way]) => {
    const name = way.join("/");
    if (!/\.tsx?$/.test(name) || /\.test\.|\btest-|\bstage\.ts/.test(name)) return [];
    const text = readFileSync(join(src, room, name), "utf8");
    // "../" as often as the file lies deep leads out of its room.
    const out = new RegExp(`from "(?:\\.\\./){${way.length}}([^/".]+)/`, "g");
    const used = [...text.matchAll(out)].map(([, other = ""]) => other);
    return used
      .filter(other => !arrows.get(room)?.includes(other))
      .map(other => `${room}/${name} → ${other}`);
  });
  expect(files.length).toBeGreaterThan(100);
  expect(wrong).toEqual([]);
});

import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test } from "vitest";
import { serveGameArt } from "./game-art.ts";

let root: string;
beforeAll(() => {
  root = mkdtempSync(join(tmpdir(), "nebrix-"));
  mkdirSync(join(root, "nes", "folder.webp"), { recursive: true });
  for (const name of ["Contra.WEBP", "secret.png"]) writeFileSync(join(root, "nes", name), "picture");
});
afterAll(() => rmSync(root, { recursive: true }));

test.each([
  ["//LOCAL//nes//Contra.WEBP?v=2", 200],
  ["//elsewhere/nes/Contra.WEBP", 404],
  ["//local/Contra.WEBP", 404],
  ["//local/nes/%E0%A4%A", 404],
  ["//local/nes/folder.webp", 404],
  ["//local/nes/missing.webp", 404],
  ["//local/nes/secret.png", 403],
  ["//local/nes/..%2Fnes%2FContra.WEBP", 403],
])("%s answers %i", async (address, status) => {
  const answer = await serveGameArt(root, `nebrix-gameart:${address}`);
  expect(answer.status).toBe(status);
  if (status === 200) {
    expect(answer.headers.get("content-type")).toBe("image/webp");
    expect(await answer.text()).toBe("picture");
  }
});

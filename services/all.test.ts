import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { startServices } from "./all.ts";

test("a second start on the same data shares the services of the first", async () => {
  const folder = mkdtempSync(join(tmpdir(), "nebrix-"));
  const first = await startServices(folder);
  const addresses = JSON.parse(readFileSync(first.addresses, "utf8"));
  const second = await startServices(folder);
  await second.close();
  expect(JSON.parse(readFileSync(second.addresses, "utf8"))).toEqual(addresses);
  expect((await fetch(`${addresses.accounts}/none`)).status).toBe(404);
  await first.close();
  rmSync(folder, { recursive: true });
});

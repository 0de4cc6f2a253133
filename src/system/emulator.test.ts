import { expect, test, vi } from "vitest";
import { startEmulator } from "./emulator.ts";

test.each([
  ["at once", "/bin/true", "\0"],
  ["a little later", "/no/such/program", ""],
])("who lends something to an emulator hears when it is refused %s", async (_, exe, arg) => {
  const refused = vi.fn();
  const ended = vi.fn();
  expect(() => startEmulator({ exe, args: [arg], cwd: "/", refused, ended })).toThrow();
  await vi.waitFor(() => expect(ended).toHaveBeenCalledOnce());
  expect(refused).toHaveBeenCalledWith(expect.any(Error));
});

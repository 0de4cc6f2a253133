import { expect, test, vi } from "vitest";
import { mameDigests, serviceAddress } from "./services.ts";
import { testInstallation } from "./test-installation.ts";

const place = testInstallation();
const program = vi.hoisted(() => ({ installed: false }));
vi.mock("./root.ts", () => ({
  isInstalled: () => program.installed,
  programFolder: () => place.at("DesktopApp"),
}));

test("a variable replaces the services and the digests of the program's own file only in a checkout", () => {
  const [own, other] = ["a", "b"].map(digit => digit.repeat(64));
  place.put("DesktopApp/services.json", { accounts: "https://own.example/", mameProgramSha256: own });
  const file = place.put("other.json", { accounts: "https://other.example", mameProgramSha256: other });
  vi.stubEnv("NEBRIX_SERVICES", file);
  const settings = () => [serviceAddress("accounts"), mameDigests().program];
  expect(settings()).toEqual(["https://other.example", other]);
  program.installed = true;
  expect(settings()).toEqual(["https://own.example", own]);
});

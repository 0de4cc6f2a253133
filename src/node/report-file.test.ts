import { expect, test } from "vitest";
import { keepReport, keptReports } from "./report-file.ts";
import { testInstallation } from "./test-installation.ts";

const { put } = testInstallation();

test("a kept report counts only as long as its file is unchanged", () => {
  const path = put("Data/rom_status_v14_1.json", { systems: [] });
  const report = { systems: [] };
  keepReport(path, report);
  expect(keptReports().get(path)).toBe(report);
  put("Data/rom_status_v14_1.json", { systems: [{}] });
  expect(keptReports().has(path)).toBe(false);
});

import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { errorText } from "../common/read.ts";
import { fileSize } from "../system/folders.ts";
import { replaceFile } from "../system/json.ts";

/**
 * Tells xemu where the console's own files lie, in settings that only this program uses. All else in them stays
 * as xemu and the user have left it. Nothing when a file is missing: xemu then goes by its own settings.
 */
export function configureXemu(exe: string, folder: string): string | undefined {
  const files = CONSOLE_FILES.map(([key, name]) => ({ key, path: join(folder, name) }));
  if (!files.every(({ path }) => fileSize(path))) return undefined;
  const settings = join(dirname(exe), "xemu_nebrix.toml");
  const section = [
    HEADER,
    ...files.map(({ key, path }) => `${key} = ${JSON.stringify(path)}`),
    'dvd_path = ""',
  ];
  try {
    replaceFile(settings, withSection(currentText(settings), section));
    return settings;
  } catch (error) {
    console.warn("[Nebrix] No se pudo configurar xemu:", errorText(error));
    return undefined;
  }
}

const HEADER = "[sys.files]";
const CONSOLE_FILES = [
  ["bootrom_path", "mcpx_1.0.bin"],
  ["flashrom_path", "Complex_4627.bin"],
  ["eeprom_path", "eeprom.bin"],
  ["hdd_path", "xbox_hdd.qcow2"],
] as const;

/** Begins with a copy of the user's own settings. Fails when this program's cannot be read: they would be lost. */
function currentText(settings: string): string {
  if (existsSync(settings)) return readFileSync(settings, "utf8");
  const { APPDATA } = process.env;
  try {
    return APPDATA ? readFileSync(join(APPDATA, "xemu", "xemu", "xemu.toml"), "utf8") : "";
  } catch {
    return "";
  }
}

/** The text with this section in the place of the old one, or at its end. */
function withSection(text: string, section: readonly string[]): string {
  // The last line's end begins no further one; the text would grow with every start.
  const lines = text.replace(/\r?\n$/, "").split(/\r?\n/);
  const start = lines.findIndex(line => withoutComment(line).toLowerCase() === HEADER);
  if (start < 0) {
    const kept = text.trimEnd() === "" ? [] : [...text.trimEnd().split(/\r?\n/), ""];
    return toText([...kept, ...section]);
  }
  const next = lines.findIndex(
    (line, index) => index > start && /^\[{1,2}[^\]]+\]{1,2}$/.test(withoutComment(line)),
  );
  return toText([...lines.slice(0, start), ...section, ...(next < 0 ? [] : lines.slice(next))]);
}

/** A header may be followed by a comment. */
const withoutComment = (line: string): string => line.replace(/\]\s*#.*$/, "]").trim();

const toText = (lines: readonly string[]): string => lines.map(line => `${line}\r\n`).join("");

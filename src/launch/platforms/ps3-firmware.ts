import { spawn } from "node:child_process";
import { dirname, join } from "node:path";
import { errorText } from "../../common/read.ts";
import { type EmulatorStart, startEmulator } from "../../system/emulator.ts";
import { fileSize } from "../../system/folders.ts";
import { lacksVisualCpp } from "../../system/visual-cpp.ts";

/** What starts when the firmware is installed. */
let waiting: EmulatorStart | undefined;

/**
 * RPCS3 plays nothing without the console's firmware. When that is missing and the user has put its file where
 * it belongs, this installs it out of sight and starts RPCS3 afterwards, however that ends. Only one game can wait
 * for that.
 */
export function startAfterFirmware(start: EmulatorStart & { root: string }): "waits" | "busy" | undefined {
  const update = join(start.root, "Bios", "PS3_Firmware", "PS3UPDAT.PUP");
  const size = fileSize(update) ?? 0;
  if (hasFirmware(start.exe) || size < 100 * MB || size > 400 * MB) return undefined;
  if (lacksVisualCpp("rpcs3", start.exe)) return undefined;
  if (waiting) return String(waiting.args) === String(start.args) ? "waits" : "busy";
  if (!installFirmware(start, update)) return undefined;
  waiting = start;
  return "waits";
}

const MB = 1024 * 1024;

function hasFirmware(exe: string): boolean {
  return (fileSize(join(dirname(exe), "dev_flash", "vsh", "module", "vsh.self")) ?? 0) >= MB;
}

/** Tells whether the installation has begun. */
function installFirmware({ exe, root }: EmulatorStart, update: string): boolean {
  try {
    const child = spawn(exe, ["--headless", "--installfw", update], {
      cwd: dirname(exe),
      stdio: "ignore",
      // While another RPCS3 is open this one only asks to close that, and waits until it is.
      windowsHide: false,
      env: { ...process.env, NEBRIX_ROOT: root },
    });
    // A refused start is an error, and some are followed by a close: only the first finds somebody waiting.
    child.once("error", startWaiting);
    child.once("close", startWaiting);
    return child.pid !== undefined;
  } catch {
    // Some refusals, such as that of a damaged program, come at once. The start of the game will tell of it.
    return false;
  }
}

function startWaiting(): void {
  const start = waiting;
  waiting = undefined;
  if (!start) return;
  try {
    startEmulator(start);
  } catch (error) {
    console.warn("[Nebrix PS3] No se pudo iniciar RPCS3 después de instalar el firmware:", errorText(error));
  }
}

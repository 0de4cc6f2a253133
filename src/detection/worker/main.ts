import { errorText } from "../../common/read.ts";
import { writeJsonPatiently } from "../../system/json.ts";
import { nebrixRootBaseV1 } from "../../system/root.ts";
import { statusFile } from "../../system/stored-files.ts";
import type { SystemKind } from "../../systems/systems.ts";
import { detect } from "./detect.ts";

/**
 * A program of its own, so that the window stays alive while the user's disks are read. Its only product is
 * the status file; whatever goes wrong ends it with a failure before that file is touched.
 */
const root = nebrixRootBaseV1();
// The program looks at most files itself when the worker is through.
const isBeforeChain = process.env.NEBRIX_BEFORE_CHAIN === "1";
const kinds = process.env.NEBRIX_SYSTEMS?.split(" ") as SystemKind[] | undefined;
const path = process.env.NEBRIX_STATUS_FILE || statusFile(root);
writeJsonPatiently(path, detect(root, isBeforeChain, kinds)).catch((error: unknown) => {
  process.exitCode = 1;
  console.error(errorText(error));
  process.send?.(errorText(error));
});

import { cachedArchive } from "../archive.ts";
import { type DownloadRules, download, noLarger } from "../download.ts";
import { type Run, step } from "../installer.ts";
import type { Release } from "./releases.ts";
import { bytesOf, fraction, placeOf } from "./steps.ts";

interface KeptArchive {
  /** Where the archive stays for the next install, below the installation root. */
  place: string;
  rules: Omit<DownloadRules, "check">;
  /** What is said when the download is another file. */
  mismatch: string;
  title: string;
  message: string;
  /** The percent with a whole download; it begins with 8. */
  upTo: number;
}

/** The archive of an earlier install, or a fresh one whose download the window can follow. */
export async function keptArchive(
  run: Run,
  { url, pin }: Release,
  { place, rules, mismatch, title, message, upTo }: KeptArchive,
): Promise<{ archive: string; isFresh: boolean }> {
  let isFresh = false;
  const archive = await cachedArchive(run, {
    file: placeOf(run.root, place),
    pin,
    mismatch,
    fetch(part) {
      isFresh = true;
      const limited = { ...rules, fullSize: pin?.size, check: noLarger(pin, mismatch) };
      return download(url, part, limited, run.signal, transfer => {
        const total = pin?.size ?? transfer.announced ?? 0;
        const percent = 8 + (upTo - 8) * fraction(transfer.received, total);
        run.send({ ...step("downloading", title, message, percent), ...bytesOf(transfer, total) });
      });
    },
  });
  return { archive, isFresh };
}

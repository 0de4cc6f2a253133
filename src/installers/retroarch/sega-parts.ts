import type { Fields } from "../../common/read.ts";
import { sha256Of } from "../../system/digest.ts";
import { fileSize } from "../../system/folders.ts";
import { cachedArchive, type ReleaseFile } from "../archive.ts";
import { exists } from "../commit.ts";
import { download, noLarger, pace, type Transfer } from "../download.ts";
import type { Run } from "../installer.ts";
import type { Pin } from "../verify.ts";

/** What the window is told of an installed file. */
export interface FileState {
  exists: boolean;
  valid: boolean;
  bytes?: number;
  sha256?: string;
}

/** Compares a file with its pin. One that cannot be read fails: it may well be the right one. */
export async function fileState(file: string, pin: Pin | undefined): Promise<FileState> {
  const bytes = fileSize(file);
  if (bytes === undefined) return { exists: exists(file), valid: false };
  const sha256 = await sha256Of(file);
  return { exists: true, valid: sha256 === pin?.sha256, bytes, sha256 };
}

/** What an installer says on the way to an archive; the events have fields of their own. */
export interface ArchiveWords {
  tooManyRedirects: string;
  badAddress: string;
  badStatus(code: number): string;
  wrongSize(bytes: number): string;
  wrongDigest: string;
  downloading(transfer: Transfer, total: number, speed: ReturnType<typeof pace>): Fields;
  /** Before the digest of a download is taken. */
  checking: Fields;
  /** Before that of an archive from an earlier run. */
  checkingCache?: Fields;
  cached: Fields;
}

/** The verified archive of an earlier run, else a fresh one. Each step is told. */
export async function toldArchive(
  run: Run,
  { url, pin }: ReleaseFile,
  file: string,
  words: ArchiveWords,
): Promise<string> {
  const { tooManyRedirects, badAddress, badStatus } = words;
  const check = noLarger(pin, words.wrongSize);
  const rules = { redirects: 6, tooManyRedirects, badAddress, badStatus, check };
  let isFresh = false;
  if (words.checkingCache && fileSize(file) === pin?.size) run.send(words.checkingCache);
  await cachedArchive(run, {
    file,
    pin,
    mismatch: words.wrongDigest,
    async fetch(part) {
      isFresh = true;
      const headers = { "User-Agent": "Nebrix/1.0" };
      await download(url, part, { ...rules, headers }, run.signal, transfer => {
        const total = transfer.announced ?? pin?.size ?? 0;
        run.send(words.downloading(transfer, total, pace(transfer.received, total, transfer.sinceRequest)));
      });
      const bytes = fileSize(part) ?? 0;
      if (pin?.size !== undefined && bytes !== pin.size) throw new Error(words.wrongSize(bytes));
      run.send(words.checking);
    },
  });
  if (!isFresh) run.send(words.cached);
  return file;
}

import type { Fields } from "../../common/read.ts";
import { WAY_OUT } from "../../contract/installing.ts";
import type { DownloadRules, pace } from "../download.ts";
import { type Run, UNPROVEN } from "../installer.ts";
import type { ToolEnd } from "../tools.ts";
import type { Found, WantedCore } from "./look.ts";
import type { Meet, Notice } from "./place.ts";

/** A core that can be added to RetroArch, and what its installer tells the window. */
export interface Core extends WantedCore {
  workFolder: string;
  /** Both archives are fetched before anything is unpacked. */
  fetchesFirst?: true;
  /** A damaged archive of an earlier run is renamed, not removed. */
  keepsDamaged?: true;
  /** The folder for the user's firmware is created as well. */
  firmwareFolder?: boolean;
  notice?: Notice;
  /** Judges each file that lies where a new RetroArch has one. They all stay as they are when this is left out. */
  meet?: Meet;

  status(found: Found): Fields;
  /** Why nothing can be added to what is there. */
  refusal(found: Found): string | undefined;
  /** The answer then; a failure with that reason when this is left out. */
  refused?(found: Found): Fields;
  /** The answer when nothing is missing, and that of a finished install. Both send the last event, if any. */
  already(found: Found, run: Run): Fields;
  done(found: Found, run: Run, isNew: boolean): Fields;

  /** Makes an event. */
  event(phase: string, title: string, message: string, percent?: number | null): Fields;
  /** Said before anything is looked at. */
  opening?: Said;
  /** For an install that brings a new RetroArch, or adds to the one that is there. */
  words(isNew: boolean): Words;
}

export type Said = readonly [title: string, message: string, percent?: number | null, more?: Fields];

/** What is said at the steps of an install, in their order, and when it fails. */
export interface Words {
  preparing?: Said;
  program: PartWords;
  /** Said when a new RetroArch goes into place before its core is fetched. Else both go there together. */
  placingProgram?: Said;
  core: PartWords;
  placing?: Said;
  checking?: readonly [phase: string, said: Said];

  noUnpacker?: string;
  /** Somebody uses the folder of the new RetroArch by now. Left out where it may hold anything. */
  folderTaken?: string;
  coreTaken: string;
  damagedCopy: string;
  /** Something is missing in the end. */
  incomplete: string;
}

/** The same about one of the two archives and the file that it is wanted for. */
export interface PartWords {
  client: Omit<DownloadRules, "allow" | "check" | "exclusive" | "interval">;
  /** Said when another server is to go on with the download. Any may when this is left out. */
  elsewhere?: string;
  /** Before an archive from an earlier run is compared, and when it is the right one. */
  checkingKept?: Said;
  kept?: Said;
  /** Without a percent: that follows the bytes. */
  downloading: readonly [title: string, message: string];
  /** Where the bar begins and ends meanwhile. */
  bar?: readonly [from: number, to: number];
  /** A download is told at once, and how far it is only when it takes its time. */
  announced?: true;
  measures?(transfer: Transferred): Fields;
  /** Before a download is compared. */
  checking?: Said;
  verified?: Said;
  extracting: Said;
  comparing?: Said;

  /** The archive is not the release's own. */
  mismatch: string;
  /** Said instead when its size tells, which may only be announced yet. */
  wrongSize?(bytes: number, wanted: number, isAnnounced: boolean): string;
  cannotUnpack(end: ToolEnd): string;
  missing: string;
  /** The file is not the release's own; `missing` is said when this is left out. */
  wrong?: string;
  /** Throws when the file is of no use for another reason. */
  test?(file: string): void;
}

type Transferred = ReturnType<typeof pace> & { downloadedBytes: number; totalBytes: number };

/** How most installers download. */
export const usualClient = {
  redirects: 10,
  tooManyRedirects: "Demasiadas redirecciones durante la descarga.",
  badStatus: (code: number) => `La descarga oficial respondió HTTP ${code}.`,
};

/** What most of their answers begin with. */
export const ANSWERS = {
  already: { ok: true, phase: "alreadyInstalled", status: "ALREADY_INSTALLED" },
  done: { ok: true, phase: "success", status: "INSTALLED" },
  busy: { ok: false, phase: "error", status: "BUSY" },
  failed: { ok: false, phase: "error", status: "ERROR" },
  cancelled: { ok: false, phase: "cancelled", status: "CANCELLED", title: "Instalación cancelada" },
};

/** Why a folder or a core is left alone, and what the user can do about it. */
export const refuseFolder = (reason: string): string => `${reason} ${WAY_OUT}`;
export const refuseCore = (reason: string): string =>
  `${reason} Si quieres el de Nebrix, cambia el nombre de ese archivo y vuelve a intentarlo.`;

/** Goes into answers that would claim that all of it is the release's own. */
export const provenOr = ({ isProven }: Found): Fields => (isProven ? {} : UNPROVEN);

/** What is said of a finished install. Whoever has kept another RetroArch is not told of this release's. */
export const addedOr = (usual: string, core: string, { program }: Found) =>
  program.likeness === "same"
    ? { message: usual }
    : { message: `${core} fue añadido al RetroArch existente sin reemplazar RetroArch.`, verified: false };

import type { Fields } from "../../common/read.ts";
import { nebrixRootBaseV1 } from "../../system/root.ts";
import { type Installer, type Run, UNPROVEN } from "../installer.ts";

/** An emulator that gets a folder of its own below `Engine`. */
export interface Emulator {
  channels: Installer["channels"];
  /** Fields of every event. */
  eventFields?: () => Fields;
  /** What is there. An install only runs when neither `installed` nor `conflict` is set. */
  status(root: string, running: boolean): Fields | Promise<Fields>;
  answers: {
    busy: Fields;
    /** This one and the next go over the fields of the status. */
    installed: Fields;
    conflict: Fields;
    cancelled: Fields;
    /** Gets the failure's message. */
    failed: Fields;
    cancel(running: boolean): Fields;
  };
  /** Installs into the free folder; returns the answer, of which the windows have been told. */
  install(run: Run): Promise<Fields>;
}

export function emulatorInstaller({ answers, ...emulator }: Emulator): Installer {
  return {
    channels: emulator.channels,
    eventFields: emulator.eventFields,
    status: (_payload, running) => emulator.status(nebrixRootBaseV1(), running),
    busy: () => answers.busy,
    cancel: answers.cancel,
    async install(run) {
      const status = await emulator.status(run.root, false);
      if (status.installed)
        return { ...status, ...answers.installed, ...(status.verified === false && UNPROVEN) };
      if (status.conflict) return { ...status, ...answers.conflict };
      run.signal.throwIfAborted();
      return emulator.install(run);
    },
    failed({ cancelled, message }, run) {
      const answer = cancelled ? answers.cancelled : { ...answers.failed, message };
      run.send(answer);
      return answer;
    },
  };
}

/** The words that most of these installers answer with. */
export const BUSY = { ok: false, phase: "error", status: "ALREADY_RUNNING" };
export const ALREADY = { ok: true, phase: "alreadyInstalled", status: "ALREADY_INSTALLED" };
export const CONFLICT = { ok: false, phase: "error", status: "FOLDER_CONFLICT" };
export const DONE = { ok: true, phase: "done", status: "INSTALLED", installed: true };
export const FAILED = { ok: false, phase: "error", status: "ERROR" };
export const CANCELLED = {
  ok: false,
  cancelled: true,
  phase: "cancelled",
  status: "CANCELLED",
  title: "Instalación cancelada",
};

interface AnswerTexts {
  busy: string;
  installed: { title: string; message: string };
  conflict: { title?: string; message?: string };
  cancelled: string;
  /** The title of a failure. */
  failed: string;
  /** A failure says of itself that it was no cancel. */
  flagsFailure?: true;
}

export function answersOf(texts: AnswerTexts): Emulator["answers"] {
  return {
    busy: { ...BUSY, message: texts.busy },
    installed: { ...ALREADY, ...texts.installed },
    conflict: { ...CONFLICT, ...texts.conflict },
    cancelled: { ...CANCELLED, message: texts.cancelled },
    failed: { ...FAILED, title: texts.failed, ...(texts.flagsFailure && { cancelled: false }) },
    cancel: () => ({ ok: true, cancelled: true, status: "CANCELLED" }),
  };
}

/**
 * The answers of those that keep their archive for the next install. Here a cancelled install is no failure, and
 * the status already says what is in the way.
 */
export function cacherAnswersOf(
  installedPath: string,
  texts: AnswerTexts & { cancel: string },
): Emulator["answers"] {
  const { busy, installed, cancelled, failed } = answersOf({ ...texts, flagsFailure: true });
  return {
    busy: { ...busy, installedPath },
    installed,
    conflict: { ok: false, phase: "error", ...texts.conflict },
    cancelled: { ...cancelled, ok: true, installedPath },
    failed: { ...failed, installedPath },
    cancel: () => ({ ...CANCELLED, ok: true, message: texts.cancel, installedPath }),
  };
}

/** The words of those whose status has some. */
export function statusWords(installed: boolean): Fields {
  return installed
    ? { phase: "alreadyInstalled", status: "ALREADY_INSTALLED" }
    : { phase: "confirm", status: "NOT_INSTALLED" };
}

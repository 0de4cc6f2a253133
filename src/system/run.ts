import { processState } from "./published.ts";

/**
 * What goes on without a pause, such as all steps of a detection, may share what it reads: until its end no file
 * comes or goes. Plain reads then answer from here. What is left out is read afresh each time.
 */
export interface Run {
  /** Each folder is listed and looked for once. It may begin with what `listAhead` has read. */
  listings?: Listings;
  /** Each JSON file is parsed once. Whoever changed what they were given would change it for the others. */
  files?: Map<string, unknown>;
  /** Status files stay in memory, where one step after another rewrites them, until the run has ended. */
  reports?: HeldReports;
}

/** One entry of a folder. Links are never followed. */
export interface Entry {
  name: string;
  /** The path of the folder that it lies in. */
  folder: string;
  path: string;
  kind: "file" | "folder" | "link" | "other";
}

export type Listings = Map<string, readonly Entry[] | undefined>;

/** What a run has written, by its file. */
export type HeldReports = Map<string, { report: unknown; style?: JsonStyle }>;

/** How a JSON file is written. */
export interface JsonStyle {
  /** Some files end with a line feed, most do not. */
  finalNewline?: boolean;
  /** For files whose byte-order mark should stay. */
  byteOrderMark?: boolean;
  /** Creates the file's folder when it is missing. */
  createFolder?: boolean;
}

/** Does work as one run. Within another run it shares what that one does. */
export function inRun<Result>(run: Run, work: () => Result): Result {
  const around = state.run;
  state.run = { ...run, ...around };
  try {
    return work();
  } finally {
    state.run = around;
  }
}

/** What the work that goes on now shares. */
export function shared(): Run {
  return state.run;
}

const state = processState<{ run: Run }>("run", { run: {} });

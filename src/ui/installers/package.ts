/** What a row says about one package that the window can install, and about its dialog. */

import type { Fields } from "../../common/read.ts";
import type { Bridge } from "../../contract/bridge.ts";
import type { byteStyles, timeStyles } from "./formats.ts";

export type Members = keyof Bridge["nebrix"];
/** A title with its message. */
export type Said = readonly [title: string, message: string];

/** What the user agrees to. */
interface Offer {
  readonly title: string;
  readonly message: string;
  readonly installedPath: string;
}

export interface Outcomes {
  readonly success: Said;
  readonly alreadyInstalled: Said;
  readonly cancelled: Said;
  readonly error: Said;
}

/** The package as its dialog names it. */
export interface PackageView {
  readonly kicker: string;
  /** The title while nothing else is said. */
  readonly name: string;
  readonly release: string;
  /** Where the package goes, while its installer has not said so. */
  readonly path: string;
  readonly bytes?: keyof typeof byteStyles;
  readonly time?: keyof typeof timeStyles;
}

/** How the dialogs of a family follow their installers. */
export interface Family {
  /** Whose words tell of the end. */
  readonly words: "window" | "installer" | "installer, then the last";
  /** The notice that led to the dialog goes when it opens, and events open it where it is closed. */
  readonly closesNotice?: true;
  /** What a cancel request does besides: end the dialog with its answer, or by itself. Else the install's answer does. */
  readonly cancelEnds?: "with its answer" | "at once";
  /** Whether a conflict is told in the installer's own words. */
  readonly tellsConflict?: true;
}

export interface InstallerPackage extends PackageView {
  readonly family: Family;
  readonly status: Extract<Members, `get${string}Status${string}`>;
  readonly install: Extract<Members, `install${string}`>;
  readonly cancel: Extract<Members, `cancel${string}`>;
  readonly progress: Extract<Members, `on${string}`>;

  /** The bridge cannot ask for the state. */
  readonly unavailable: Said;
  /** The bridge cannot install. */
  readonly noInstaller: string;
  readonly found?: Said;
  readonly conflict: Said;
  readonly offer: Offer;
  /** The offer where RetroArch is there and only the core is missing. */
  readonly coreOffer?: Offer;
  /** Offered before the state is known. */
  readonly offersAtOnce?: true;
  readonly preparing: Said;
  readonly outcomes: Outcomes;
  /** Goes with the requests of packages that serve several systems. */
  readonly argument?: unknown;
  /** Titles of requests that fail, where the dialog would keep the last one. */
  readonly failures?: { readonly start: string; readonly cancel: string };
  /** Titles of progress events without one, by phase in lower case. */
  readonly titles?: ReadonlyMap<string, string>;
  /** The title of events, and of answers that are neither an end nor an error. */
  readonly eventTitle?: string;
}

/** The names by which the bridge knows an installer. */
export const membersOf = <Stem extends string, Version extends string>(stem: Stem, version: Version) =>
  ({
    status: `get${stem}InstallStatus${version}`,
    install: `install${stem}${version}`,
    cancel: `cancel${stem}Install${version}`,
    progress: `on${stem}InstallProgress${version}`,
  }) as const;

export const NOT_PREPARED = "No se pudo preparar la instalación";

/** What the dialog of an emulator's installation shows; other fields stay as the installer sent them. */
export type InstallerState = Fields & {
  readonly phase: string;
  readonly title: string;
  readonly message: string;
};

/** What the MAME dialog shows; further fields stay as the installer sent them. */
export type MameState = Fields & { readonly stage: string; readonly message: string };

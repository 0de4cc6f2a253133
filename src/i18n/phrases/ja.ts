import type { PhraseLists } from "./en.ts";
import { account } from "./ja/account.ts";
import { frame } from "./ja/frame.ts";
import { adviceGuides } from "./ja/guides/advice.ts";
import { arcadeGuides } from "./ja/guides/arcade.ts";
import { classicsGuides } from "./ja/guides/classics.ts";
import { nintendoGuides } from "./ja/guides/nintendo.ts";
import { playstationGuides } from "./ja/guides/playstation.ts";
import { segaGuides } from "./ja/guides/sega.ts";
import { sharedGuides } from "./ja/guides/shared.ts";
import { xboxGuides } from "./ja/guides/xbox.ts";
import { home } from "./ja/home.ts";
import { installing } from "./ja/installing.ts";
import { launching } from "./ja/launching.ts";
import { legal } from "./ja/legal.ts";
import { library } from "./ja/library.ts";
import { notices } from "./ja/notices.ts";
import { online } from "./ja/online.ts";
import { ranking } from "./ja/ranking.ts";
import { settings } from "./ja/settings.ts";
import { systems } from "./ja/systems.ts";

export const ja: PhraseLists = {
  frame,
  home,
  library,
  systems,
  account,
  notices,
  settings,
  launching,
  installing,
  online,
  ranking,
  legal,
  adviceGuides,
  arcadeGuides,
  classicsGuides,
  nintendoGuides,
  playstationGuides,
  segaGuides,
  sharedGuides,
  xboxGuides,
};

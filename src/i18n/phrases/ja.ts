import { account } from "./ja/account.ts";
import { frame } from "./ja/frame.ts";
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

export const ja = [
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
];

import { account } from "./en/account.ts";
import { frame } from "./en/frame.ts";
import { home } from "./en/home.ts";
import { installing } from "./en/installing.ts";
import { launching } from "./en/launching.ts";
import { legal } from "./en/legal.ts";
import { library } from "./en/library.ts";
import { notices } from "./en/notices.ts";
import { online } from "./en/online.ts";
import { ranking } from "./en/ranking.ts";
import { settings } from "./en/settings.ts";
import { systems } from "./en/systems.ts";

export const en = [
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

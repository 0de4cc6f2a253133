import type { PhraseLists } from "./en.ts";
import { account } from "./pt-BR/account.ts";
import { frame } from "./pt-BR/frame.ts";
import { adviceGuides } from "./pt-BR/guides/advice.ts";
import { arcadeGuides } from "./pt-BR/guides/arcade.ts";
import { classicsGuides } from "./pt-BR/guides/classics.ts";
import { nintendoGuides } from "./pt-BR/guides/nintendo.ts";
import { playstationGuides } from "./pt-BR/guides/playstation.ts";
import { segaGuides } from "./pt-BR/guides/sega.ts";
import { sharedGuides } from "./pt-BR/guides/shared.ts";
import { xboxGuides } from "./pt-BR/guides/xbox.ts";
import { home } from "./pt-BR/home.ts";
import { installing } from "./pt-BR/installing.ts";
import { launching } from "./pt-BR/launching.ts";
import { legal } from "./pt-BR/legal.ts";
import { library } from "./pt-BR/library.ts";
import { notices } from "./pt-BR/notices.ts";
import { online } from "./pt-BR/online.ts";
import { ranking } from "./pt-BR/ranking.ts";
import { settings } from "./pt-BR/settings.ts";
import { systems } from "./pt-BR/systems.ts";

export const ptBR: PhraseLists = {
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

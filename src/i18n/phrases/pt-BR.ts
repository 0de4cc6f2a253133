import { account } from "./pt-BR/account.ts";
import { frame } from "./pt-BR/frame.ts";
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

export const ptBR = [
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

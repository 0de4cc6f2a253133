import { account } from "./pt-BR/account.ts";
import { frame } from "./pt-BR/frame.ts";
import { home } from "./pt-BR/home.ts";
import { library } from "./pt-BR/library.ts";
import { notices } from "./pt-BR/notices.ts";
import { systems } from "./pt-BR/systems.ts";

export const ptBR = [frame, home, library, systems, account, notices];

import { account } from "./en/account.ts";
import { frame } from "./en/frame.ts";
import { home } from "./en/home.ts";
import { library } from "./en/library.ts";
import { notices } from "./en/notices.ts";
import { systems } from "./en/systems.ts";

export const en = [frame, home, library, systems, account, notices];

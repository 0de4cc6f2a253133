import { account } from "./ja/account.ts";
import { frame } from "./ja/frame.ts";
import { home } from "./ja/home.ts";
import { library } from "./ja/library.ts";
import { notices } from "./ja/notices.ts";
import { systems } from "./ja/systems.ts";

export const ja = [frame, home, library, systems, account, notices];

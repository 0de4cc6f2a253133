import { recordOf } from "../../common/read.ts";
import type { AccountAnswer, Result } from "../../contract/answers.ts";

type Accounts = Window["nebrixAuth"];

/** What the user is told when the service's answer brings no text of its own. */
export interface RequestTexts {
  /** The program has no such operation. */
  missing: string;
  /** The service said no. */
  refused: string;
  /** The request never got an answer; the connection's text when left out. */
  failed?: string;
}

export type Outcome =
  | { ok: true; answer: Partial<AccountAnswer> }
  /** `reached` tells whether it is the service that said no. */
  | { ok: false; message: string; reached: boolean };

/** The account client's own words for a service that cannot be had. */
const UNREACHED: unknown[] = ["BACKEND_UNAVAILABLE", "INVALID_BACKEND_RESPONSE"];

/** Asks the account client for something. Whatever goes wrong becomes a text for the user. */
export async function askAccount(
  operation: keyof Accounts,
  payload: unknown,
  { missing, refused, failed = "No se pudo conectar con los servicios de Nebrix." }: RequestTexts,
): Promise<Outcome> {
  const accounts = accountOperations();
  if (!accounts?.[operation]) return { ok: false, message: missing, reached: false };
  try {
    const answer: Partial<AccountAnswer> = recordOf(await accounts[operation](payload));
    return answer.ok === true ? { ok: true, answer } : refusal(answer, refused);
  } catch {
    return { ok: false, message: failed, reached: false };
  }
}

/** The session's answer, or undefined when there is no session or nobody can tell. */
export async function askSession(): Promise<Partial<AccountAnswer> | undefined> {
  const outcome = await checkSession();
  return outcome.ok ? outcome.answer : undefined;
}

/** As `askSession`, with the reason why there is none; that is empty where there is nothing to tell. */
export async function checkSession(): Promise<Outcome> {
  const nobody = { ok: false, message: "", reached: false } as const;
  try {
    const answer: Partial<AccountAnswer> = recordOf(await accountOperations()?.getSession?.());
    if (answer.ok === true && answer.authenticated === true) return { ok: true, answer };
    return answer.ok === false ? refusal(answer, "") : nobody;
  } catch {
    return nobody;
  }
}

function refusal(answer: Partial<AccountAnswer>, fallback: string): Outcome {
  return { ok: false, message: messageOf(answer, fallback), reached: !UNREACHED.includes(answer.code) };
}

/** The answer's own text for the user, else the fallback. */
export function messageOf(answer: Partial<Result>, fallback: string): string {
  return (typeof answer.message === "string" && answer.message.trim()) || fallback;
}

/** Missing where the page runs outside the program's own window. */
function accountOperations(): Partial<Accounts> | undefined {
  return (window as Partial<Window>).nebrixAuth;
}

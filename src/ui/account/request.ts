import { type Fields, recordOf } from "../../common/read.ts";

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

export type Outcome = { ok: true; answer: Fields } | { ok: false; message: string };

/** Asks the account client for something. Whatever goes wrong becomes a text for the user. */
export async function askAccount(
  operation: keyof Accounts,
  payload: unknown,
  { missing, refused, failed = "No se pudo conectar con los servicios de Nebrix." }: RequestTexts,
): Promise<Outcome> {
  const accounts = accountOperations();
  if (!accounts?.[operation]) return { ok: false, message: missing };
  try {
    const answer = recordOf(await accounts[operation](payload));
    return answer.ok === true ? { ok: true, answer } : { ok: false, message: messageOf(answer, refused) };
  } catch {
    return { ok: false, message: failed };
  }
}

/** The session's answer, or undefined when there is no session or nobody can tell. */
export async function askSession(): Promise<Fields | undefined> {
  try {
    const answer = recordOf(await accountOperations()?.getSession?.());
    return answer.ok === true && answer.authenticated === true ? answer : undefined;
  } catch {
    return undefined;
  }
}

/** The answer's own text for the user, else the fallback. */
export function messageOf(answer: Fields, fallback: string): string {
  return (typeof answer.message === "string" && answer.message.trim()) || fallback;
}

/** Missing where the page runs outside the program's own window. */
function accountOperations(): Partial<Accounts> | undefined {
  return (window as Partial<Window>).nebrixAuth;
}

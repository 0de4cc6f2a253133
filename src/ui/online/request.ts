import { type Fields, recordOf } from "../../common/read.ts";

type Online = Window["nebrixOnline"];

/** Asks for something online; undefined when the program has no such operation. */
export async function askOnline(operation: keyof Online, payload: Fields): Promise<Fields | undefined> {
  // Missing where the page runs outside the program's own window.
  const online: Partial<Online> | undefined = (window as Partial<Window>).nebrixOnline;
  return online?.[operation] && recordOf(await online[operation](payload));
}

import { useCallback, useEffect, useState } from "react";
import { askOnline, UNREACHABLE } from "./request.ts";
import { emptyRoom, type RoomView, roomOf } from "./room.ts";

const POLL_PERIOD = 3000;

/** Enters the room for as long as the page shows it, and follows what happens there. */
export function useRoom(roomId: string): { room: RoomView; refresh: () => Promise<void>; fail: () => void } {
  const [room, setRoom] = useState(emptyRoom);
  const fail = useCallback(() => setRoom(known => ({ ...known, live: false, problem: UNREACHABLE })), []);

  useEffect(() => {
    let open = true;
    let present = true;

    async function ask(operation: "enterRoom" | "getRoomSnapshot"): Promise<boolean> {
      try {
        const answer = await askOnline(operation, { roomId });
        if (open && answer) setRoom(roomOf(answer));
        return answer?.ok !== false;
      } catch {
        if (open) fail();
        return false;
      }
    }

    async function enter(): Promise<void> {
      present = true;
      present = await ask("enterRoom");
    }

    // Who could not enter would see the others without being seen, so it is tried again.
    const timer = setInterval(() => void (present ? ask("getRoomSnapshot") : enter()), POLL_PERIOD);
    void enter().then(() => open && ask("getRoomSnapshot"));
    return () => {
      open = false;
      clearInterval(timer);
      void askOnline("leaveRoom", { roomId }).catch(() => {});
    };
  }, [roomId, fail]);

  /** Shows at once what the user's own action has changed; a failure waits for the next poll. */
  const refresh = useCallback(async () => {
    const answer = await askOnline("getRoomSnapshot", { roomId });
    if (answer && answer.ok !== false) setRoom(roomOf(answer));
  }, [roomId]);

  return { room, refresh, fail };
}

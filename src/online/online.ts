import { competitiveGame } from "../common/competitive-games.ts";
import type { Fields } from "../common/read.ts";
import type { RequestChannel } from "../contract/channels.ts";
import type { Program } from "../system/program.ts";
import { createChallenges } from "./challenges.ts";
import type { Compatibility } from "./compatibility.ts";
import { createRankingClient } from "./ranking.ts";
import { createRooms } from "./rooms.ts";
import { createOnlineService, type OnlineAccess, OnlineFailure } from "./service.ts";

/** Registers the channels of the online rooms. Every failure becomes an answer for the window. */
export function registerOnline(program: Pick<Program, "handle">, access: OnlineAccess): void {
  const ask = createOnlineService(access);
  const ranking = createRankingClient(access);
  const rooms = createRooms(ask, ranking);
  const challenges = createChallenges({
    ask,
    activeRoom: rooms.activeRoom,
    checkCompatibility,
    measureRoutes: async () => [],
  });
  const handlers: [RequestChannel, (payload: unknown) => Promise<Fields>][] = [
    ["nebrix-online-enter-room-v1", rooms.enterRoom],
    ["nebrix-online-snapshot-v1", rooms.snapshot],
    ["nebrix-online-heartbeat-v1", rooms.heartbeat],
    ["nebrix-online-leave-room-v1", rooms.leaveRoom],
    ["nebrix-online-send-chat-v1", rooms.sendChat],
    ["nebrix-online-send-challenge-v1", challenges.sendChallenge],
    ["nebrix-online-respond-challenge-v1", challenges.respondChallenge],
    ["nebrix-online-ranking-v1", ranking.roomRanking],
  ];
  for (const [channel, handler] of handlers) program.handle(channel, forWindow(handler));
}

/** Installations cannot be compared yet, so no competitive match begins from here. */
async function checkCompatibility(roomId: string): Promise<Compatibility> {
  const required = competitiveGame(roomId) !== undefined;
  return { ok: !required, required, proof: null, message: "" };
}

function forWindow(handler: (payload: unknown) => Promise<Fields>) {
  return async (payload: unknown): Promise<Fields> => {
    try {
      return await handler(payload);
    } catch (error) {
      if (error instanceof OnlineFailure) return error.record();
      throw error;
    }
  };
}

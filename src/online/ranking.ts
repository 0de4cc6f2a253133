import { type Fields, numberOf, recordOf, textOf } from "../common/read.ts";
import { exchange, jsonHeaders, OverLimit } from "./exchange.ts";
import { type OnlineAccess, onlineConnection, readRoomId } from "./service.ts";

/** What the account service answered; `data` is its whole answer, null when there is none. */
interface RankingOutcome {
  ok: boolean;
  status: number;
  code: string;
  message: string;
  data: unknown;
}

export interface RankingClient {
  /** A reading request to the account service; never fails. */
  ask(path: string): Promise<RankingOutcome>;
  /** The user's own standing in a room, and a page of the room's board unless `meOnly` is true. */
  roomRanking(payload: unknown): Promise<Fields>;
}

const ME_ONLY_FAILED = "No se pudo consultar tu rango.";
const ME_FAILED = "No se pudo consultar tu clasificación.";
const BOARD_FAILED = "No se pudo consultar la clasificación de la sala.";

export function createRankingClient({ token, accountsBase }: OnlineAccess): RankingClient {
  async function ask(path: string): Promise<RankingOutcome> {
    const bearer = token();
    if (!bearer) {
      return failed(401, "AUTH_REQUIRED", "Necesitas una sesión válida para consultar el ranking.");
    }
    const address = `${accountsBase() ?? ""}${path}`;
    if (!URL.canParse(address)) {
      return failed(0, "INVALID_RANKING_URL", "No se pudo construir la ruta del ranking.");
    }
    try {
      const headers = jsonHeaders(bearer);
      const { status, text } = await exchange(address, { headers, ...onlineConnection(address) });
      return readAnswer(status, text);
    } catch (error) {
      return connectionFailure(error);
    }
  }

  async function roomRanking(payload: unknown): Promise<Fields> {
    const { meOnly, page, pageSize } = recordOf(payload);
    const roomId = readRoomId(payload);
    if (!roomId) return { ok: false, status: 400, code: "INVALID_ROOM_ID", message: "La sala no es válida." };
    const room = `roomId=${encodeURIComponent(roomId)}`;
    const askMe = ask(`/api/nebrix/ranking/me?${room}`);
    if (meOnly === true) {
      const me = await askMe;
      if (!me.ok) return refused(me, "RANKING_ME_FAILED", ME_ONLY_FAILED);
      return { ok: true, status: 200, roomId, me: me.data, leaderboard: null };
    }
    const [number, size] = [wholeFrom1(page, 1), Math.min(100, wholeFrom1(pageSize, 20))];
    const [me, board] = await Promise.all([
      askMe,
      ask(`/api/nebrix/ranking/leaderboard?${room}&page=${number}&pageSize=${size}`),
    ]);
    if (!me.ok) return refused(me, "RANKING_ME_FAILED", ME_FAILED);
    if (!board.ok) return refused(board, "RANKING_LEADERBOARD_FAILED", BOARD_FAILED);
    return { ok: true, status: 200, roomId, me: me.data, leaderboard: board.data };
  }

  return { ask, roomRanking };
}

function wholeFrom1(value: unknown, fallback: number): number {
  return Math.max(1, Math.floor(numberOf(value) ?? fallback));
}

function readAnswer(status: number, text: string): RankingOutcome {
  let data: unknown = null;
  try {
    if (text !== "") data = JSON.parse(text);
  } catch {
    return failed(status, "INVALID_RANKING_RESPONSE", "RARO1 devolvió una respuesta de ranking no válida.");
  }
  const { ok: said, code, message } = recordOf(data);
  const ok = status >= 200 && status <= 299 && said !== false;
  const fallback = ok ? "" : "No se pudo consultar el ranking de Nebrix.";
  return { ok, status, code: textOf(code), message: typeof message === "string" ? message : fallback, data };
}

function connectionFailure(error: unknown): RankingOutcome {
  // What the system refuses to send, such as a token with a line break, never left.
  if (error instanceof TypeError) {
    return failed(0, "RANKING_REQUEST_FAILED", "No se pudo iniciar la consulta de ranking.");
  }
  if (!(error instanceof OverLimit)) {
    return failed(0, "RANKING_BACKEND_UNAVAILABLE", "No se pudo conectar con el ranking de Nebrix.");
  }
  return error.limit === "time"
    ? failed(0, "RANKING_TIMEOUT", "La consulta del ranking tardó demasiado.")
    : failed(
        error.status,
        "RANKING_RESPONSE_TOO_LARGE",
        "La respuesta del ranking excedió el límite permitido.",
      );
}

function failed(status: number, code: string, message: string): RankingOutcome {
  return { ok: false, status, code, message, data: null };
}

function refused({ status, code, message }: RankingOutcome, noCode: string, noMessage: string): Fields {
  return { ok: false, status, code: code || noCode, message: message || noMessage };
}

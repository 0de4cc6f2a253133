import type { Socket } from "node:dgram";
import { steadinessOf, twoDecimals } from "../common/steadiness.ts";
import type { Role } from "./datagrams.ts";
import type { RelayEndpoint } from "./seats.ts";

/** A player's part in one match. Whoever rides on its connection may add listeners to the socket. */
export interface GameplaySession {
  readonly matchId: string;
  /** Empty while it is not known. */
  roomId: string;
  state: "connecting" | "ticket" | "join" | "udp_connecting" | "measuring" | "ready" | "error" | "closed";
  /** Why it failed or was closed. */
  error: string;
  updatedAt: number;
  role: Role | "";
  /** Signs the datagrams of this session; empty before the relay has let the player in. */
  sessionToken: string;
  relay: RelayEndpoint | undefined;
  socket: Socket | undefined;
  /** The relay has answered on the current socket. */
  udpReady: boolean;
  /** The relay's name for this connection; empty until it has answered. */
  udpSessionId: string;
  /** The other player is connected as well. */
  peerReady: boolean;
  /** How the relay answered the first pings. */
  metrics: ReturnType<typeof metricsOf> | null;
  lastRttMs: number | null;
  peerDatagramsReceived: number;
}

/** A session with what keeping it up needs. */
export interface OwnSession extends GameplaySession {
  /** Tells others of a change. */
  changed(): void;
  /** Who waits for the relay: for READY, or for the answer to the ping with this number. */
  waits: Map<"ready" | number, (answered: boolean) => void>;
  /** Ends the setup that is under way. */
  setup: AbortController | undefined;
  /** A failed session is not set up again before this time. */
  retryAt: number;
  timers: NodeJS.Timeout[];
}

export function newSession(matchId: string, changed: (session: OwnSession) => void): OwnSession {
  return {
    matchId,
    roomId: "",
    state: "connecting",
    error: "",
    updatedAt: Date.now(),
    role: "",
    sessionToken: "",
    relay: undefined,
    socket: undefined,
    udpReady: false,
    udpSessionId: "",
    peerReady: false,
    metrics: null,
    lastRttMs: null,
    peerDatagramsReceived: 0,
    changed() {
      changed(this);
    },
    waits: new Map(),
    setup: undefined,
    retryAt: 0,
    timers: [],
  };
}

/** What the answered pings tell of a connection. */
export function metricsOf(roundTrips: readonly number[], attempts: number) {
  const figures = steadinessOf(roundTrips);
  return {
    samples: roundTrips.length,
    attempts,
    medianRttMs: figures ? twoDecimals(figures.median) : null,
    p95RttMs: figures ? twoDecimals(figures.p95) : null,
    jitterMs: twoDecimals(figures?.jitter ?? 0),
    lossPct: twoDecimals((100 * (attempts - roundTrips.length)) / attempts),
    spikeMs: figures ? twoDecimals(figures.spike) : null,
  };
}

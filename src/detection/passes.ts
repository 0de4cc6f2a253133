import { nebrixMainMameFinalV5 } from "./arcade-mame.ts";
import { nebrixRutasCriticasMainOnlyV3B } from "./critical-routes.ts";
import type { ReportPass } from "./pass.ts";
import {
  nebrixAtomiswavePostWorkerRutaLibreV68,
  nebrixNaomi2PostWorkerRutaLibreV3,
  nebrixNaomi2PostWorkerRutaLibreV4,
  nebrixNaomiPostWorkerRutaLibreV4,
  nebrixNesPostWorkerRutaLibreV69,
} from "./passes/boards.ts";
import { nebrixGameCubePostWorkerRutaLibreV2 } from "./passes/gamecube.ts";
import {
  nebrixGbaPostWorkerRutaLibreEstadoRealV1,
  nebrixGbcPostWorkerRutaLibreEstadoRealV2,
  nebrixGbPostWorkerRutaLibreEstadoRealV1,
  nebrixNdsPostWorkerRutaLibreEstadoRealV1,
} from "./passes/handhelds.ts";
import { nebrixN64MatcherEstrictoV5, nebrixN64PostWorkerRutaLibreV2 } from "./passes/n64.ts";
import { nebrixSnesHackPostWorkerRutaLibreV3, nebrixSnesPostWorkerRutaLibreV73 } from "./passes/snes.ts";
import { nebrixWiiPostWorkerRutaLibreMatcherEstrictoV2 } from "./passes/wii.ts";
import { nebrixWiiUSanitizeDetectReportV40A } from "./passes/wiiu-cleanup.ts";
import { nebrixGlobalEstadoViejoRutasMuertasV1B } from "./stale-routes.ts";
import { nebrixAtari2600PostWorkerEstrictoV1 } from "./strict/atari2600.ts";
import { nebrixWiiUPostWorkerRutaLibreEstadoRealV2 } from "./strict/wiiu.ts";
import { nebrixXboxClassicPostUpdateV3 } from "./strict/xbox.ts";
import { nebrixXbox360PostUpdateV1 } from "./strict/xbox360.ts";

/** What the detection chain calls by name. */
export const reportPasses = {
  nebrixMainMameFinalV5,
  nebrixRutasCriticasMainOnlyV3B,
  nebrixGlobalEstadoViejoRutasMuertasV1B,
  nebrixWiiUPostWorkerRutaLibreEstadoRealV2,
  nebrixXbox360PostUpdateV1,
  nebrixXboxClassicPostUpdateV3,
  nebrixAtari2600PostWorkerEstrictoV1,
  nebrixWiiUSanitizeDetectReportV40A,
  nebrixNaomiPostWorkerRutaLibreV4,
  nebrixNaomi2PostWorkerRutaLibreV3,
  nebrixNaomi2PostWorkerRutaLibreV4,
  nebrixAtomiswavePostWorkerRutaLibreV68,
  nebrixNesPostWorkerRutaLibreV69,
  nebrixSnesPostWorkerRutaLibreV73,
  nebrixSnesHackPostWorkerRutaLibreV3,
  nebrixNdsPostWorkerRutaLibreEstadoRealV1,
  nebrixGbaPostWorkerRutaLibreEstadoRealV1,
  nebrixGbcPostWorkerRutaLibreEstadoRealV2,
  nebrixGbPostWorkerRutaLibreEstadoRealV1,
  nebrixN64PostWorkerRutaLibreV2,
  nebrixN64MatcherEstrictoV5,
  nebrixGameCubePostWorkerRutaLibreV2,
  nebrixWiiPostWorkerRutaLibreMatcherEstrictoV2,
} satisfies Record<string, ReportPass>;

import { createHttpEngine } from "./httpEngine";
import type { SpeedTestEngine } from "./types";

/** A blob is sent without being copied once more, which would count as time on the line. */
export const speedTestEngine: SpeedTestEngine = createHttpEngine((bytes) => new Blob([bytes]));

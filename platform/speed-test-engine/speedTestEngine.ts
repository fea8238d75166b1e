import type { SpeedTestEngine } from "./types";

export declare const speedTestEngine: SpeedTestEngine;

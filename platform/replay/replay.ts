import type { SessionReplay } from "./types";

export declare const replay: SessionReplay;

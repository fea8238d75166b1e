export { speedTestEngine } from "./speedTestEngine";
export type { SpeedTestEngine, SpeedTestEvents } from "./types";

export { answers } from "./answers";
export { connection, ipAddress, isAirplaneMode, isOffline, onConnection } from "./connection";
export type { Connection } from "./types";

export { connection, ipAddress, isAirplaneMode, onConnection } from "./connection";
export type { Connection } from "./types";

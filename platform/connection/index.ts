export { connection, ipAddress, onConnection } from "./connection";
export type { Connection } from "./types";

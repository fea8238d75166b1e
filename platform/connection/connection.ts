import type { Connection } from "./types";

export declare function connection(): Promise<Connection>;
export declare function onConnection(listener: (connection: Connection) => void): () => void;
/** The device's own address on its present network; nothing when unknown. */
export declare function ipAddress(): Promise<string | undefined>;

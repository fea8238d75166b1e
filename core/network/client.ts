import { HeadersManager } from "./headers/HeadersManager";
import type { NetworkConfig } from "./types";

/** What the client knows since its start; both are missing before. */
export const client: { networkConfig?: NetworkConfig; headersManager?: HeadersManager } = {};

export function startClient(config: NetworkConfig) {
  client.networkConfig = config;
  client.headersManager = new HeadersManager(config);
}

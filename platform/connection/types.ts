export interface Connection {
  isConnected: boolean;
  type: "wifi" | "cellular" | "ethernet" | "other" | "none" | "unknown";
  /** Whether its data may cost the customer something; known only to phones. */
  isMetered?: boolean;
  /** "4g", "5g" and the like, on a mobile network. */
  cellularGeneration?: string;
  /** Known only to phones that may read their location. */
  wifiName?: string;
  /** 0 to 100; Android only. */
  wifiStrength?: number;
  carrier?: string;
}

/** The gateway itself says only "online" or "offline"; the other two are the app's. */
export const RouterStatus = {
  ONLINE: "online",
  OFFLINE: "offline",
  REBOOTING: "rebooting",
  UNKNOWN: "unknown",
} as const;
export type RouterStatus = (typeof RouterStatus)[keyof typeof RouterStatus];

export const NetworkType = { MAIN: "MAIN", MAIN5G: "MAIN5G", GUEST: "GUEST" } as const;
export type NetworkType = keyof typeof NetworkType;

export interface WifiNetwork {
  networkId: string;
  ssid: string;
  passphrase: string;
  /** Its first character names the band: "2.4GHz", "5GHz". */
  frequency: string;
  authenticationType: string;
  guest: boolean;
  enabled: boolean;
}

export type WifiNetworks = Partial<Record<NetworkType, WifiNetwork>>;

export interface GatewayStatus {
  status?: RouterStatus;
  ssids?: string[];
  networks?: WifiNetworks;
  rebooting?: boolean;
}

export type ExtenderStatus = Pick<GatewayStatus, "status" | "rebooting">;

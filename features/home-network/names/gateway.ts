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
  /** Set by the app on the main network when both bands share a name and a password. */
  combined?: boolean;
}

export type WifiNetworks = Partial<Record<NetworkType, WifiNetwork>>;

export interface GatewayStatus {
  status?: RouterStatus;
  ssids?: string[];
  networks?: WifiNetworks;
  rebooting?: boolean;
}

export type ExtenderStatus = Pick<GatewayStatus, "status" | "rebooting">;

/** The id under which both bands of a combined network are changed together. */
export const CombinedNetwork = { COMBINED: "1,5" } as const;

/** How the phone itself is connected. */
export const QUARVELConnectionState = {
  HOME_WIFI: "HOME_WIFI",
  UNKNOWN_WIFI: "UNKNOWN_WIFI",
  CELLULAR: "CELLULAR",
  UNKNOWN: "UNKNOWN",
} as const;
export type QUARVELConnectionState = keyof typeof QUARVELConnectionState;

/** The stages of the older speed test, each named after what is done. */
export const DomivoSpeedTestStatus = {
  RG_DOWNLOAD: "RG_DOWNLOAD",
  RG_UPLOAD: "RG_UPLOAD",
  DEVICE_DOWNLOAD: "DEVICE_DOWNLOAD",
  DEVICE_UPLOAD: "DEVICE_UPLOAD",
  ERROR: "ERROR",
} as const;
export type DomivoSpeedTestStatus = keyof typeof DomivoSpeedTestStatus;

/** The flows of the troubleshooting screen. */
export const FlowIdentifier = {
  TROUBLESHOOT_DEVICE: "TROUBLESHOOT_DEVICE",
  TROUBLESHOOT_WIFI: "TROUBLESHOOT_WIFI",
} as const;
export type FlowIdentifier = keyof typeof FlowIdentifier;

export const InternetBackupState = {
  /** The phone has not said yet. */
  UNKNOWN: "UNKNOWN",
  DISABLED: "DISABLED",
  /** Switched on, and looking for the gateway. */
  STARTING: "STARTING",
  /** It would take over in an outage. */
  READY: "READY",
  CONNECTING: "CONNECTING",
  /** It carries the home. */
  CONNECTED: "CONNECTED",
  /** The phone is away from home. */
  NO_GATEWAY: "NO_GATEWAY",
  NO_MOBILE: "NO_MOBILE",
  NO_WIFI: "NO_WIFI",
} as const;
export type InternetBackupState = keyof typeof InternetBackupState;

export const toBackupState = (reported: unknown): InternetBackupState =>
  Object.values(InternetBackupState).find((state) => state === reported) ?? InternetBackupState.UNKNOWN;

/** Lends this phone's mobile data to the home's gateway. */
export interface InternetBackup {
  /** Calls back once. Permission can be granted in spite of an error. */
  requestPermissions(done: (error: unknown, isGranted: boolean) => void): void;
  /** States are reported only between these two. Backup itself works without them. */
  startPolling(): void;
  stopPolling(): void;
  onState(listener: (state: InternetBackupState) => void): () => void;
  enableBackup(): void;
  disableBackup(): void;
  /** The single entry "*" approves any gateway. */
  setApprovedGateways(gateways: string[]): void;
}

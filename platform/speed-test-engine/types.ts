export interface SpeedTestEvents {
  /** Kilobits per second, at least twice a second while that direction is measured; 0 before anything is known. */
  onDownload?(speed: number): void;
  onUpload?(speed: number): void;
  /** The finished test as JSON text. */
  onResult(result: string): void;
  onError?(message: string): void;
}

/** Measures the connection of this device. One test at a time. */
export interface SpeedTestEngine {
  /** The address is where an engine that has no servers of its own finds "/ping", "/download" and "/upload". */
  init(address: string): Promise<void>;
  /** All aspects, against the maker's own servers or the nearest ones. */
  startSpeedTest(isQUARVELServers: boolean): void;
  runShortTest(isQUARVELServers: boolean): void;
  cancel(): void;
  subscribe(events: SpeedTestEvents): () => void;
}

export interface SpeedTestEvents {
  /** Kilobits per second, while the test runs. */
  onDownload?(speed: number): void;
  onUpload?(speed: number): void;
  /** The finished test as JSON text. */
  onResult(result: string): void;
  onError?(message: string): void;
}

/** Measures the connection of this device. One test at a time. */
export interface SpeedTestEngine {
  /** Rejects when this device has no engine. */
  init(): Promise<void>;
  /** All aspects, against the maker's own servers or the nearest ones. */
  startSpeedTest(isQUARVELServers: boolean): void;
  runShortTest(isQUARVELServers: boolean): void;
  cancel(): void;
  subscribe(events: SpeedTestEvents): () => void;
}

/** A finished test as the engine tells it. Any field may be missing. */
export interface EngineResult {
  guid?: string;
  /** Kilobits a second. */
  download?: { speed?: number };
  upload?: { server?: { speed?: number } };
  /** Round trips, in milliseconds. */
  latency?: { pings?: number[] };
  /** Percent. */
  packetLoss?: { lost?: number };
  config?: { isp?: string; providerDisplayName?: string; connections?: { isVpn?: boolean } };
  start?: {
    timestamp?: string;
    network?: {
      connectionType?: string;
      connectionDetailedType?: string;
      cellularDetailedType?: string;
      wifi?: { ssid?: string };
      wifiSsid?: string;
    };
    extended?: {
      connectivity?: { activeNetworkInfo?: { typeName?: string; subtypeName?: string } };
      telephony?: { telephonyManager?: { instances?: { simState?: number; simCarrierIdName?: string }[] } };
    };
  };
  end?: { timestamp?: string };
  device?: { model?: string };
}

import { uuid } from "@quarvel/platform/uuid";
import type { SpeedTestEngine, SpeedTestEvents } from "./types";

const STEP_MS = 200;
const FULL = { steps: 20, download: 412_000, upload: 38_500 };
const SHORT = { steps: 8, download: 397_000, upload: 36_200 };

const listeners = new Set<SpeedTestEvents>();
let timer: ReturnType<typeof setInterval> | undefined;

/** Rises quickly, then trembles around its value, like a real connection. */
const speedAt = (speed: number, step: number) =>
  Math.round(speed * (1 - Math.exp(-step / 2)) * (0.96 + 0.08 * Math.random()));

function run({ steps, download, upload }: typeof FULL) {
  if (timer) return;
  const start = new Date().toISOString();
  let [step, lastDownload, lastUpload] = [0, 0, 0];
  timer = setInterval(() => {
    step++;
    if (step <= steps) {
      lastDownload = speedAt(download, step);
      for (const { onDownload } of listeners) onDownload?.(lastDownload);
    } else if (step <= steps * 2) {
      lastUpload = speedAt(upload, step - steps);
      for (const { onUpload } of listeners) onUpload?.(lastUpload);
    } else {
      speedTestEngine.cancel();
      const result = JSON.stringify(resultOf(start, lastDownload, lastUpload));
      for (const { onResult } of listeners) onResult(result);
    }
  }, STEP_MS);
}

const resultOf = (start: string, download: number, upload: number) => ({
  guid: uuid(),
  download: { speed: download },
  upload: { server: { speed: upload } },
  latency: { pings: [14, 12, 13, 17, 12] },
  packetLoss: { lost: 0 },
  config: { isp: "Quarvel Internet", providerDisplayName: "Quarvel Internet", connections: { isVpn: false } },
  start: {
    timestamp: start,
    network: { connectionType: "WIFI", connectionDetailedType: "WIFI", wifi: { ssid: "Home" } },
  },
  end: { timestamp: new Date().toISOString() },
  device: { model: "Web browser" },
});

/** The engine lives in the phone's host. The browser plays a test on a good home connection. */
export const speedTestEngine: SpeedTestEngine = {
  async init() {},
  startSpeedTest: () => run(FULL),
  runShortTest: () => run(SHORT),
  cancel() {
    clearInterval(timer);
    timer = undefined;
  },
  subscribe(events) {
    listeners.add(events);
    return () => listeners.delete(events);
  },
};

/*
 * Runs a speed test over HTTP: pings first, then download, then upload, with the result handed to
 * subscribers as JSON. The median ping is passed to both speed measurements, so the pings must
 * come first. One test runs at a time, and its abort controller both marks it as running and
 * silences it once cancelled. The address is read when a test starts, so init has to come before.
 */
import { type Connection, connection } from "@quarvel/platform/connection";
import { deviceModel } from "@quarvel/platform/device";
import { uuid } from "@quarvel/platform/uuid";
import { measureSpeed, median } from "./measure";
import { type MeasuringServer, measuringServer, type ToBody } from "./measuringServer";
import type { SpeedTestEngine, SpeedTestEvents } from "./types";

/**
 * Both plans must send at least HOPELESS_PINGS pings, or a dead server would go unnoticed and the
 * median would be taken of an empty list.
 */
const FULL = { pings: 10, durationMs: 3500 };
const SHORT = { pings: 4, durationMs: 800 };
/** So many unanswered pings, and not one answered: there is no connection to measure. */
const HOPELESS_PINGS = 3;

async function pingServer(server: MeasuringServer, count: number) {
  const pings: number[] = [];
  let provider: string | undefined;
  for (let sent = 1; sent <= count; sent++) {
    // A failed ping counts as lost instead of ending the test.
    const answer = await server.ping().catch(() => undefined);
    // Keeps one decimal: 12.34 becomes 12.3.
    if (answer) pings.push(Math.round(answer.ms * 10) / 10);
    provider ??= answer?.provider;
    // One early answer is enough to go on; later losses then only raise the percentage.
    if (pings.length === 0 && sent === HOPELESS_PINGS) throw new Error("The server does not answer");
  }
  // With 8 of 10 pings answered this is 20.
  return { pings, provider, lostPercent: ((count - pings.length) / count) * 100 };
}

/** Lost transfers are left out: whoever walks out of the Wi-Fi's reach would else have mobile data called Wi-Fi. */
async function mustStillBeOn({ type }: Connection): Promise<void> {
  if ((await connection()).type !== type) throw new Error("The device has moved to another network");
}

const networkOf = ({ type, wifiName, cellularGeneration }: Connection) => ({
  connectionType: type.toUpperCase(),
  connectionDetailedType: (cellularGeneration ?? type).toUpperCase(),
  cellularDetailedType: cellularGeneration?.toUpperCase(),
  wifi: wifiName ? { ssid: wifiName } : undefined,
});

async function runTest(
  server: MeasuringServer,
  plan: typeof FULL,
  events: Required<Pick<SpeedTestEvents, "onDownload" | "onUpload">>,
) {
  const network = await connection();
  const start = { timestamp: new Date().toISOString(), network: networkOf(network) };
  const { pings, provider, lostPercent } = await pingServer(server, plan.pings);
  const line = { roundTripMs: median(pings), durationMs: plan.durationMs };
  // One after the other, so that the two directions do not compete for the line.
  const download = await measureSpeed({ ...line, transfer: server.download, report: events.onDownload });
  const upload = await measureSpeed({ ...line, transfer: server.upload, report: events.onUpload });
  // Checked after both transfers: a change of network type turns the whole test into an error.
  await mustStillBeOn(network);
  return {
    guid: uuid(),
    download: { speed: download },
    upload: { server: { speed: upload } },
    latency: { pings },
    packetLoss: { lost: lostPercent },
    config: { isp: provider, providerDisplayName: provider },
    start,
    end: { timestamp: new Date().toISOString() },
    device: { model: deviceModel() },
  };
}

/** Measures by timing requests to the one server that `init` names. */
export function createHttpEngine(toBody: ToBody): SpeedTestEngine {
  const listeners = new Set<SpeedTestEvents>();
  let address = "";
  let running: AbortController | undefined;

  function start(plan: typeof FULL) {
    // A second start during a test is ignored and does not restart it.
    if (running) return;
    running = new AbortController();
    const { signal } = running;
    const tell = (event: (listener: SpeedTestEvents) => void) => {
      // Goes through a copy, so a listener may subscribe or unsubscribe while it is being told.
      if (!signal.aborted) for (const listener of [...listeners]) event(listener);
    };
    const end: typeof tell = (event) => {
      // A cancelled test must not clear this, as a newer one may already be running. Clearing
      // comes before telling, so a listener can start the next test from its result.
      if (!signal.aborted) running = undefined;
      tell(event);
    };
    runTest(measuringServer(address, toBody, signal), plan, {
      onDownload: (kbps) => tell((listener) => listener.onDownload?.(kbps)),
      onUpload: (kbps) => tell((listener) => listener.onUpload?.(kbps)),
    }).then(
      (result) => end((listener) => listener.onResult(JSON.stringify(result))),
      (error) => end((listener) => listener.onError?.(String(error))),
    );
  }

  return {
    async init(given) {
      address = given;
    },
    startSpeedTest: () => start(FULL),
    runShortTest: () => start(SHORT),
    cancel() {
      // A cancelled test reports neither result nor error, and a new one can start at once.
      running?.abort();
      running = undefined;
    },
    subscribe(events) {
      listeners.add(events);
      return () => listeners.delete(events);
    },
  };
}

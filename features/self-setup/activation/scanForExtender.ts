import { createPoller } from "@quarvel/core/polling";
import { until } from "@quarvel/core/utils/pure";
import { readGatewayPage, toDbm } from "@quarvel/features/home-network/lan";
import type { ScanState } from "../document/extenderScanCard";

const MAX_EXTENDER_SCAN_SECONDS = 30;
const MAX_EXTENDER_SCAN_ITERATIONS = 5;
const PAUSE_MS = 1000;
/** A signal wavers: the middle one of these readings counts. */
const READINGS_WANTED = 3;
const TOO_CLOSE_ABOVE_DBM = -45;
const TOO_FAR_BELOW_DBM = -70;

/** What one look at the gateway's topology gave: the new extender's signal in dBm, or why there is none. */
export type Sighting = number | "unseen" | "unreachable";

export function placementOf(sightings: Sighting[]): ScanState {
  const signals = sightings.filter((one) => typeof one === "number").sort((one, other) => one - other);
  const signal = signals[Math.floor(signals.length / 2)];
  if (signal === undefined) return sightings.includes("unseen") ? "headsUp" : "trouble";
  if (signal > TOO_CLOSE_ABOVE_DBM) return "close";
  return signal < TOO_FAR_BELOW_DBM ? "far" : "great";
}

async function look(): Promise<Sighting> {
  const [error, lines] = await until(readGatewayPage("topology"));
  if (error) return "unreachable";
  const extender = lines.find((line) => line.get("type") === "extender" && line.get("paired") === "0");
  return toDbm(extender?.get("rssi")) ?? "unseen";
}

/** Tells once how the extender that is not yet paired stands to the gateway, unless it is stopped before. */
export function scanForExtender(onResult: (state: ScanState) => void): () => void {
  const sightings: Sighting[] = [];
  const poller = createPoller({
    ask: look,
    intervalMs: PAUSE_MS,
    timeoutMs: MAX_EXTENDER_SCAN_SECONDS * 1000,
    onTimeout: () => onResult(placementOf(sightings)),
    onAnswer(sighting) {
      sightings.push(sighting);
      const readings = sightings.filter((one) => typeof one === "number").length;
      if (readings < READINGS_WANTED && sightings.length < MAX_EXTENDER_SCAN_ITERATIONS) return;
      poller.stop();
      onResult(placementOf(sightings));
    },
  });
  poller.askNow();
  return poller.stop;
}

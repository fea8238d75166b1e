import { HistoryChart } from "./HistoryChart";
import { filtered, type HistoryEntry, toPastTests } from "./history";

/** The history's chart for a card. Nothing before the first test. */
export function LatestTestsChart({ entries }: { entries?: HistoryEntry[] }) {
  const tests = filtered(toPastTests(entries), { kind: "latest" }, Date.now());
  return tests.length > 0 ? <HistoryChart tests={tests} /> : null;
}

import { expect, it } from "vitest";
import { measureSpeed } from "./measure";

it.each([
  { line: "slow", kbps: 300, roundTripMs: 20 },
  { line: "far away", kbps: 5000, roundTripMs: 300 },
  { line: "fast", kbps: 900_000, roundTripMs: 4 },
])("measures a $line line, whatever its warm-up and one hiccup", async ({ kbps, roundTripMs }) => {
  let transfers = 0;
  async function transfer(bytes: number) {
    transfers++;
    const hiccupMs = transfers === 1 || transfers === 8 ? 150 : 0;
    return roundTripMs + (bytes * 8) / kbps + hiccupMs;
  }
  const reports: number[] = [];
  const speed = await measureSpeed({
    transfer,
    roundTripMs,
    durationMs: 3500,
    report: (one) => reports.push(one),
  });
  expect(speed / kbps).toBeCloseTo(1, 2);
  expect(reports.at(-1)).toBe(speed);
});

import { expect, it, onTestFinished, vi } from "vitest";
import { GivenUp, measureSpeed } from "./measure";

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

const gone = new Error("lost");

it.each<{ when: string; lost: Record<number, Error>; ends: boolean }>([
  {
    when: "two are lost in a row, more than once",
    lost: { 2: gone, 3: gone, 7: gone, 8: gone },
    ends: false,
  },
  { when: "three are lost in a row", lost: { 7: gone, 8: gone, 9: gone }, ends: true },
  { when: "one hangs", lost: { 7: new GivenUp("hangs") }, ends: true },
])("ends the test where $when: $ends", async ({ lost, ends }) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let transfers = 0;
  async function transfer(bytes: number) {
    const error = lost[++transfers];
    if (error) throw error;
    return (bytes * 8) / 5000;
  }
  const measured = measureSpeed({ transfer, roundTripMs: 0, durationMs: 3500, report() {} });
  const outcome = measured.then(
    (kbps) => kbps,
    () => "failed",
  );
  await vi.runAllTimersAsync();
  expect(await outcome).toBe(ends ? "failed" : 5000);
});

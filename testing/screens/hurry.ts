import { onTestFinished, vi } from "vitest";
import { openRequests } from "../world";

const STEP_MS = 2000;
const LONGEST_MS = 15 * 60_000;

/** For what takes minutes. Called before the timers that are to be hurried are set. */
export function takeOverTimers() {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
}

/** Longer than React needs to draw a toast, and an end where a busy machine never rests. */
const LONGEST_DRAWING_MS = 50;

/** A frame, and what React has yet to draw: else a toast's time could be over before it shows. */
const untilDrawn = () =>
  new Promise((resolve) =>
    requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: LONGEST_DRAWING_MS })),
  );

/** Lets the app's time run until something holds. It stands while a request is open, so that none times out. */
export async function hurryUntil(holds: () => unknown): Promise<void> {
  for (const start = Date.now(); !holds(); await untilDrawn()) {
    if (Date.now() - start > LONGEST_MS) throw new Error("It did not happen within a quarter of an hour");
    if (openRequests.size === 0) await vi.advanceTimersByTimeAsync(STEP_MS);
  }
}

export function hurry(ms: number): Promise<void> {
  const end = Date.now() + ms;
  return hurryUntil(() => Date.now() >= end);
}

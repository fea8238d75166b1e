import { onTestFinished, vi } from "vitest";
import { openRequests } from "../world";

const STEP_MS = 2000;
const LONGEST_MS = 15 * 60_000;

/** For what takes minutes. Called before the timers that are to be hurried are set. */
export function takeOverTimers() {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
}

/** Enough for React to draw what has come, and an end where a busy machine never rests. */
const LONGEST_DRAWING_MS = 50;

const untilDrawn = () =>
  new Promise((resolve) =>
    requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: LONGEST_DRAWING_MS })),
  );

/**
 * Lets the app's time run until something holds, be it for a moment: on a busy machine a toast may have gone before the
 * next look. Time stands while a request is open, so that none times out.
 */
export async function hurryUntil(holds: () => unknown): Promise<void> {
  let hasHeld = false;
  const look = () => {
    hasHeld ||= Boolean(holds());
  };
  const drawings = new MutationObserver(look);
  drawings.observe(document.body, { childList: true, characterData: true, subtree: true });
  try {
    look();
    for (const start = Date.now(); !hasHeld; look()) {
      if (Date.now() - start > LONGEST_MS) throw new Error("It did not happen within a quarter of an hour");
      if (openRequests.size === 0) await vi.advanceTimersByTimeAsync(STEP_MS);
      await untilDrawn();
    }
  } finally {
    drawings.disconnect();
  }
}

export function hurry(ms: number): Promise<void> {
  const end = Date.now() + ms;
  return hurryUntil(() => Date.now() >= end);
}

/*
 * Takes useProgress through one wait under a fake clock: the start, half the time, a second mount,
 * a shorter estimate, the end and the switch to inactive.
 */
import { afterEach, expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useProgress } from "./useProgress";

afterEach(() => vi.useRealTimers());

it("counts a wait down by the clock, and keeps its first length through a new estimate", async () => {
  // Only the clock and the intervals are faked. Other timers stay real.
  vi.useFakeTimers({ toFake: ["Date", "setInterval", "clearInterval"] });
  const wait = { active: true, totalSeconds: 120, since: Date.now() };
  const { result, rerender, act } = await renderHook((props = wait) => useProgress(props), {
    initialProps: wait,
  });
  const pass = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1000));
  // Nothing has passed, so 0 / 120 is raised to the least progress, 0.05.
  expect(result.current).toEqual({ progress: 0.05, remainingSeconds: 120, remainingMinutes: 2 });

  await pass(60);
  expect(result.current).toEqual({ progress: 0.5, remainingSeconds: 60, remainingMinutes: 1 });
  // A fresh mount gets the same 60 seconds, because it counts from the same since.
  const drawnAnew = await renderHook(() => useProgress(wait));
  expect(drawnAnew.result.current).toEqual(result.current);
  await drawnAnew.unmount();

  // The ring still stands for 120 seconds: (120 - 30) / 120 = 0.75. Measured by the new total it
  // would fall back to 0.05.
  await rerender({ active: true, totalSeconds: 30, since: Date.now() });
  expect(result.current).toMatchObject({ progress: 0.75, remainingSeconds: 30 });
  await pass(45);
  expect(result.current).toEqual({ progress: 1, remainingSeconds: 0, remainingMinutes: 0 });

  await rerender({ ...wait, active: false });
  expect(result.current).toEqual({ progress: 0 });
});

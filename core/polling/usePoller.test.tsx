/*
 * Draws usePoller in a real component and follows it through new props, a rest and the end of its
 * screen. What was heard tells which drawing's options each question used.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { usePoller } from ".";

beforeEach(() => vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => vi.useRealTimers());

const FIRST = { home: "town", isActive: true };

async function pollingScreen() {
  const heard: string[] = [];
  // The first drawing comes without props, hence the default.
  const screen = await renderHook(({ home, isActive }: typeof FIRST = FIRST) =>
    usePoller(
      { ask: async () => home, onAnswer: (answer) => heard.push(answer), intervalMs: 1000 },
      isActive,
    ),
  );
  return { screen, heard };
}

it("asks about what the screen shows now, and rests while it is not active", async () => {
  const { screen, heard } = await pollingScreen();
  await vi.advanceTimersByTimeAsync(1000);
  await screen.rerender({ home: "lake", isActive: true });
  await vi.advanceTimersByTimeAsync(1000);
  await screen.rerender({ home: "lake", isActive: false });
  await vi.advanceTimersByTimeAsync(5000);
  // The second question goes out at 2000 ms from the poller of the first drawing, but with the
  // options of the second.
  expect(heard).toEqual(["town", "lake"]);
});

it.each(["askNow", "start"] as const)("is not woken by a late %s once its screen has gone", async (wake) => {
  const { screen, heard } = await pollingScreen();
  const poller = screen.result.current;
  await screen.unmount();
  // Unmounting has stopped the poller already, so a timer set now would have nobody to clear it.
  poller[wake]();
  await vi.advanceTimersByTimeAsync(5000);
  expect(heard).toEqual([]);
});

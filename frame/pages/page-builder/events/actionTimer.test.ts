/*
 * Checks when createActionTimer runs an action under each option, and that waiting actions die
 * with the session. Fake timers move the clock as well, so times can be compared exactly.
 */
import { endSession } from "@quarvel/core/session";
import { expect, it, vi } from "vitest";
import { createActionTimer } from "./actionTimer";

// With debounce 300, the event at 100 replaces the run due at 300 by one at 400. With throttle
// 1000, the event at 500 is dropped and the one at 1100 runs. The last two rows show which option
// wins, and that a delay of 0 counts as none.
it.each([
  { options: undefined, eventsAt: [0, 100], runsAt: [0, 100] },
  { options: { debounce: 300 }, eventsAt: [0, 100, 1000], runsAt: [400, 1300] },
  { options: { throttle: 1000 }, eventsAt: [0, 500, 1100], runsAt: [0, 1100] },
  { options: { delay: 200, debounce: 300 }, eventsAt: [0, 100], runsAt: [200, 300] },
  { options: { delay: 0, debounce: 300, throttle: 1000 }, eventsAt: [0, 100], runsAt: [400] },
])("with $options events at $eventsAt run the action at $runsAt", ({ options, eventsAt, runsAt }) => {
  vi.useFakeTimers();
  const start = Date.now();
  const ran: number[] = [];
  const timeAction = createActionTimer();
  for (const time of eventsAt) {
    setTimeout(
      () => timeAction({ action: "refreshCard", options }, () => ran.push(Date.now() - start)),
      time,
    );
  }
  vi.runAllTimers();
  vi.useRealTimers();
  expect(ran).toEqual(runsAt);
});

it.each([{ delay: 200 }, { debounce: 200 }])("with %o nothing runs for the next customer", (options) => {
  vi.useFakeTimers();
  const run = vi.fn();
  createActionTimer()({ action: "setAccountInFocus", options }, run);
  // Ends the session while the run is still waiting; advancing the timers afterwards must not
  // bring it back.
  endSession();
  vi.runAllTimers();
  vi.useRealTimers();
  expect(run).not.toHaveBeenCalled();
});

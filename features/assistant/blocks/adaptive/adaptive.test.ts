/*
 * Checks the response timer and the input rules without drawing anything. The timer cases run on
 * fake time and record the callbacks as words, so one string shows both which ran and in what
 * order.
 */
import { afterEach, expect, it, vi } from "vitest";
import { checkInput } from "./checkInput";
import { setupAdaptiveCardResponseTimer } from "./responseTimer";

afterEach(() => vi.useRealTimers());

// Each `change` overrides the defaults below, where "2" means 2000 ms: at 1999 ms the clean-up
// removes the loading item and nothing is asked.
it.each([
  { when: "runs out", change: {}, waitMs: 2000, calls: "add remove ask" },
  { when: "is cut short", change: {}, waitMs: 1999, calls: "add remove" },
  { when: "is no number", change: { responseTimer: "soon" }, waitMs: 9000, calls: "" },
  { when: "is zero", change: { responseTimer: 0 }, waitMs: 9000, calls: "" },
  { when: "belongs to an earlier answer", change: { isLastItem: false }, waitMs: 9000, calls: "" },
  { when: "has no card", change: { hasAdaptiveCard: false }, waitMs: 9000, calls: "" },
])("a response timer that $when", ({ change, waitMs, calls }) => {
  vi.useFakeTimers();
  const made: string[] = [];
  const cleanUp = setupAdaptiveCardResponseTimer({
    isLastItem: true,
    hasAdaptiveCard: true,
    responseTimer: "2",
    onAddLoading: () => made.push("add"),
    onRemoveLoading: () => made.push("remove"),
    onTriggerRequest: () => made.push("ask"),
    ...change,
  });
  vi.advanceTimersByTime(waitMs);
  cleanUp();
  // Runs whatever the clean-up left pending: a timeout that was not cleared would add "ask" here.
  vi.runAllTimers();
  expect(made.join(" ")).toBe(calls);
});

// Patterns search rather than match the whole text, so "a1b" passes for digits.
it.each([
  [{ required: true }, "  ", "Required field"],
  [{ regex: "\\d+" }, "a1b", undefined],
  [{ regex: "\\d+" }, "", undefined],
  [{ regex: "(" }, "a", "Invalid value"],
  [{ regex: "^\\d$", errorMessage: "One digit" }, "12", "One digit"],
])("an input %j with %j says %s", (element, typed, message) => {
  expect(checkInput({ type: "Input.Text", ...element }, typed).message).toBe(message);
});

/*
 * Checks which callbacks each press leads to, and in what order. A helper gives the hook callbacks
 * that write their names into one list, and the tests press, wait for the list to grow and compare
 * it. The waiting is needed because a press returns before its attempt has settled, and another
 * press made meanwhile would be dropped.
 */
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useRetryToaster } from "./useRetryToaster";

const works = async () => "saved";
/**
 * Rejects with a plain string, since any rejection has to count as a failure, not just an Error.
 */
const fails = () => Promise.reject("no route");

async function screenWithToaster(countFailuresOnly?: boolean) {
  const told: string[] = [];
  const callbacks = {
    warningToast: () => told.push("warning"),
    failureToast: () => told.push("failure"),
    successToast: () => told.push("success"),
    finishedCallback: () => told.push("finished"),
  };
  // Zero attempts makes the hook fall back to its default of 3; the 10 is the delay in
  // milliseconds before the toast of a refused press.
  const { result } = await renderHook(() => useRetryToaster(callbacks, 0, 10, countFailuresOnly));
  const press = (action: () => Promise<unknown>) => result.current.onPress(action);
  return { told, press };
}

// In the third story the success sets the count back to 0, so the two failures after it reach only
// 2 of 3 and still warn.
it.each([
  {
    story: "the third failure is the last",
    actions: [fails, fails, fails],
    toasts: ["warning", "warning", "failure"],
  },
  { story: "successes count too", actions: [works, works, fails], toasts: ["success", "success", "failure"] },
  {
    story: "only failures in a row count when asked",
    actions: [fails, works, fails, fails],
    countFailuresOnly: true,
    toasts: ["warning", "success", "warning", "warning"],
  },
  { story: "a resolved error is a failure", actions: [async () => new Error()], toasts: ["warning"] },
])("$story", async ({ actions, countFailuresOnly, toasts }) => {
  const { told, press } = await screenWithToaster(countFailuresOnly);
  for (const [index, action] of actions.entries()) {
    press(action);
    // An attempt writes its toast and then "finished", so the third press, at index 2, is over
    // when the list holds 6.
    await vi.waitFor(() => expect(told).toHaveLength(2 * (index + 1)));
  }
  expect(told).toEqual(toasts.flatMap((toast) => [toast, "finished"]));
});

it("does not run the action once the attempts are used up", async () => {
  const { told, press } = await screenWithToaster();
  for (const count of [2, 4, 6]) {
    press(fails);
    await vi.waitFor(() => expect(told).toHaveLength(count));
  }
  const action = vi.fn(works);
  press(action);
  // A refused press reports "finished" before it returns, and its failure toast only follows after
  // the delay.
  expect(told.slice(6)).toEqual(["finished"]);
  await vi.waitFor(() => expect(told.slice(6)).toEqual(["finished", "failure"]));
  expect(action).not.toHaveBeenCalled();
});

it("ignores a press while an attempt runs", async () => {
  const { told, press } = await screenWithToaster();
  const { promise, resolve } = Promise.withResolvers();
  const second = vi.fn(works);
  // Stays pending until it is resolved below, which keeps the first attempt running during the
  // second press.
  press(() => promise);
  press(second);
  expect(told).toEqual([]);
  resolve("saved");
  await vi.waitFor(() => expect(told).toEqual(["success", "finished"]));
  // The second press is dropped, not queued, so it does not run after the first one ends either.
  expect(second).not.toHaveBeenCalled();
});

import { expect, it, vi } from "vitest";
import { mapActionsSteps } from "./actionSteps";

it.each([
  { step: { actionType: "SPEED_TEST", url: "/help" }, ran: ["first"] },
  { step: { actionType: "UNKNOWN", url: "/help" }, ran: [] },
  { step: { url: "/help" }, ran: ["callback"] },
  { step: {}, ran: [] },
])("a press on the step $step runs $ran", ({ step, ran }) => {
  vi.useFakeTimers();
  const calls: string[] = [];
  const actions = ["first", "second"].map((name) => ({
    actionName: "SPEED_TEST",
    action: () => calls.push(name),
  }));
  mapActionsSteps([{ label: "Step", ...step }], actions, () => calls.push("callback"))[0]?.rowAction();
  expect(calls).toEqual(ran);
  expect(vi.getTimerCount()).toBe(calls.includes("callback") ? 1 : 0);
  vi.useRealTimers();
});

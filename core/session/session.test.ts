import { afterEach, expect, it, vi } from "vitest";
import { endSession, onSessionEnd, sessionTimeout, sessionValue } from ".";

afterEach(() => vi.useRealTimers());

it("ends a module's memory and timers with the session, also when another room fails to forget", () => {
  vi.useFakeTimers();
  const stopFailing = onSessionEnd(() => {
    throw new Error("broken");
  });
  const drafts = sessionValue<string[]>(() => []);
  drafts.value.push("Jane's note");
  sessionTimeout(() => drafts.value.push("Jane's reminder"), 5000);

  endSession();
  stopFailing();
  sessionTimeout(() => drafts.value.push("Ravi's reminder"), 5000);
  vi.runAllTimers();
  expect(drafts.value).toEqual(["Ravi's reminder"]);
});

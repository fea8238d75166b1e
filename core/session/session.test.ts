/*
 * Checks with fake timers what the end of a session cancels, and when a held-back change is sent:
 * at its time, on going to the background or at sign-out. A mocked app state lets the tests play
 * the phone.
 */
import type { AppState } from "@quarvel/platform/app-state";
import { afterEach, expect, it, vi } from "vitest";
import { endSession, holdBack, onSessionEnd, sendHeldBack, sessionTimeout, sessionValue } from ".";

/**
 * Hoisted because `vi.mock` is moved above the imports and its factory needs the set.
 */
const appStateListeners = vi.hoisted(() => new Set<(state: AppState) => void>());
vi.mock("@quarvel/platform/app-state", () => ({
  onAppState(listener: (state: AppState) => void) {
    appStateListeners.add(listener);
    return () => appStateListeners.delete(listener);
  },
}));

afterEach(() => vi.useRealTimers());

it("ends a module's memory and timers with the session, also when another room fails to forget", () => {
  vi.useFakeTimers();
  // Registered before `sessionValue`, so it throws first; the drafts are forgotten only if
  // `endSession` goes on after an error.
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

it("sends what waits for an undo before the app may be ended", async () => {
  vi.useFakeTimers();
  const sent: string[] = [];
  holdBack(async () => sent.push("confirmed"), 5000);
  // The second call takes it back at once.
  holdBack(async () => sent.push("undone"), 5000)();
  for (const listener of appStateListeners) listener("background");
  vi.runAllTimers();
  expect(sent).toEqual(["confirmed"]);
  // Sending and undoing both have to stop watching the app state.
  expect(appStateListeners.size).toBe(0);
});

it("sends nothing for whoever signs in after a session that has run out", () => {
  vi.useFakeTimers();
  const send = vi.fn(async () => {});
  holdBack(send, 5000);
  endSession();
  for (const listener of appStateListeners) listener("background");
  vi.runAllTimers();
  expect(send).not.toHaveBeenCalled();
});

it("sends at sign-out what waits for an undo, once, and nothing that was undone", async () => {
  vi.useFakeTimers();
  const sent: string[] = [];
  const hold = (what: string) => holdBack(async () => sent.push(what), 5000);
  hold("an old one");
  // Its timer fires now and removes it from what is held back, so `sendHeldBack` doesn't send it
  // again.
  vi.advanceTimersByTime(5000);
  hold("undone")();
  hold("confirmed");
  await sendHeldBack();
  vi.runAllTimers();
  expect(sent).toEqual(["an old one", "confirmed"]);
});

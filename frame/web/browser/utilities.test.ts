import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createNavigationThrottle } from "./createNavigationThrottle";
import { fetchWithTimeout } from "./fetchWithTimeout";

beforeEach(() => vi.useFakeTimers({ now: 0 }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it("tells a repeat within the window from a new call, without making the window longer", () => {
  const isRepeated = createNavigationThrottle<string[]>(1000);
  const at = (time: number, ...args: string[]) => {
    vi.setSystemTime(time);
    return isRepeated(...args);
  };
  expect([at(0, "a"), at(500, "a"), at(900, "a"), at(1000, "a"), at(1001, "b"), at(1002, "b", "c")]).toEqual([
    false,
    true,
    true,
    false,
    false,
    false,
  ]);
});

it("gives up on an answer that does not come, and passes a failure on", async () => {
  vi.stubGlobal(
    "fetch",
    vi.fn(() => new Promise(() => {})),
  );
  const late = expect(fetchWithTimeout("/slow", {}, 100)).rejects.toThrow("Request timed out");
  await vi.advanceTimersByTimeAsync(100);
  await late;
  vi.stubGlobal(
    "fetch",
    vi.fn(async () => Promise.reject(new Error("offline"))),
  );
  await expect(fetchWithTimeout("/off")).rejects.toThrow("offline");
});

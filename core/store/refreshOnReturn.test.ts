import { type AppState, onAppState } from "@quarvel/platform/app-state";
import { expect, it, vi } from "vitest";
import { refreshOnReturn } from "./refreshOnReturn";
import { store } from "./store";

vi.mock("@quarvel/platform/app-state", () => ({ onAppState: vi.fn() }));

it.each([
  { awayMs: 59_000, refreshes: 0 },
  { awayMs: 60_000, refreshes: 1 },
])("after $awayMs ms away, queries are told $refreshes times", ({ awayMs, refreshes }) => {
  vi.useFakeTimers();
  const dispatched = vi.spyOn(store, "dispatch").mockImplementation((action) => action);
  refreshOnReturn();
  const tell = vi.mocked(onAppState).mock.lastCall?.[0] as (state: AppState) => void;
  tell("inactive");
  tell("background");
  vi.advanceTimersByTime(awayMs);
  tell("active");
  tell("active");
  expect(dispatched).toHaveBeenCalledTimes(refreshes);
  vi.restoreAllMocks();
  vi.useRealTimers();
});

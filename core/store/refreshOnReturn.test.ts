import { type AppState, onAppState } from "@quarvel/platform/app-state";
import { type Connection, onConnection } from "@quarvel/platform/connection";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { refreshOnReturn } from "./refreshOnReturn";
import { store } from "./store";

vi.mock("@quarvel/platform/app-state", () => ({ onAppState: vi.fn() }));
vi.mock("@quarvel/platform/connection", () => ({ onConnection: vi.fn() }));

let sessionCheck = Promise.withResolvers<void>();
const dispatched = vi.spyOn(store, "dispatch");
beforeEach(() => {
  vi.useFakeTimers();
  sessionCheck = Promise.withResolvers();
  dispatched.mockReset().mockImplementation((action) => action);
  refreshOnReturn(() => sessionCheck.promise);
});
afterEach(() => void vi.useRealTimers());

it.each([
  { awayMs: 59_000, refreshes: 0 },
  { awayMs: 60_000, refreshes: 1 },
])(
  "after $awayMs ms away, queries are told $refreshes times, once the session holds",
  async ({ awayMs, refreshes }) => {
    const tell = vi.mocked(onAppState).mock.lastCall?.[0] as (state: AppState) => void;
    tell("inactive");
    tell("background");
    vi.advanceTimersByTime(awayMs);
    tell("active");
    tell("active");
    await Promise.resolve();
    expect(dispatched).not.toHaveBeenCalled();
    sessionCheck.resolve();
    await sessionCheck.promise;
    expect(dispatched).toHaveBeenCalledTimes(refreshes);
  },
);

it.each<{ when: string; types: Connection["type"][]; refreshes: number }>([
  { when: "the connection is back", types: ["wifi", "none", "cellular", "wifi"], refreshes: 1 },
  { when: "the phone finds its connection at the start", types: ["unknown", "wifi"], refreshes: 0 },
])("when $when, queries are told $refreshes times", ({ types, refreshes }) => {
  const tell = vi.mocked(onConnection).mock.lastCall?.[0] as (connection: Connection) => void;
  for (const type of types) tell({ type, isConnected: type !== "none" && type !== "unknown" });
  expect(dispatched).toHaveBeenCalledTimes(refreshes);
});

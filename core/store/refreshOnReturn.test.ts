/*
 * Plays the phone's part for `refreshOnReturn`: both platform modules are mocks, and the helpers
 * call the callbacks handed to them, on a fake clock. The answer of `checkSession` then decides
 * whether `reload`, added once for all tests, may run. The expectations count its calls through
 * `reloads`, which first lets pending promises finish.
 */
import { type AppState, appState, onAppState } from "@quarvel/platform/app-state";
import { type Connection, onConnection } from "@quarvel/platform/connection";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { onReturn, refreshOnReturn } from "./refreshOnReturn";

vi.mock("@quarvel/platform/app-state", () => ({ appState: vi.fn(), onAppState: vi.fn() }));
vi.mock("@quarvel/platform/connection", () => ({ onConnection: vi.fn() }));

const checkSession = vi.fn<() => Promise<boolean>>();
const reload = vi.fn();
onReturn(reload);
beforeEach(() => {
  vi.useFakeTimers();
  checkSession.mockReset().mockResolvedValue(true);
  reload.mockClear();
  // Each test starts a fresh watch, and `lastCall` in the helpers reaches the callbacks of the
  // newest one.
  refreshOnReturn(checkSession);
  become("active");
});
afterEach(() => void vi.useRealTimers());

function become(state: AppState) {
  vi.mocked(appState).mockReturnValue(state);
  vi.mocked(onAppState).mock.lastCall?.[0](state);
}

function comeBackAfter(awayMs: number) {
  become("inactive");
  become("background");
  vi.advanceTimersByTime(awayMs);
  become("active");
}

function connectBy(...types: Connection["type"][]) {
  for (const type of types)
    vi.mocked(onConnection).mock.lastCall?.[0]({ type, isConnected: type !== "none" && type !== "unknown" });
}

/** How often pages have loaded anew, once all that was under way has ended. */
async function reloads() {
  await vi.advanceTimersByTimeAsync(0);
  return reload.mock.calls.length;
}

it.each([
  { when: "after a glance", go: () => comeBackAfter(59_000), times: 0 },
  { when: "after a minute away", go: () => comeBackAfter(60_000), times: 1 },
  {
    when: "when the connection is back",
    // Only the step from "none" to "cellular" counts; the last "wifi" finds the phone connected
    // already.
    go: () => connectBy("wifi", "none", "cellular", "wifi"),
    times: 1,
  },
  {
    when: "when the phone finds its connection at the start",
    go: () => connectBy("unknown", "wifi"),
    times: 0,
  },
])("$when, pages load anew $times times", async ({ go, times }) => {
  go();
  expect(await reloads()).toBe(times);
});

it("without a connection a return stays due until the session could be checked", async () => {
  connectBy("none");
  // Without a connection a failed check sets no timer, so it takes the "wifi" below to start the
  // next one.
  checkSession.mockResolvedValue(false);
  comeBackAfter(60_000);
  expect(await reloads()).toBe(0);
  checkSession.mockResolvedValue(true);
  connectBy("wifi");
  expect(await reloads()).toBe(1);
});

it("on a weak line the session is asked about again, until an answer comes", async () => {
  checkSession.mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  comeBackAfter(60_000);
  expect(await reloads()).toBe(0);
  // The checks fall at 0, 5 and 15 seconds: the first pause of 5 doubles to 10, and the third
  // answer is true.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await reloads()).toBe(1);
  expect(checkSession).toHaveBeenCalledTimes(3);
});

it("who leaves again during the check finds a new page when they are back, if only after a glance", async () => {
  const check = Promise.withResolvers<boolean>();
  checkSession.mockReturnValueOnce(check.promise);
  comeBackAfter(60_000);
  // The check succeeds while the app is in the background, so the return stays due; the next
  // "active" reloads although no time has passed.
  become("background");
  check.resolve(true);
  expect(await reloads()).toBe(0);
  become("active");
  expect(await reloads()).toBe(1);
});

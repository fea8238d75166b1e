import { type AppState, appState, onAppState } from "@quarvel/platform/app-state";
import { type Connection, onConnection } from "@quarvel/platform/connection";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { refreshOnReturn } from "./refreshOnReturn";
import { store } from "./store";

vi.mock("@quarvel/platform/app-state", () => ({ appState: vi.fn(), onAppState: vi.fn() }));
vi.mock("@quarvel/platform/connection", () => ({ onConnection: vi.fn() }));

const checkSession = vi.fn<() => Promise<boolean>>();
const dispatched = vi.spyOn(store, "dispatch");
beforeEach(() => {
  vi.useFakeTimers();
  checkSession.mockReset().mockResolvedValue(true);
  dispatched.mockReset().mockImplementation((action) => action);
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

/** What queries have been told, once all that was under way has ended. */
async function told() {
  await vi.advanceTimersByTimeAsync(0);
  return dispatched.mock.calls.map(([action]) => action.type.replace("__rtkq/", ""));
}

it.each([
  { when: "after a glance", go: () => comeBackAfter(59_000), events: [] },
  { when: "after a minute away", go: () => comeBackAfter(60_000), events: ["focused"] },
  {
    when: "when the connection is back",
    go: () => connectBy("wifi", "none", "cellular", "wifi"),
    events: ["online"],
  },
  {
    when: "when the phone finds its connection at the start",
    go: () => connectBy("unknown", "wifi"),
    events: [],
  },
])("$when, queries are told $events", async ({ go, events }) => {
  go();
  expect(await told()).toEqual(events);
});

it("without a connection a return stays due until the session could be checked", async () => {
  connectBy("none");
  checkSession.mockResolvedValue(false);
  comeBackAfter(60_000);
  expect(await told()).toEqual([]);
  checkSession.mockResolvedValue(true);
  connectBy("wifi");
  expect(await told()).toEqual(["focused", "online"]);
});

it("on a weak line the session is asked about again, until an answer comes", async () => {
  checkSession.mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  comeBackAfter(60_000);
  expect(await told()).toEqual([]);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await told()).toEqual(["focused"]);
  expect(checkSession).toHaveBeenCalledTimes(3);
});

it("who leaves again during the check finds a new page when they are back, if only after a glance", async () => {
  const check = Promise.withResolvers<boolean>();
  checkSession.mockReturnValueOnce(check.promise);
  comeBackAfter(60_000);
  become("background");
  check.resolve(true);
  expect(await told()).toEqual([]);
  become("active");
  expect(await told()).toEqual(["focused"]);
});

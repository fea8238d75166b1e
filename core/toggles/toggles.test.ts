/*
 * Runs the client from `Toggles.init` down to a mocked `http`, on a fake clock. The device's
 * storage is the variable `kept`, which the cache callbacks read and write, so a second start
 * within a test acts as the next launch. `start` collects the callbacks' reports in order, and the
 * tests compare them with what was sent and what was kept.
 */
import { appConfig } from "@quarvel/core/config";
import { host as nativeHost } from "@quarvel/platform/host";
import { HttpFailure, http } from "@quarvel/platform/http";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { Toggles, toBool } from ".";
import type { TogglesConfig } from "./types";

// Only `http` is replaced. `HttpFailure` stays the real class, because the service tells a timeout
// by `instanceof`.
vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

const host = "https://flags.quarvel.example";
const sent = vi.mocked(http);

/**
 * Covers both shapes of an entry, a record with `value` and a bare value; the EXP_ prefix sends
 * the second to the experiments.
 */
const allocations = (value: unknown) => ({
  allocations: { SVC_A: { value }, EXP_B: "blue" },
});
const answer = (body: unknown, status = 200, headers: Record<string, string> = {}) => ({
  status,
  text: JSON.stringify(body),
  headers,
});

let kept = "";
/**
 * The defaults match the host and version that `start` configures, so the record counts as the
 * launch's own unless a test changes one of them.
 */
const record = (value: unknown, prefix = host, appVersion = "7.1") =>
  JSON.stringify({ data: allocations(value), date: "1", cookies: "old", prefix, appVersion });

/** Starts the client and tells what it reported, in order. */
async function start(change: Partial<TogglesConfig> = {}) {
  const reported: unknown[][] = [];
  const pending = Toggles.init({
    data: { host, app: "myquarvel", appVersion: "7.1", deviceVersion: "", deviceType: "android" },
    callbackConfig: {
      onCachedDataChanged: (flags) => reported.push(["cached", flags]),
      onDataChanged: (flags, experiments) => reported.push(["live", flags, experiments]),
    },
    cacheConfig: {
      get: () => kept,
      set: (text) => {
        kept = text;
      },
      clear: () => {
        kept = "";
      },
    },
    ...change,
  });
  // Runs before `pending` is awaited: the clock is fake, so the pause before a retry would
  // otherwise never end.
  await vi.runAllTimersAsync();
  await pending;
  return reported;
}

beforeEach(() => {
  vi.useFakeTimers();
  kept = "";
  appConfig.isStoreBuild = false;
  // The reset also drops earlier calls, which the tests count.
  sent.mockReset().mockResolvedValue(answer(allocations(true)));
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const live = (value: unknown) => ["live", { SVC_A: value }, { EXP_B: "blue" }];
const offline = new HttpFailure("no-connection");

describe("reports what it has, and then what it gets", () => {
  it.each([
    { when: "first launch", cache: "", met: answer(allocations(true)), reports: [live(true)], keeps: "true" },
    {
      when: "next launch",
      cache: record(false),
      met: answer(allocations(true)),
      reports: [["cached", { SVC_A: false }], live(true)],
      keeps: "true",
    },
    {
      when: "launch without a network",
      cache: record(false),
      met: offline,
      reports: [["cached", { SVC_A: false }], live(false)],
      keeps: "false",
    },
    {
      when: "launch during the service's maintenance",
      cache: record(false),
      met: answer({ message: "maintenance" }),
      reports: [["cached", { SVC_A: false }], live(false)],
      keeps: "false",
    },
    {
      when: "launch against another host's silence",
      cache: record(false, "https://stage.quarvel.example"),
      met: answer({}, 404),
      reports: [
        ["cached", { SVC_A: false }],
        ["live", {}, {}],
      ],
      keeps: "",
    },
    {
      when: "launch with a damaged record",
      cache: '{"data":{"alloc',
      met: offline,
      reports: [["live", {}, {}]],
      keeps: "",
    },
  ])("$when", async ({ cache, met, reports, keeps }) => {
    kept = cache;
    if (met instanceof Error) sent.mockRejectedValue(met);
    else sent.mockResolvedValue(met);
    expect(await start()).toEqual(reports);
    // An emptied cache stays "" through the `&&`, as JSON.parse would throw on it.
    expect(kept && String(JSON.parse(kept).data.allocations.SVC_A.value)).toBe(keeps);
  });
});

// One retry makes 1 + 1 = 2 attempts for a lost connection, a timeout or a 503. A 403 would only
// be repeated in vain, so it ends after one.
it.each([
  { met: offline, attempts: 2 },
  { met: new HttpFailure("timeout"), attempts: 2 },
  { met: answer({}, 503), attempts: 2 },
  { met: answer({}, 403), attempts: 1 },
])("makes $attempts attempts against $met", async ({ met, attempts }) => {
  if (met instanceof Error) sent.mockRejectedValue(met);
  else sent.mockResolvedValue(met);
  await start();
  expect(sent).toHaveBeenCalledTimes(attempts);
});

it("holds up a launch without a connection for less than a second", async () => {
  sent.mockRejectedValue(offline);
  const startedAt = Date.now();
  const heard = Promise.withResolvers<number>();
  // The time is taken inside the callback because `start` runs all timers, the unused 6000 ms wait
  // included. Up to the callback only the 300 ms pause has passed.
  await start({ callbackConfig: { onDataChanged: () => heard.resolve(Date.now() - startedAt) } });
  expect(await heard.promise).toBeLessThan(1000);
});

it.each([
  {
    when: "with saved flags",
    cache: record(false),
    waitsMs: 3000,
    reports: [["cached", { SVC_A: false }], live(false)],
  },
  { when: "at first", cache: "", waitsMs: 6000, reports: [["live", {}, {}]] },
  {
    when: "after an update",
    cache: record(false, host, "7.0"),
    waitsMs: 6000,
    reports: [["cached", { SVC_A: false }], live(false)],
  },
])(
  "$when waits $waitsMs ms for a slow service, and keeps its answer for the next launch",
  async ({ cache, ...row }) => {
    kept = cache;
    sent.mockImplementation(async () => {
      await new Promise((done) => setTimeout(done, 10_000));
      return answer(allocations(true));
    });
    const reported: unknown[][] = [];
    const startedAt = Date.now();
    let waitedMs = 0;
    const onDataChanged = (...[flags, experiments]: unknown[]) => {
      // Read here, not after `start`, since by then the clock has also passed the late answer.
      waitedMs = Date.now() - startedAt;
      reported.push(["live", flags, experiments]);
    };
    const onCachedDataChanged = (flags: unknown) => reported.push(["cached", flags]);
    await start({ callbackConfig: { onCachedDataChanged, onDataChanged } });
    await vi.runAllTimersAsync();
    expect(reported).toEqual(row.reports);
    expect(waitedMs).toBe(row.waitsMs);
    expect(JSON.parse(kept)).toMatchObject({ data: allocations(true), appVersion: "7.1" });
  },
);

// The `tamrel` cookie has to be found behind another one in a joined header. It is saved as "abc",
// and the second launch sends it ahead of the token cookie. A body turns GET into POST, and the
// empty `deviceVersion` is left out of the query.
it("asks about the customer of that moment and shows the service its own cookie", async () => {
  sent.mockResolvedValue(answer(allocations(true), 200, { "set-cookie": "x=1; Path=/, tamrel=abc; Path=/" }));
  await start();
  expect(JSON.parse(kept).cookies).toBe("abc");

  await start({ requestBody: () => ({ userType: "consumer" }), headers: { username: "maria" } });
  const [first, second] = sent.mock.calls.map(([request]) => request);
  expect(first).toMatchObject({ method: "GET", body: undefined });
  expect(first?.url).toMatch(
    /^https:\/\/flags\.quarvel\.example\/.+\?app=myquarvel&appVersion=7\.1&deviceType=android$/,
  );
  expect(second).toMatchObject({ method: "POST", body: '{"userType":"consumer"}' });
  expect(second?.headers).toMatchObject({
    username: "maria",
    Cookie: expect.stringMatching(/^tamrel=abc;quarvel_app=/),
  });
});

// The phone is asked only when `isStoreBuild` and `isOnAppInit` are both set. Its flags spare the
// request; "{}" and broken JSON both count as nothing and lead to the service. Either way the
// result is saved under the configured host.
it.each([
  { prefetched: JSON.stringify(allocations(true)), requests: 0 },
  { prefetched: "{}", requests: 1 },
  { prefetched: "{oops", requests: 1 },
])("a store build's launch with $prefetched from the phone asks the service $requests times", async (row) => {
  appConfig.isStoreBuild = true;
  vi.spyOn(nativeHost, "getFeatureFlags").mockImplementation((_ms, done) => done(row.prefetched));
  expect(await start({ isOnAppInit: true })).toEqual([live(true)]);
  expect(sent).toHaveBeenCalledTimes(row.requests);
  expect(JSON.parse(kept).prefix).toBe(host);
});

// The last row has a host and a cache config, so `os` alone causes the refusal.
it.each([
  { config: {}, message: "The following data was not provided: Toggles Config" },
  { config: { data: {} }, message: "The following data was not provided: Cache Config,host" },
  {
    config: { data: { host }, cacheConfig: {}, os: "ios" },
    message: /^Your code is using old config version/,
  },
])("refuses $config", async ({ config, message }) => {
  await expect(Toggles.init(config as unknown as TogglesConfig)).rejects.toThrow(message);
});

// Case and outer spaces don't matter, and a clear "FALSE" or 0 beats a default of true. "yes" says
// neither, so the default decides.
it.each([
  [" True ", false, true],
  ["FALSE", true, false],
  ["yes", true, true],
  [0, true, false],
  [undefined, true, true],
])("reads %j with default %s as %s", (value, defaultValue, result) => {
  expect(toBool(value, defaultValue)).toBe(result);
});

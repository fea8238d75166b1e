/*
 * Runs a real `Morvask` against a stubbed `fetch` and checks what it asks for. Tests put answers
 * into `answers` by kind of request, and every call is recorded in `asked`, which the assertions
 * read. Timers are faked, so retry pauses pass only when a test advances them. The pipeline is
 * built anew before each test, since it keeps its id, queue and retry count.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { MemoryStorage } from "../checks/memory";
import { Morvask } from "./morvask";
import type { MorvaskConfig } from "./types";

/**
 * An empty answer means status 200 and, unless `body` is given, a new visitor id.
 */
interface Answer {
  status?: number;
  body?: unknown;
  isOffline?: boolean;
}

let useOwnVisitorId: boolean;
let answers: Record<"id" | "visitor" | "events", Answer[]>;
let asked: { kind: string; url: URL; body?: { evtDetails: Record<string, unknown> } }[];
let storage: MemoryStorage;
let pipeline: Morvask;

/**
 * The path "/id" must match whole; anything that is neither id request counts as an event post.
 */
const kindOf = (url: URL) =>
  url.pathname === "/id" ? "id" : url.pathname.includes("visitorid") ? "visitor" : "events";

beforeEach(() => {
  vi.useFakeTimers();
  useOwnVisitorId = false;
  answers = { id: [], visitor: [], events: [] };
  asked = [];
  storage = new MemoryStorage();
  pipeline = new Morvask();
  appConfig.analyticsVisitorIdBaseUrl = "https://www.quarvel.example";
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
    (name) => name === "SVC_USE_ANALYTICS_VISITOR_ID" && useOwnVisitorId,
  );
  vi.stubGlobal("fetch", async (address: string, { body }: RequestInit) => {
    const url = new URL(address);
    const kind = kindOf(url);
    asked.push({ kind, url, body: typeof body === "string" ? JSON.parse(body) : undefined });
    const answer = answers[kind].shift() ?? {};
    if (answer.isOffline) throw new TypeError("offline");
    // The two id services name the id differently: `d_mid` in one, `visitorId` in the other.
    const newId = kind === "id" ? { d_mid: "new" } : { visitorId: "new" };
    return new Response(JSON.stringify(answer.body ?? newId), { status: answer.status });
  });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * A function, as `register` writes the visitor id into the object it is given; a shared one would
 * carry it into the next test.
 */
const config = (): MorvaskConfig => ({
  domainPrefix: "https://www.quarvel.example",
  globalParams: {
    appId: "myQuarvel",
    deviceName: "Phone",
    osVersion: "17",
    "page.location.domain": "www.quarvel.example",
    "user.adid": "",
    "user.tech.userAgent": "test",
    "user.appVisitorCookie": "secret",
  },
});
const click = (linkName: string) => ({ evtDetails: { linkName }, optionalData: {} });
const clicks = () =>
  asked.filter(({ kind }) => kind === "events").map(({ body }) => body?.evtDetails.linkName);

it("holds events until there is a visitor id, then sends them in order, one at a time", async () => {
  expect(await pipeline.linkClick(click("first"))).toEqual({ message: "Analytic event added to queue" });
  await pipeline.linkClick(click("second"));
  // Nothing may be asked before `register`: there is neither a service nor an id.
  expect(asked).toEqual([]);

  await pipeline.register(config(), storage);
  await vi.runAllTimersAsync();
  expect(clicks()).toEqual(["first", "second"]);
  expect(asked.at(-1)?.body).toMatchObject({
    evtAction: "linkClick",
    evtCode: "Link_Click",
    evtDetails: { customerInfoFlag: "1", "page.location.domain": "www.quarvel.example" },
    allids: { adobeMCMID: "new" },
  });

  // The queue is idle and has an id, so the third starts at once and the fourth finds it running.
  expect(await pipeline.linkClick(click("third"))).toEqual({ message: "Running analytic event" });
  expect(await pipeline.linkClick(click("fourth"))).toEqual({ message: "Analytic event added to queue" });
  await vi.runAllTimersAsync();
  expect(clicks().slice(2)).toEqual(["third", "fourth"]);
});

// `last` is the id sent along as `d_mid`. Only a stored id marked false is renewed that way; one
// marked true is replaced without being mentioned.
it.each([
  { own: true, stored: { visitorId: "old" }, requests: [], id: "old" },
  { own: true, stored: {}, requests: ["visitor"], id: "new" },
  {
    own: false,
    stored: { visitorId: "old", isAnalyticsVisitorId: false },
    requests: ["id"],
    last: "old",
    id: "new",
  },
  {
    own: false,
    stored: { visitorId: "old", isAnalyticsVisitorId: true },
    requests: ["id"],
    last: null,
    id: "new",
  },
])("with $stored and own ids $own it asks $requests", async ({ own, stored, requests, last = null, id }) => {
  useOwnVisitorId = own;
  for (const [key, value] of Object.entries(stored)) storage.set(key, value);
  expect(await pipeline.register(config(), storage)).toEqual({ visitorId: id });
  expect(asked.map(({ kind }) => kind)).toEqual(requests);
  expect(asked[0]?.url.searchParams.get("d_mid") ?? null).toBe(last);
  expect(pipeline.getConfig()?.visitorId).toBe(id);
});

it("goes on with the known id when a renewal brings none", async () => {
  storage.set("visitorId", "old");
  storage.set("isAnalyticsVisitorId", false);
  answers.id = [{ body: {} }];
  // Not awaited, but already queued: nothing in the call waits before the enqueue.
  pipeline.linkClick(click("waiting"));
  // The old id is put to use before the rejection, which is why the waiting click still goes out.
  await expect(pipeline.register(config(), storage)).rejects.toThrow("did not contain visitor Id");
  await vi.runAllTimersAsync();
  expect(clicks()).toEqual(["waiting"]);
});

it("repeats a failed post once: the first at once, later ones after a pause, refused ones never", async () => {
  await pipeline.register(config(), storage);
  // Taken one per post: first gets 503 and 200, second offline and 200, third 400, fourth 200.
  answers.events = [{ status: 503 }, {}, { isOffline: true }, {}, { status: 400 }, {}];
  for (const name of ["first", "second", "third", "fourth"]) pipeline.linkClick(click(name));

  // By now the second has failed and waits out its 30,000 ms; the third is held up behind it.
  await vi.advanceTimersByTimeAsync(100);
  expect(clicks()).toEqual(["first", "first", "second"]);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(clicks()).toEqual(["first", "first", "second", "second", "third", "fourth"]);
});

it("sends what every event carries where the event itself leaves it out", async () => {
  await pipeline.register(config(), storage);
  // An undefined field must not hide the default code or the shared domain.
  const template = { eventCode: undefined, linkName: "Chat" };
  pipeline.formResponse({ evtDetails: template, optionalData: { "page.location.domain": undefined } });
  await vi.runAllTimersAsync();
  expect(asked.at(-1)?.body).toMatchObject({
    evtCode: "Form_Response",
    evtDetails: { eventCode: "Form_Response", "page.location.domain": "www.quarvel.example" },
  });
});

it("takes an event code from the event, and lets the optional data win", async () => {
  await pipeline.register(config(), storage);
  // The flag's 0 must survive as a value, and "other" replaces the shared "myQuarvel".
  pipeline.formResponse({
    evtDetails: { eventCode: "Pay_Submit", successFlag: 0 },
    optionalData: { appId: "other" },
  });
  await vi.runAllTimersAsync();
  expect(asked.at(-1)?.body).toMatchObject({
    evtCode: "Pay_Submit",
    evtDetails: { eventCode: "Pay_Submit", successFlag: 0, appId: "other" },
  });
});

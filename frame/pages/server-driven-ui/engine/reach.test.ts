/*
 * Tests the limits of a layout from its own side: the hosts its requests reach, the store keys it
 * reads and writes, the function names it can call and what an event tells it. The store and the
 * registered cards are shared by all tests and are not reset between them, so a test that needs an
 * untouched card has to pick a name of its own. Only the base address and the mocks are prepared
 * anew.
 */
import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { endSession } from "@quarvel/core/session";
import { getScopedDispatch, reducerManager, store } from "@quarvel/core/store";
import type { UnknownAction } from "@reduxjs/toolkit";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { callbackIn, handleActions } from "./handleActions";
import { getRtkHooks } from "./serverDrivenApi";
import { registerReducer, selectData } from "./storeAccess";

const SITE = "https://www.quarvel.example";
/** An expression of the layout. */
const of = (expression: string) => `\${${expression}}$`;
const sent = vi.spyOn(globalThis, "fetch");
const logged = vi.spyOn(logger, "error").mockReturnValue();

// Registered with the manager directly, not as a card, so layouts must neither see the token nor
// change the title.
reducerManager.registerReducer("headerReducer", (state = { title: "Home", token: "secret" }) => state);

beforeEach(() => {
  appConfig.brenlowBaseUrl = SITE;
  // Forgets earlier calls, or the check that nothing was sent would count those of the test
  // before.
  vi.clearAllMocks();
  // Builds a Response for each call, because a body can be read only once.
  sent.mockImplementation(async () => Response.json({ gb: 5 }));
});

describe("a layout's requests", () => {
  const { endpoints } = getRtkHooks("serverDrivenUI-offers");
  const ask = (url: string) =>
    getScopedDispatch()(
      endpoints.getData.initiate({ url }) as unknown as UnknownAction,
    ) as unknown as Promise<{
      data?: unknown;
    }>;

  // The last address passes the check in askOwnHosts, which looks for http: or https: at the
  // start. It must still end up as a path on our origin, not as a host.
  it.each([`${SITE}/msapi/usage`, "/msapi/usage", "//elsewhere.example/usage"])(
    "reach us at %s",
    async (url) => {
      expect((await ask(url)).data).toEqual({ gb: 5 });
      const [[asked]] = sent.mock.calls as [[string | URL | Request]];
      expect(new URL(asked instanceof Request ? asked.url : asked).origin).toBe(SITE);
    },
  );

  // In order: another host, ours without encryption, ours as the user name before an @, and ours
  // as the beginning of a longer name.
  it.each([
    "https://elsewhere.example/usage?ban=123",
    "http://www.quarvel.example/usage",
    "https://www.quarvel.example@elsewhere.example/usage",
    "https://www.quarvel.example.elsewhere.example/usage",
  ])("do not leave for %s", async (url) => {
    expect(await ask(url)).toMatchObject({ isError: true });
    expect(sent).not.toHaveBeenCalled();
    // The log names the refused address only up to its ? or #, since the query can hold customer
    // data.
    expect(logged.mock.calls.join()).not.toContain("ban=123");
  });
});

describe("a layout in the store", () => {
  it("has the key of its card and no other", async () => {
    registerReducer("offers", { count: 2 });
    const selectors = [
      { path: "offers.count", keyName: "my.count" },
      { path: "headerReducer.token", keyName: "token" },
    ];
    // The dotted keyName builds a nested record, and the refused selector leaves no key at all,
    // not even an undefined one.
    expect(selectData(store.getState(), selectors)).toEqual({ my: { count: 2 } });

    const write = (path: string) => ({ action: "setGlobalData", args: { path, value: 3 } });
    // The two refused writes come first, which also shows that a refusal does not stop the rest of
    // the list.
    await handleActions({
      actions: [write("headerReducer.title"), write("headerReducer"), write("offers.count")],
    });
    expect(store.getState()).toMatchObject({ headerReducer: { title: "Home" }, offers: { count: 3 } });
  });

  // The first belongs to a reducer of the app, the next two exist on any plain object, and the
  // last has a dot, which would split it as a path.
  it.each(["headerReducer", "constructor", "__proto__", "a.b"])("cannot take the key %s", (name) => {
    registerReducer(name, { title: "Mine" });
    expect(selectData(store.getState(), [{ path: `${name}.title`, keyName: "title" }])).toEqual({});
    expect(store.getState().headerReducer).toMatchObject({ title: "Home" });
  });

  it("keeps what the customer did until the data are others or the customer is", () => {
    const count = () => store.getState().cart?.count;
    registerReducer("cart", { count: 1 });
    getScopedDispatch()({ type: "store/setStateByPath", payload: { path: "cart.count", value: 2 } });
    // Equal data, although a new object: the 2 stays. The 5 below differs from the 1 remembered,
    // so it replaces the 2.
    registerReducer("cart", { count: 1 });
    expect(count()).toBe(2);
    registerReducer("cart", { count: 5 });
    expect(count()).toBe(5);
    endSession();
    expect(count()).toBeUndefined();
  });
});

// Four names that plain objects inherit, then two globals: a careless lookup would find a function
// for each.
it.each(["constructor", "toString", "__proto__", "hasOwnProperty", "fetch", "eval"])(
  "finds no function named %s",
  async (action) => {
    const report = vi.fn();
    const actions = [
      { action, keyName: "result", args: { value: "return 1" } },
      { action: "report", args: { result: of("result"), made: of("report.constructor") } },
    ];
    await handleActions({ actions, data: { report }, componentFunctionMap: { report } });
    expect(report).toHaveBeenCalledWith({ result: undefined, made: undefined });
  },
);

it("sends what only looks like actions", async () => {
  const report = vi.fn();
  // ADD is not in the function map, so this list stays data with its expression filled in; onDone
  // names a known function and becomes a callback.
  const body = { changes: [{ action: "ADD", code: of("code") }] };
  await handleActions({
    actions: [{ action: "report", args: { body, onDone: [{ action: "report" }] } }],
    data: { code: "PACK5" },
    componentFunctionMap: { report },
  });
  expect(report).toHaveBeenCalledWith({
    body: { changes: [{ action: "ADD", code: "PACK5" }] },
    onDone: expect.any(Function),
  });
});

it("learns nothing of the page from the event of a press", async () => {
  const report = vi.fn();
  // An instance of a class, as real events are, in contrast to the plain 3 that does get through.
  class PressEvent {
    target = { secret: 1 };
  }
  const press = callbackIn({ componentFunctionMap: { report } })([
    { action: "report", args: { told: of("eventCallbackData") } },
  ]);
  await press(new PressEvent());
  await press(3);
  expect(report.mock.calls).toEqual([[{ told: undefined }], [{ told: 3 }]]);
});

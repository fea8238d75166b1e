/*
 * Runs the base queries and whole query services against a mocked `http`, and checks which
 * addresses go out, how often, and what comes back. Before each test the mock answers with a good
 * record again and the site's address is put back, since tests change both. Most tests call a base
 * query directly through `run`; those about caching and renewed sessions go through a Redux store,
 * because there the store decides what is asked again.
 */
import { appConfig } from "@quarvel/core/config";
import { endSession } from "@quarvel/core/session";
import { refreshOnReturn, registerQueryService, reloadRefusedPages, store } from "@quarvel/core/store";
import { host } from "@quarvel/platform/host";
import { HttpFailure, http } from "@quarvel/platform/http";
import { configureStore, type Middleware } from "@reduxjs/toolkit";
import { setupListeners } from "@reduxjs/toolkit/query";
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import {
  baseQuery,
  createQueryApi,
  deprecatedBaseQuery,
  type FlagReader,
  type QueryArgs,
  RequestMethod,
  setFlagReader,
  uncheckedBaseQuery,
} from "..";

// Vitest lifts this call above the imports, so the base queries get the mock as well. The rest of
// the module stays real: the tests reject with its own `HttpFailure`.
vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

const sent = vi.mocked(http);
const answer = (status: number, text: string) => ({ status, text, headers: {} });
const urls = () => sent.mock.calls.map(([{ url }]) => url);

beforeEach(() => {
  sent.mockReset().mockResolvedValue(answer(200, '{"lines":2}'));
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
});

/**
 * The empty last argument means no `list` and no `field`, so behind `baseQuery` a read only has to
 * be a record.
 */
const run = (query: ReturnType<typeof uncheckedBaseQuery>, args: string | QueryArgs) =>
  query(args, {} as Parameters<typeof query>[1], {});

/**
 * Built anew for each caller, so that no cached answer or subscription passes from one test to the
 * next.
 */
function usageStore() {
  const usageApi = createQueryApi({
    reducerPath: "usageApi",
    baseQuery: baseQuery({ baseUrl: "/msapi/usage" }),
    tagTypes: ["Usage"],
    endpoints: (build) => ({
      usage: build.query<{ lines: number }, string>({ query: (url) => ({ url }), providesTags: ["Usage"] }),
      reset: build.mutation<unknown, void>({
        query: () => ({ url: "reset", method: "POST" }),
        invalidatesTags: ["Usage"],
      }),
    }),
  });
  const store = configureStore({
    reducer: { usageApi: usageApi.reducer },
    middleware: (defaults) => defaults().concat(usageApi.middleware),
  });
  return { store, usageApi };
}

describe("a query service in the app's store", () => {
  it("caches, and asks again when a change spoils what it knows or the app comes back to the front", async () => {
    const { store, usageApi } = usageStore();
    let comeBack = () => {};
    // Stands in for the window's focus events, so the test itself chooses the moment of the
    // return. The function it gives back is the unsubscriber that `setupListeners` expects.
    setupListeners(store.dispatch, (dispatch, { onFocus }) => {
      comeBack = () => dispatch(onFocus());
      return () => {};
    });
    const options = { subscriptionOptions: { refetchOnFocus: true } };
    expect((await store.dispatch(usageApi.endpoints.usage.initiate("month", options))).data).toEqual({
      lines: 2,
    });
    // The same endpoint and argument share one cache entry, so this is answered without a request
    // and the count stays at 1.
    await store.dispatch(usageApi.endpoints.usage.initiate("month"));
    expect(sent).toHaveBeenCalledTimes(1);

    // One request for the change and one for "month", whose tag it invalidates: 1 + 2 = 3.
    await store.dispatch(usageApi.endpoints.reset.initiate());
    await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(3));
    // A query still under way is not asked again on focus, so coming back before this one has
    // settled would leave the count at 3.
    await vi.waitFor(() =>
      expect(usageApi.endpoints.usage.select("month")(store.getState()).status).toBe("fulfilled"),
    );
    comeBack();
    await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(4));

    store.dispatch(usageApi.util.resetApiState());
    expect(usageApi.endpoints.usage.select("month")(store.getState()).status).toBe("uninitialized");
  });

  // The slash belongs to the prefix that is compared: "usageApiV2/resetApiState" does not start
  // with "usageApi/", although the bare names would match.
  it.each([
    { type: "usageApi/resetApiState", isItsBusiness: true },
    { type: "__rtkq/online", isItsBusiness: true },
    { type: "usageApiV2/resetApiState", isItsBusiness: false },
    { type: "login/loggedIn", isItsBusiness: false },
  ])("is woken by $type: $isItsBusiness", ({ type, isItsBusiness }) => {
    const { usageApi } = usageStore();
    const next = vi.fn();
    // Serves as the probe: the service's own middleware reads the state when it handles an action,
    // while an action that is none of its business goes straight to `next`. Either way `next` must
    // get it, or the rest of the store would miss it.
    const getState = vi.fn(() => ({ usageApi: usageApi.reducer(undefined, { type: "" }) }));
    (usageApi.middleware as Middleware)({ dispatch: vi.fn(), getState })(next)({ type });
    expect(next).toHaveBeenCalledWith({ type });
    expect(getState.mock.calls.length > 0).toBe(isItsBusiness);
  });
});

// One query function serves both environments, because the site is read at each request and not
// when the function is made. The addresses also show that "/month" and "month" are joined with a
// single slash, that an undefined parameter is dropped, and that a whole address ignores the base.
it("follows the app to another environment", async () => {
  const query = baseQuery({ baseUrl: "msapi/usage" });
  await run(query, { url: "/month", params: { ban: "177", page: undefined } });
  appConfig.brenlowBaseUrl = "https://stage.quarvel.example";
  await run(query, "month");
  await run(baseQuery({ baseUrl: "" }), "https://feeds.quarvel.example/x");
  expect(urls()).toEqual([
    "https://www.quarvel.example/msapi/usage/month?ban=177",
    "https://stage.quarvel.example/msapi/usage/month",
    "https://feeds.quarvel.example/x",
  ]);
});

// These go through the unchecked query, where an empty 200 is a success with null as its data;
// behind `baseQuery` the same answer to a read would be a failure. The match is partial, so a row
// names only the fields it cares about.
it.each([
  { met: answer(200, ""), result: { data: null, meta: { statusCode: 200 } } },
  {
    met: answer(409, '{"errorTitle":"Late"}'),
    result: { error: { status: 409, data: { errorTitle: "Late" } } },
  },
  { met: answer(200, "<html>"), result: { error: { status: "PARSING_ERROR", originalStatus: 200 } } },
  { met: new HttpFailure("timeout"), result: { error: { status: "FETCH_ERROR", error: "NETWORK_TIMEOUT" } } },
])("tells what it met as $result", async ({ met, result }) => {
  if (met instanceof Error) sent.mockRejectedValue(met);
  else sent.mockResolvedValue(met);
  expect(await run(uncheckedBaseQuery({ baseUrl: "/x" }), "y")).toMatchObject(result);
});

it.each([
  {
    asks: "a record",
    expects: {},
    whole: ["{}"],
    hollow: ["", "null", "[]", "<html>", '{"status":"ERROR"}'],
  },
  { asks: "a list", expects: { list: "cards" }, whole: ['{"cards":[]}'], hollow: ["{}", '{"cards":null}'] },
  { asks: "a field", expects: { field: "title" }, whole: ['{"title":""}'], hollow: ["{}", '{"title":null}'] },
])("takes an answer without what it needs for a failure: $asks", async ({ expects, whole, hollow }) => {
  const query = baseQuery({ baseUrl: "/x" });
  for (const text of [...whole, ...hollow]) {
    sent.mockResolvedValue(answer(200, text));
    const { error } = await query("page", {} as Parameters<typeof query>[1], expects);
    // "<html>" leaves `ask` as a PARSING_ERROR and is turned into the same CUSTOM_ERROR as the
    // other hollow answers. The text is passed along so that a failing check names the body it was
    // about.
    expect(error?.status, text).toBe(hollow.includes(text) ? "CUSTOM_ERROR" : undefined);
  }
});

it("repeats what only reads after a network failure, but nothing that changes something", async () => {
  // Without the app's network layer switched on, `isWorthRepeating` refuses every repeat; this
  // reader says yes to whatever flag is asked for.
  setFlagReader({ getFeatureFlag: () => true } as unknown as FlagReader);
  // The kind of failure matters: a timeout is a FETCH_ERROR too, but is not repeated.
  sent.mockRejectedValue(new HttpFailure("no-connection"));
  await run(baseQuery({ baseUrl: "/x" }), "read");
  await run(baseQuery({ baseUrl: "/x" }), { url: "reject", retryCount: 0 });
  await run(baseQuery({ baseUrl: "/x" }), { url: "pay", method: RequestMethod.POST });
  await run(baseQuery({ baseUrl: "/x" }), { url: "search", method: RequestMethod.POST, retryCount: 1 });
  // Four calls make six requests. "read" and "search" go twice, each after a pause of 300 to 1000
  // ms; "reject" forbids the repeat with 0, and "pay" is a POST that does not say it only reads.
  expect(urls().map((url) => url.split("/").at(-1))).toEqual([
    "read",
    "read",
    "reject",
    "pay",
    "search",
    "search",
  ]);
});

it("reads in a renewed session what it was refused before, and leaves changes to the customer", async () => {
  onTestFinished(refreshOnReturn(async () => true));
  const { POST } = RequestMethod;
  const linesApi = createQueryApi({
    reducerPath: "linesApi",
    baseQuery: baseQuery({ baseUrl: "/lines" }),
    endpoints: (build) => ({ ask: build.query<unknown, QueryArgs>({ query: (args) => args }) }),
  });
  // The app's own store is used here, not one built for the test, because `reloadRefusedPages`
  // comes from the same module and works on the services registered there.
  registerQueryService(linesApi);
  const ask = (args: QueryArgs) => store.dispatch(linesApi.endpoints.ask.initiate(args));
  await ask({ url: "known" });
  sent.mockResolvedValue(answer(401, "{}"));
  const left = ask({ url: "left" });
  // All of them are declared as queries, so the store cannot tell reads from changes by the
  // endpoint. `checkingAnswers` does it, by marking only a refused read with `awaitsSession`.
  await Promise.all([
    left,
    ask({ url: "list" }),
    ask({ url: "search", method: POST, retryCount: 1 }),
    ask({ url: "reject", isChange: true }),
    ask({ url: "add", method: POST }),
  ]);
  left.unsubscribe();

  // Also clears the earlier calls, so that only what the reload sends is counted.
  sent.mockReset().mockResolvedValue(answer(200, "{}"));
  reloadRefusedPages();
  await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(2));
  // "known" was never refused, "left" has no subscriber any more, "reject" counts as a change by
  // `isChange` although it is a GET, and "add" is a POST without `retryCount: 1`.
  expect(urls().map((url) => url.split("/").at(-1))).toEqual(["list", "search"]);
});

it("gives up a customer's request at their sign-out, but none that belongs to the phone", async () => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Holds both answers back until `arrive`, so that the sign-out falls between sending and
  // answering.
  sent.mockImplementation(() => arrival.then(() => answer(200, "{}")));
  const settled: string[] = [];
  const ask = async (args: QueryArgs) => {
    await run(baseQuery({ baseUrl: "/x" }), args);
    settled.push(args.url);
  };
  // Not awaited, since "bill" is meant never to settle and would hang the test.
  ask({ url: "bill" });
  ask({ url: "trial", outlivesSession: true });
  // Both must be on their way before the session ends; otherwise the test would not be about
  // requests in flight.
  await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(2));
  endSession();
  arrive();
  await vi.waitFor(() => expect(settled).toEqual(["trial"]));
});

// `maxRetries` counts the repeats and not the attempts: 503 gives 1 + 2 = 3. For 404 the callback
// calls `fail` after the first answer, which ends the loop before any pause.
it.each([
  { status: 503, attempts: 3 },
  { status: 404, attempts: 1 },
])("the older base query makes $attempts attempts against $status", async ({ status, attempts }) => {
  sent.mockResolvedValue(answer(status, ""));
  const query = deprecatedBaseQuery({
    baseUrl: "/feed",
    commonUrlParams: { pageName: "accountPage" },
    retryConfig: { maxRetries: 2 },
    retryBailoutCb: ({ error }, retry) => {
      if (error && Number(error.status) < 500) retry.fail(error);
    },
  });
  expect(await run(query, { url: "cards", params: { id: 1 } })).toMatchObject({ error: { status } });
  // The common parameters are spread first, so they lead in the address, and a parameter of the
  // same name in the request would replace them.
  expect(urls()).toEqual(
    Array(attempts).fill("https://www.quarvel.example/feed/cards?pageName=accountPage&id=1"),
  );
});

it.each([
  { library: async () => ({ "x-bot-proof": "real phone" }), proof: "real phone" },
  { library: () => Promise.reject(new Error("blocked")), proof: undefined },
])("shows the bot defence $proof, and leaves in any case", async ({ library, proof }) => {
  // Only the shape flag is set below, so the library is asked for one service. When it rejects,
  // `headersOf` gives an empty record in its place.
  vi.spyOn(host.trial, "getBotDefenceHeaders").mockImplementation(library);
  await run(uncheckedBaseQuery({ baseUrl: "/trial" }), { url: "sign-up", useShapeHeaders: true });
  expect(sent.mock.calls[0]?.[0].headers?.["x-bot-proof"]).toBe(proof);
});

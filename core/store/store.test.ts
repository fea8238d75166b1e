/*
 * Runs the real store through the folder's index, with small slices and query services whose
 * `baseQuery` answers by itself, without a network. All tests share the one store, so registered
 * keys and middleware stay for the tests after them: `networkMap`, registered in one, is read
 * again in the next. A new test therefore needs keys that are not yet taken. Where `endSession`
 * plays the customer who leaves, the state is read straight after it.
 */
import { endSession } from "@quarvel/core/session";
import { createSlice, type Middleware, type UnknownAction } from "@reduxjs/toolkit";
import { createApi } from "@reduxjs/toolkit/query";
import { expect, it } from "vitest";
import {
  forgetUnusedAnswers,
  getAppSelector,
  getLocalSelectorCreator,
  getScopedDispatch,
  middlewareManager,
  type RootState,
  reducerManager,
  registerQueryService,
  setStateByPath,
  store,
} from ".";

/**
 * The slice's name gives the action type "bill/pay", while the store key, `billReducer`, is chosen
 * at registration.
 */
const bill = createSlice({
  name: "bill",
  initialState: { amount: 84.5, paid: false },
  reducers: { pay: (state) => ({ ...state, paid: true }) },
});
const selectBill = (state: RootState) => state.billReducer as { amount: number; paid: boolean } | undefined;
const selectPaid = getLocalSelectorCreator(selectBill)((state) => state?.paid);

it("keeps a dispatcher working that was taken before anything was registered", () => {
  const dispatch = getScopedDispatch();
  const seen: string[] = [];
  // No reducer has the key yet, so this payment leaves no trace: `paid` is false once the slice is
  // registered.
  dispatch(bill.actions.pay());
  expect(getAppSelector(selectPaid)).toBeUndefined();

  reducerManager.registerReducer("billReducer", bill.reducer);
  expect(getAppSelector(selectPaid)).toBe(false);

  const watch: Middleware = () => (next) => (action) => {
    seen.push((action as UnknownAction).type);
    return next(action);
  };
  middlewareManager.registerMiddleware(watch);
  middlewareManager.registerMiddleware(watch);
  // The dynamic middleware stands after the thunk middleware, so it sees the inner action and not
  // the function; added twice, it still notes "bill/pay" once.
  dispatch((run) => run(bill.actions.pay()));
  expect(getAppSelector(selectPaid)).toBe(true);
  expect(seen).toEqual(["bill/pay"]);
});

it("leaves every key's state alone when a taken key is registered again", () => {
  reducerManager.registerReducer("networkMap", (state = { routers: 2 }) => state);
  const before = store.getState();
  // A taken key returns before anything is injected or dispatched, so even the state object is the
  // same one, still with 2 routers.
  reducerManager.registerReducer("networkMap", (state = { routers: 0 }) => state);
  expect(store.getState()).toBe(before);
});

it("writes at a path and leaves the rest of the state as it was", () => {
  reducerManager.registerReducer("card", (state = { item: { title: "Plan", step: 1 } }) => state);
  const { networkMap } = store.getState();
  store.dispatch(setStateByPath({ path: "card.item.step", value: 2 }));
  expect(store.getState().card).toEqual({ item: { title: "Plan", step: 2 } });
  expect(store.getState().networkMap).toBe(networkMap);
});

it("runs query services side by side, each with its own answers", async () => {
  const service = (reducerPath: string) =>
    createApi({
      reducerPath,
      baseQuery: async (name: string) => ({ data: `${reducerPath} ${name}` }),
      endpoints: (build) => ({ load: build.query<string, string>({ query: (name) => name }) }),
    });
  const [usage, plans] = [service("dataUsageApi"), service("plansApi")];
  // `usage` comes twice, as when a page mounts again; the second is ignored because its
  // `reducerPath` is known.
  for (const api of [usage, plans, usage]) registerQueryService(api);

  // Both are asked with the same argument, "now"; the answers stay apart because each service
  // keeps them under its own store key.
  const answers = await Promise.all(
    [usage, plans].map((api) => store.dispatch(api.endpoints.load.initiate("now"))),
  );
  expect(answers.map(({ data }) => data)).toEqual(["dataUsageApi now", "plansApi now"]);
});

it("forgets the answers that nobody uses, and no other", async () => {
  const cards = createApi({
    reducerPath: "cardsApi",
    baseQuery: async (name: string) => ({ data: name }),
    endpoints: (build) => ({ load: build.query<string, string>({ query: (name) => name }) }),
  });
  registerQueryService(cards);
  const left = store.dispatch(cards.endpoints.load.initiate("left"));
  await Promise.all([left, store.dispatch(cards.endpoints.load.initiate("shown"))]);
  // An answer without subscribers would still stay in the cache for a while; "shown" keeps its
  // subscription and so its answer.
  left.unsubscribe();
  forgetUnusedAnswers();
  const known = (name: string) => cards.endpoints.load.select(name)(store.getState() as never).data;
  expect([known("left"), known("shown")]).toEqual([undefined, "shown"]);
});

it("keeps no answer of a query service for the next customer", async () => {
  const bills = createApi({
    reducerPath: "billsApi",
    baseQuery: async (name: string) => ({ data: `Jane's ${name}` }),
    endpoints: (build) => ({ load: build.query<string, string>({ query: (name) => name }) }),
  });
  registerQueryService(bills);
  await store.dispatch(bills.endpoints.load.initiate("bill"));
  const cached = () => bills.endpoints.load.select("bill")(store.getState() as never).data;
  expect(cached()).toBe("Jane's bill");

  // `sessionEnded` leaves the state of query services in place; the `resetApiState` dispatched
  // after it empties this one.
  endSession();
  expect(cached()).toBeUndefined();
});

it("lets what belongs to the phone arrive, and stay, after a customer has left", async () => {
  const arrival = Promise.withResolvers<void>();
  const trials = createApi({
    reducerPath: "trialsApi",
    baseQuery: (name: string) => arrival.promise.then(() => ({ data: `the phone's ${name}` })),
    endpoints: (build) => ({ load: build.query<string, string>({ query: (name) => name }) }),
  });
  registerQueryService(trials, { isKept: true });
  // The question is still open when the session ends; `isKept` ties it to a signal that never
  // aborts, so its outcome passes.
  const answer = store.dispatch(trials.endpoints.load.initiate("trial")).unwrap();
  endSession();
  arrival.resolve();
  expect(await answer).toBe("the phone's trial");
  // A second end, now with the answer stored, shows that a kept service is not reset either.
  endSession();
  expect(trials.endpoints.load.select("trial")(store.getState() as never).data).toBe("the phone's trial");
});

it("begins every slice anew for the next customer, unless it is kept", () => {
  reducerManager.registerReducer("wifi", (state = { password: "" }) => state);
  reducerManager.registerReducer("labels", (state = { title: "" }) => state, { isKept: true });
  store.dispatch(setStateByPath({ path: "wifi.password", value: "blue heron" }));
  store.dispatch(setStateByPath({ path: "labels.title", value: "Wi-Fi" }));
  endSession();
  // `wifi` was dropped from the state, so its reducer began with its default; the match is partial
  // because the store also holds the other tests' keys.
  expect(store.getState()).toMatchObject({ wifi: { password: "" }, labels: { title: "Wi-Fi" } });
});

/*
 * Sends failing requests through a small query service and checks what the error middleware makes
 * of them. The argument of a request is itself the failure it ends with, so each case spells out
 * the status and body it needs. From there the middleware may set an action in the store, and the
 * tests read both that state and the answer the caller gets. The store and the `isEnabled` switch
 * are shared, so each test sets what it depends on.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { getAppSelector, registerQueryService, store } from "@quarvel/core/store";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { type BaseQueryFn, createApi } from "@reduxjs/toolkit/query";
import { beforeAll, expect, it } from "vitest";
import {
  errorHandlingQueryModule,
  errorHandlingStoreModule,
  selectLoginRedirect,
  selectShowToastErrorActionData,
  selectWebRedirectErrorActionData,
  setShowToastErrorActionData,
} from ".";

/**
 * The middleware gets a function that reads this variable, so a test can flip the switch without
 * registering anything again.
 */
let isEnabled = true;

type Failure = { status: number; data: unknown };
const failWith: BaseQueryFn<Failure, unknown, Failure> = async (error) => ({ error });

const bills = createApi({
  reducerPath: "billsApi",
  baseQuery: failWith,
  endpoints: (build) => ({
    load: build.query<unknown, Failure>({ query: (error) => error }),
    pay: build.mutation<unknown, Failure>({ query: (error) => error }),
  }),
});

beforeAll(() => {
  // Until the reducer is registered the slice has no state, and the selector's `?.` gives
  // `undefined` instead of throwing.
  expect(getAppSelector(selectLoginRedirect)).toBeUndefined();
  errorHandlingStoreModule.init();
  expect(getAppSelector(selectLoginRedirect)).toBe(false);
  errorHandlingQueryModule.init(() => isEnabled);
  registerQueryService(bills);
});

const toast = { title: "Bills are resting", message: "Try again at noon." };
const toastAction = { actionType: "SHOW_TOAST", data: toast };
/**
 * No handler is known for the first entry, so the search passes over it and takes the toast behind
 * it.
 */
const toastError = { status: 409, data: { actions: [{ actionType: "LATER_INVENTED" }, toastAction] } };

// The last two rows stay unhandled for different reasons: a body that is mere text has no entries
// to search, and a toast without a `title` yields no action.
it.each([
  { error: "with a toast", on: true, body: toastError, status: undefined, shown: toast },
  {
    error: "that is a toast",
    on: true,
    body: { status: 409, data: toastAction },
    status: undefined,
    shown: toast,
  },
  { error: "with a toast while switched off", on: false, body: toastError, status: 409 },
  { error: "of another kind", on: true, body: { status: 500, data: "<html>" }, status: 500 },
  {
    error: "whose toast has no text",
    on: true,
    body: { status: 409, data: { actions: [{ actionType: "SHOW_TOAST" }] } },
    status: 409,
  },
])("a screen without data hears of an error $error, and of its status $status", async (row) => {
  const { on, body, status, shown } = row;
  isEnabled = on;
  // Clears the toast of the row before, which would otherwise be found by a row that expects none.
  store.dispatch(setShowToastErrorActionData(undefined));
  const answer = await store.dispatch(bills.endpoints.load.initiate(body, { forceRefetch: true }));
  expect(answer.isError).toBe(true);
  // Nothing is cached for these requests, so a handled failure remains a failure, but its payload
  // went through `dealtWith` and gives no status. An unhandled one keeps its 409 or 500.
  expect(getErrorStatus(answer.error)).toBe(status);
  expect(getAppSelector(selectShowToastErrorActionData)).toEqual(shown);
});

// A gateway timeout, 504, leaves open whether the server acted, while a 409 is a refusal.
// `dealtWith` has to preserve that difference although the status can no longer be read.
it.each([
  { status: 409, isOpen: false },
  { status: 504, isOpen: true },
])(
  "a $status that was dealt with still tells whether a change may have been made",
  async ({ status, isOpen }) => {
    isEnabled = true;
    const body = { status, data: toastAction };
    const { error } = await store.dispatch(bills.endpoints.load.initiate(body, { forceRefetch: true }));
    expect(mayHaveArrived(error)).toBe(isOpen);
  },
);

it("leaves a screen what it shows when its refresh fails with a toast", async () => {
  isEnabled = true;
  // Fills the cache under the very argument that the refresh uses, which is where the middleware
  // looks for earlier data. With data there, `forceRefetch` is what makes the request run and fail
  // at all.
  await store.dispatch(bills.util.upsertQueryData("load", toastError, { amountDue: 0 }) as never);
  const answer = await store.dispatch(bills.endpoints.load.initiate(toastError, { forceRefetch: true }));
  expect(answer).toMatchObject({ isError: false, data: { amountDue: 0 } });
});

it("leads on from a failed payment, which stays a failure", async () => {
  isEnabled = true;
  // The action stands one level down, in the body's `error`, which `entriesOf` reaches by calling
  // itself.
  const data = { errorTitle: "Not here", error: { actionType: "WEB_REDIRECT", data: { url: "/pay" } } };
  // The redirect is set as for a query, but a mutation's failure is passed on unchanged, so the
  // caller still sees the 409.
  const answer = await store.dispatch(bills.endpoints.pay.initiate({ status: 409, data }));
  expect(answer.error).toMatchObject({ status: 409 });
  expect(getAppSelector(selectWebRedirectErrorActionData)).toEqual({ url: "/pay" });
});

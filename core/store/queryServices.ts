import type { Middleware, Reducer } from "@reduxjs/toolkit";
import type { Api, BaseQueryFn, EndpointDefinitions } from "@reduxjs/toolkit/query";
import { letOutcomesArrive } from "./lateOutcomes";
import { middlewareManager, reducerManager, store } from "./store";

interface QueryService {
  reducerPath: string;
  reducer: Reducer;
  middleware: Middleware;
  util: Pick<Api<BaseQueryFn, EndpointDefinitions, string, string>["util"], "getMiddlewareState">;
}

const services = new Map<string, QueryService>();

/**
 * Registers a query service whole. Pages from the server build one at each mount: the first of a path stays. It
 * forgets at sign-out, unless it `isKept` because it belongs to the phone; its requests then take `outlivesSession`.
 */
export function registerQueryService(service: QueryService, { isKept = false } = {}): void {
  const { reducerPath, reducer, middleware } = service;
  if (services.has(reducerPath)) return;
  services.set(reducerPath, service);
  if (isKept) letOutcomesArrive(reducerPath);
  reducerManager.registerReducer(reducerPath, reducer, { isKept });
  middlewareManager.registerMiddleware(middleware);
}

/** What no screen uses now is asked for anew by the next one that does, and not taken from memory. */
export function forgetUnusedAnswers(): void {
  for (const [reducerPath, { util }] of services) {
    const subscriptions = store.dispatch(util.getMiddlewareState());
    for (const queryCacheKey of Object.keys(store.getState()[reducerPath].queries)) {
      if (subscriptions?.getSubscriptionCount(queryCacheKey)) continue;
      store.dispatch({ type: `${reducerPath}/queries/removeQueryResult`, payload: { queryCacheKey } });
    }
  }
}

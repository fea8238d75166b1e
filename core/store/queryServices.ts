import type { Middleware, Reducer } from "@reduxjs/toolkit";
import type { Api, BaseQueryFn, EndpointDefinitions } from "@reduxjs/toolkit/query";
import { letOutcomesArrive } from "./lateOutcomes";
import { onReturn } from "./refreshOnReturn";
import { middlewareManager, reducerManager, store } from "./store";

interface QueryService {
  reducerPath: string;
  reducer: Reducer;
  middleware: Middleware;
  util: Pick<Api<BaseQueryFn, EndpointDefinitions, string, string>["util"], "getMiddlewareState">;
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint states the type of its own argument
  endpoints: Record<string, any>;
}

interface QueryState {
  endpointName: string;
  originalArgs?: unknown;
  error?: { awaitsSession?: true };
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

function* answers() {
  for (const { reducerPath, util, endpoints } of services.values()) {
    const subscriptions = store.dispatch(util.getMiddlewareState());
    for (const [queryCacheKey, query] of Object.entries<QueryState>(store.getState()[reducerPath].queries)) {
      const isUsed = Boolean(subscriptions?.getSubscriptionCount(queryCacheKey));
      yield { reducerPath, queryCacheKey, query, isUsed, endpoint: endpoints[query.endpointName] };
    }
  }
}

/** What no screen uses now is asked for anew by the next one that does, and not taken from memory. */
export function forgetUnusedAnswers(): void {
  for (const { reducerPath, queryCacheKey, isUsed } of answers())
    if (!isUsed)
      store.dispatch({ type: `${reducerPath}/queries/removeQueryResult`, payload: { queryCacheKey } });
}

// What a screen was refused for want of a session comes by itself once there is one.
onReturn(() => {
  for (const { query, isUsed, endpoint } of answers())
    if (isUsed && query.error?.awaitsSession)
      store.dispatch(endpoint.initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
});

import type { Middleware, Reducer } from "@reduxjs/toolkit";
import { middlewareManager, reducerManager, store } from "./store";

type QueryService = { reducerPath: string; reducer: Reducer; middleware: Middleware };

const registered = new Set<string>();

/** Registers a query service's reducer and middleware, once. */
export function registerQueryService({ reducerPath, reducer, middleware }: QueryService) {
  if (registered.has(reducerPath)) return;
  registered.add(reducerPath);
  reducerManager.registerReducer(reducerPath, reducer);
  middlewareManager.registerMiddleware(middleware);
}

/** Drops every answer that the query services keep: they belong to the customer who has just left. */
export function forgetQueryResults() {
  for (const reducerPath of registered) store.dispatch({ type: `${reducerPath}/resetApiState` });
}

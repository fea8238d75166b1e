import type { Middleware, Reducer } from "@reduxjs/toolkit";
import { middlewareManager, reducerManager, store } from "./store";

type QueryService = { reducerPath: string; reducer: Reducer; middleware: Middleware };

const registered = new Set<string>();

/**
 * Registers a query service's reducer and middleware. Dozens of services live side by side, and each would
 * look at every action of the app: here it is shown only its own and those that all services share.
 */
export function registerQueryService({ reducerPath, reducer, middleware }: QueryService) {
  if (registered.has(reducerPath)) return;
  registered.add(reducerPath);
  reducerManager.registerReducer(reducerPath, reducer);
  middlewareManager.registerMiddleware((api) => (next) => {
    const handle = middleware(api)(next);
    return (action) => {
      const type = String((action as { type?: unknown }).type);
      return type.startsWith(`${reducerPath}/`) || type.startsWith("__rtkq/") ? handle(action) : next(action);
    };
  });
}

/** Drops every answer that the query services keep: they belong to the customer who has just left. */
export function forgetQueryResults() {
  for (const reducerPath of registered) store.dispatch({ type: `${reducerPath}/resetApiState` });
}

import type { Middleware, Reducer } from "@reduxjs/toolkit";
import { letOutcomesArrive } from "./lateOutcomes";
import { middlewareManager, reducerManager } from "./store";

type QueryService = { reducerPath: string; reducer: Reducer; middleware: Middleware };

const registered = new Set<string>();

/**
 * Registers a query service whole. Pages from the server build one at each mount: the first of a path stays. It
 * forgets at sign-out, unless it `isKept` because it belongs to the phone; its requests then take `outlivesSession`.
 */
export function registerQueryService(
  { reducerPath, reducer, middleware }: QueryService,
  { isKept = false } = {},
): void {
  if (registered.has(reducerPath)) return;
  registered.add(reducerPath);
  if (isKept) letOutcomesArrive(reducerPath);
  reducerManager.registerReducer(reducerPath, reducer, { isKept });
  middlewareManager.registerMiddleware(middleware);
}

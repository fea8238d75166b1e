import type { Middleware, Reducer } from "@reduxjs/toolkit";
import { middlewareManager, reducerManager } from "./store";

type QueryService = { reducerPath: string; reducer: Reducer; middleware: Middleware };

const registered = new Set<string>();

/** Registers a query service whole. Pages from the server build one at each mount: the first of a path stays. */
export function registerQueryService({ reducerPath, reducer, middleware }: QueryService): void {
  if (registered.has(reducerPath)) return;
  registered.add(reducerPath);
  reducerManager.registerReducer(reducerPath, reducer);
  middlewareManager.registerMiddleware(middleware);
}

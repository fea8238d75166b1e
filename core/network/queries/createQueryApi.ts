import type { Middleware } from "@reduxjs/toolkit";
import { createApi } from "@reduxjs/toolkit/query/react";

/**
 * Builds a query service. Dozens of them live in one store, and each would look at every action: here a service
 * sees only its own and those that all services share.
 */
export const createQueryApi: typeof createApi = (definition) => {
  const api = createApi(definition);
  const middleware: Middleware = api.middleware;
  const isForService = (action: unknown) => {
    const type = (action as { type?: unknown } | undefined)?.type;
    return typeof type === "string" && (type.startsWith(`${api.reducerPath}/`) || type.startsWith("__rtkq/"));
  };
  const selective: Middleware = (store) => (next) => {
    const handle = middleware(store)(next);
    return (action) => (isForService(action) ? handle(action) : next(action));
  };
  return Object.assign(api, { middleware: selective });
};

import type { Middleware, Reducer } from "@reduxjs/toolkit";

/** Store keys that belong to no feature module. */
export function staticReducers(): Record<string, Reducer> {
  return {};
}

/** Query services that screens of several features use before any of them registers the service. */
export function staticMiddleware(): Middleware[] {
  return [];
}

import { logger } from "@quarvel/core/logger";
import { dealtWith } from "@quarvel/core/network";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { isRejectedWithValue, type Middleware, type UnknownAction } from "@reduxjs/toolkit";
import { ErrorHandlingStatus, tryHandleApplicationError } from "./applicationErrors";

const AS_APPLICATION_ERROR = "as application error in error handling middleware";

type QueryServices = Record<string, { queries?: Record<string, { data?: unknown } | undefined> } | undefined>;

/**
 * The success of the same request without new data: the screen that asked shows what it had, and no error of its own.
 * One that has nothing yet hears of a failure. It would wait for good otherwise, without a way to try again.
 */
function asDealtWith(failure: UnknownAction & { meta: object }, state: QueryServices): UnknownAction {
  const [service = ""] = failure.type.split("/");
  const { arg } = failure.meta as { arg: { queryCacheKey: string } };
  const payload = state[service]?.queries?.[arg.queryCacheKey]?.data;
  if (payload === undefined) return { ...failure, payload: dealtWith(failure.payload) };
  return {
    type: `${service}/executeQuery/fulfilled`,
    payload,
    meta: { ...failure.meta, requestStatus: "fulfilled", fulfilledTimeStamp: Date.now() },
  };
}

const toldByThemselves: string[] = [];

/** For services whose screens show the toasts of their failures themselves, above whatever window is in front. */
export function leaveToastsTo(...beginningsOfNames: string[]): void {
  toldByThemselves.push(...beginningsOfNames);
}

export const createErrorHandlingQueryMiddleware =
  (isEnabled: () => boolean): Middleware =>
  (store) =>
  (next) =>
  (action) => {
    if (!isRejectedWithValue(action)) return next(action);
    const { type, payload, meta } = action as {
      type: string;
      payload: { data?: unknown } | undefined;
      meta: { arg?: { type?: string } };
    };
    if (!isEnabled()) {
      logger.debug("error handling FF is false - not trying to handle error", payload, AS_APPLICATION_ERROR);
      return next(action);
    }
    logger.debug("trying to handle error", payload, AS_APPLICATION_ERROR);
    const { status } = tryHandleApplicationError(getErrorStatus(payload), payload?.data, {
      showsOwnToasts: toldByThemselves.some((name) => type.startsWith(name)),
    });
    // A change that failed stays a failure: whoever pressed "Save" must not read that it was saved.
    const isQuery = meta.arg?.type === "query";
    return next(
      status === ErrorHandlingStatus.FULLY_HANDLED && isQuery
        ? asDealtWith(action, store.getState())
        : action,
    );
  };

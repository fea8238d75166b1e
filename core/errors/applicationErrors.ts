import { getScopedDispatch } from "@quarvel/core/store";
import { ActionType } from "@quarvel/core/types";
import { isRecord } from "@quarvel/core/utils/pure";
import type { UnknownAction } from "@reduxjs/toolkit";
import {
  type RedirectActionData,
  setDravielUnsupportedFlowErrorActionData,
  setLoginRedirect,
  setNativeRedirectErrorActionData,
  setShowToastErrorActionData,
  setWebRedirectErrorActionData,
  type ToastActionData,
} from "./errorHandlerSlice";

export const ErrorHandlingStatus = {
  /** Everything is done: the caller shows no error of its own. */
  FULLY_HANDLED: "FULLY_HANDLED",
  NOT_HANDLED: "NOT_HANDLED",
} as const;
export type ErrorHandlingStatus = (typeof ErrorHandlingStatus)[keyof typeof ErrorHandlingStatus];

const toRedirect = (data: unknown): RedirectActionData | undefined =>
  isRecord(data) && typeof data.url === "string" && data.url ? (data as RedirectActionData) : undefined;

const toToast = (data: unknown): ToastActionData | undefined =>
  isRecord(data) && typeof data.title === "string" && data.title ? (data as ToastActionData) : undefined;

const redirectWith =
  (create: (data: RedirectActionData) => UnknownAction) =>
  (data: unknown): UnknownAction | undefined => {
    const redirect = toRedirect(data);
    return redirect && create(redirect);
  };

function showToast(data: unknown): UnknownAction | undefined {
  const toast = toToast(data);
  return toast && setShowToastErrorActionData(toast);
}

/** Whether another sign-in can help: the login stands above this floor, and its answer is handed in. */
let canSignInHelp = () => true;

export function setSignInCheck(check: () => boolean): void {
  canSignInHelp = check;
}

/** What each kind of error asks for. Retries and refreshes are not here: only the caller knows its request. */
const ACTIONS: Partial<Record<ActionType, (data: unknown) => UnknownAction | undefined>> = {
  [ActionType.LOGIN_REDIRECT]: () => (canSignInHelp() ? setLoginRedirect(true) : undefined),
  [ActionType.WEB_REDIRECT]: redirectWith(setWebRedirectErrorActionData),
  [ActionType.NATIVE_REDIRECT]: redirectWith(setNativeRedirectErrorActionData),
  [ActionType.DRAVIEL_UNSUPPORTED_FLOW]: redirectWith(setDravielUnsupportedFlowErrorActionData),
  [ActionType.SHOW_TOAST]: showToast,
  [ActionType.NON_BE_SHOW_TOAST]: showToast,
};

/**
 * Errors that the whole app treats alike carry `{ actionType, data }` in their body, at the top or as `error`.
 * One whose data is missing or misshapen is left to the caller, who then shows an error of its own.
 */
export function tryHandleApplicationError(
  status: number | undefined,
  data: unknown,
): { status: ErrorHandlingStatus } {
  const body = isRecord(data) && isRecord(data.error) ? data.error : data;
  const isFailure = status === undefined || status >= 400;
  const action =
    isFailure && isRecord(body) ? ACTIONS[body.actionType as ActionType]?.(body.data) : undefined;
  if (!action) return { status: ErrorHandlingStatus.NOT_HANDLED };
  getScopedDispatch()(action);
  return { status: ErrorHandlingStatus.FULLY_HANDLED };
}

import { getScopedDispatch } from "@quarvel/core/store";
import { ActionType } from "@quarvel/core/types";
import { isRecord } from "@quarvel/core/utils/pure";
import type { UnknownAction } from "@reduxjs/toolkit";
import {
  type CallCareActionData,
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

function toCallCare(data: unknown): CallCareActionData | undefined {
  if (!isRecord(data) || typeof data.phoneNumber !== "string" || !data.phoneNumber) return undefined;
  // The address beside it is empty, or it would have been followed.
  const { url, ...call } = data;
  return call as CallCareActionData;
}

/** A web page serves such a flow, or else a person does, by phone. */
function leaveUnsupportedFlow(data: unknown): UnknownAction | undefined {
  const way = toRedirect(data) ?? toCallCare(data);
  return way && setDravielUnsupportedFlowErrorActionData(way);
}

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
  [ActionType.DRAVIEL_UNSUPPORTED_FLOW]: leaveUnsupportedFlow,
  [ActionType.SHOW_TOAST]: showToast,
  [ActionType.NON_BE_SHOW_TOAST]: showToast,
};

/** Where `{ actionType, data }` can stand in an error's body. */
function entriesOf(body: unknown): unknown[] {
  if (!isRecord(body)) return [];
  const { actions, error } = body;
  return [body, ...(Array.isArray(actions) ? actions : []), ...entriesOf(error)];
}

const TOASTS: unknown[] = [ActionType.SHOW_TOAST, ActionType.NON_BE_SHOW_TOAST];

/**
 * Errors that the whole app treats alike carry `{ actionType, data }` in their body: in its list of `actions`, of
 * which the first known one counts, at its top, or in its `error`. One whose data is missing or misshapen is left to
 * the caller, who then shows an error of its own. So is a toast, for whoever shows toasts itself.
 */
export function tryHandleApplicationError(
  status: number | undefined,
  data: unknown,
  { showsOwnToasts = false } = {},
): { status: ErrorHandlingStatus } {
  const isFailure = status === undefined || status >= 400;
  for (const entry of isFailure ? entriesOf(data) : []) {
    if (!isRecord(entry) || (showsOwnToasts && TOASTS.includes(entry.actionType))) continue;
    const action = ACTIONS[entry.actionType as ActionType]?.(entry.data);
    if (!action) continue;
    getScopedDispatch()(action);
    return { status: ErrorHandlingStatus.FULLY_HANDLED };
  }
  return { status: ErrorHandlingStatus.NOT_HANDLED };
}

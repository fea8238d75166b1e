/*
 * Describes and sends what analytics learns of the account lock: the pages of the flow, the clicks
 * between them and the outcome of a submit. Submit events start as templates without a final
 * outcome, and the helpers spread them into new objects, so a shared template is never altered.
 * Page addresses are virtual paths that urlOf makes from a step's name.
 */
import {
  AnalyticsManager,
  type FormResponse,
  type LinkClick,
  LinkPosition,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";
import { type AccountLock, verbOf } from "./lock";

const urlOf = (page: string) => `/myquarvelapp/virtual/wireless/accountlock/${page}`;

/** The intro let the customer in. The blank in the code is the collection service's. */
export const successSubmitEvent: FormResponse = {
  eventCode: "myQuarvel_Native_AccountLock_EnterAccountLockInformational _Submit",
  linkDestinationUrl: urlOf("informational"),
  linkName: "Wireless Account Lock",
  linkPosition: LinkPosition.BODY,
  statusCode: "0",
  successFlag: 1,
};

/**
 * The statusCode copied here is still "0", until sendAnalyticsFormResponse writes another over it.
 */
export const failureSubmitEvent: FormResponse = { ...successSubmitEvent, successFlag: 0 };

const CHANGE_NAMES = { lock: "Lock", unlock: "Unlock" };

/**
 * For a lock the link name is "Lock account" and the code contains "LockAccount"; an empty entry
 * point is left out.
 */
export function changeSubmitEvent(change: AccountLock, entrypointLocation?: string): FormResponse {
  const name = CHANGE_NAMES[verbOf(change)];
  return {
    eventCode: `myQuarvel_Native_AccountLock_${name}Account_Submit`,
    linkDestinationUrl: urlOf("confirm"),
    linkName: `${name} account`,
    linkPosition: LinkPosition.BODY,
    optionalData: entrypointLocation ? { entrypointLocation } : {},
  };
}

/**
 * The outcome is written after the spread and so wins over the event's own. A success ignores the
 * error arguments, and a failure without a code counts as "500".
 */
export function sendAnalyticsFormResponse(
  isSuccess: boolean,
  event: FormResponse,
  errorStatusCode = "500",
  errorMessage?: string,
): void {
  AnalyticsManager.sendRNFormResponse({
    ...event,
    statusCode: isSuccess ? "0" : errorStatusCode,
    successFlag: isSuccess ? 1 : 0,
    optionalData: { ...event.optionalData, statusMessage: isSuccess ? "SUCCESS" : errorMessage },
  });
}

export const addDeviceCtnToAnalyticsFormResponse = (
  event: FormResponse,
  deviceCTN: string,
): FormResponse => ({
  ...event,
  optionalData: { ...event.optionalData, deviceCTN },
});

/**
 * The keys are also the last part of the reported paths, so renaming one changes the address:
 * "terms" ends in accountlock/terms.
 */
const STEP_NAMES = {
  informational: "Account Lock Informational",
  accounts: "Account Lock Account Selection",
  confirm: "Account Lock Confirmation",
  terms: "Account Lock Terms",
};
export type FlowStep = keyof typeof STEP_NAMES;

export const clickTo = (step: FlowStep, linkName: string): LinkClick => ({
  linkName,
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: urlOf(step),
});

export const cancelClick: LinkClick = {
  linkName: "Cancel",
  linkPosition: LinkPosition.HEADER,
  linkDestinationUrl: urlOf("exit"),
};

export function useStepReport(step: FlowStep): void {
  useReportPageOnFocus(() =>
    AnalyticsManager.sendRNPageLoad({
      friendlyPageName: STEP_NAMES[step],
      locationUrl: urlOf(step),
      pageFunction: "Account Management",
      lineOfBusiness: "Wireless",
      flowCode: "NA",
    }),
  );
}

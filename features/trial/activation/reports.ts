import { AnalyticsManager, type SystemEvent } from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import type { TrialActivationRequest } from "./records";
import { activationAnalyticsFormResponseSelector } from "./state";

interface RegistrationOutcome {
  request: TrialActivationRequest;
  isSuccess: boolean;
  errorCode?: string;
  linkName?: string;
}

/** Tells how a registration went, if its page said how to report it. */
export function sendAnalyticsFormResponse(outcome: RegistrationOutcome): void {
  const { request, isSuccess, errorCode = "", linkName } = outcome;
  const template = getAppSelector(activationAnalyticsFormResponseSelector);
  if (!template) return;
  AnalyticsManager.sendRNFormResponse({
    ...template,
    linkName: linkName ?? template.linkName,
    statusCode: isSuccess ? "0" : `TRYQUARVEL_${errorCode}`,
    successFlag: isSuccess ? 1 : 0,
    optionalData: {
      statusMessage: isSuccess ? "Success" : "Failure",
      contactEmail: request.email,
      contactPhone: request.phoneNumber.replaceAll(".", ""),
    },
  });
}

export function sendAnalyticsSystemEvent(isSuccess: boolean, template?: SystemEvent): void {
  if (!template) return;
  AnalyticsManager.sendRNSystemEvent({
    ...template,
    // The collection service knows the code in this spelling.
    statusCode: isSuccess ? "0" : "TRYQUARVEL_INSTALATION_E500",
    successFlag: isSuccess ? 1 : 0,
  });
}

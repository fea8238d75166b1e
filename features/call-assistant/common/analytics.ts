/*
 * Builds the analytics records for the assistant's pages and changes. A change's outcome is laid
 * over the template that came with it, and reportOutcome sends the result.
 */
import { AnalyticsManager, type FormResponse, type SystemEvent } from "@quarvel/core/analytics";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import type { FormTemplate } from "./records";

export const DEFAULT_SUCCESS_STATUS_CODE = "0";

/** A page of the assistant could not be loaded. */
export const personalAssistantSystemEventData = (statusCode = DEFAULT_SUCCESS_STATUS_CODE): SystemEvent => ({
  eventCode: "myQuarvel_Native_System_Generic_Error_Display",
  statusCode,
  successFlag: 0,
});

interface Outcome {
  isSuccess: boolean;
  analyticsData?: FormTemplate;
  error?: unknown;
  eventCode?: string;
}

export function buildPersonalAssistantFormResponseAnalytics(outcome: Outcome): FormResponse {
  const { isSuccess, analyticsData = {}, error, eventCode } = outcome;
  // Missing link fields become empty strings, so the response has them even without a template.
  const { linkDestinationUrl = "", linkName = "", linkPosition = "" } = analyticsData;
  return {
    linkDestinationUrl,
    linkName,
    linkPosition,
    statusCode: isSuccess ? DEFAULT_SUCCESS_STATUS_CODE : getErrorStatus(error)?.toString(),
    successFlag: isSuccess ? 1 : 0,
    eventCode: eventCode || analyticsData.eventCode || "",
  };
}

/** Tells how a change ended. The back end sends no template for what it does not want to know. */
export function reportOutcome(template: FormTemplate | undefined, error?: unknown): void {
  if (!template) return;
  // Success is read from the error alone: leaving it out reports success with status "0".
  const response = buildPersonalAssistantFormResponseAnalytics({
    isSuccess: !error,
    analyticsData: template,
    error,
  });
  // The response is spread last, so its values win over the template's. A failure without a status
  // is sent with an empty one.
  AnalyticsManager.sendRNFormResponse({ ...template, ...response, statusCode: response.statusCode ?? "" });
}

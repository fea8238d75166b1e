/*
 * Reports how sending a form went, taking a missing `error` for success.
 */
import { AnalyticsManager, type FormResponse } from "@quarvel/core/analytics";

export function sendFormResponse(
  data: FormResponse,
  linkName: string,
  linkDestinationUrl: string,
  error?: { message?: string },
): void {
  // `data` is spread first, so the fields below win over its own. An error without a message gives
  // flag 0 and code "-1".
  AnalyticsManager.sendRNFormResponse({
    ...data,
    linkName,
    linkDestinationUrl,
    successFlag: error ? 0 : 1,
    statusCode: error ? (error.message ?? "-1") : "0",
    optionalData: { statusMessage: error ? error.message : "SUCCESS" },
  });
}

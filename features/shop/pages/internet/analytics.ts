/*
 * Sends the analytics for the answer to an availability check.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { InternetContentData } from "../shopCards";

/** Reports how an availability check ended. The server's event code says as which kind of event. */
export function sendContentCardAnalytics(
  data: InternetContentData | undefined,
  isError = false,
  sendPageLoad?: () => void,
): void {
  const submit = data?.shopInternetAnalyticsData?.submitEventData;
  const { linkDestinationUrl = "", linkName = "", linkPosition = "", optionalData } = submit ?? {};
  const eventCode = optionalData?.eventCode;
  // The status code is a string and the flag a number: success gives "0" and 1, failure "-1" and
  // 0.
  const outcome = { statusCode: isError ? "-1" : "0", successFlag: isError ? 0 : 1, optionalData };

  // With another code, or without data, nothing is sent. The page load follows the form response
  // only, failed or not.
  if (eventCode === "myQuarvel_System_Check_Avail_Response") {
    AnalyticsManager.sendRNSystemEvent({ ...outcome, eventCode });
  } else if (eventCode === "myQuarvel_Check_Avail_Submit") {
    AnalyticsManager.sendRNFormResponse({
      linkDestinationUrl,
      linkName,
      linkPosition,
      ...outcome,
      eventCode,
    });
    sendPageLoad?.();
  }
}

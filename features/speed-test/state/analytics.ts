/*
 * Builds and sends the speed test's reports. A click made by speedTestClick is merged into a
 * success or failure response, and sendOutcome then picks the channel by whether that click is
 * there. Page loads go their own way, through a hook that reports when the page gains focus.
 */
import {
  AnalyticsManager,
  type FormResponse,
  type LinkClick,
  LinkPosition,
  type OptionalData,
  type SystemEvent,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";

const eventCode = "myQuarvel_SpeedTest_Submit";

export const successFormResponse = {
  statusCode: "0",
  successFlag: 1,
  eventCode,
  optionalData: { statusMessage: "Success" },
};

export const failFormResponse = { statusCode: "-1", successFlag: 0, eventCode };

export const SpeedTestErrorCodes = {
  INTERNET_SPEED_TEST_ERROR: "INTERNET_SPEED_TEST_ERROR",
  DEVICE_SPEED_TEST_ERROR: "DEVICE_SPEED_TEST_ERROR",
} as const;

/**
 * The fixed success fields override any of the same name in the click. Optional data is merged one
 * level deeper, so a flag of 1 joins the message "Success" instead of replacing it.
 */
export const createSuccessFormResponse = (
  linkClick: LinkClick | undefined,
  optionalData: OptionalData,
): FormResponse => ({
  ...linkClick,
  ...successFormResponse,
  optionalData: { ...successFormResponse.optionalData, ...optionalData },
});

/**
 * The error code becomes the status message, unless the optional data brings a statusMessage of
 * its own, which is spread later and wins.
 */
export const createFailFormResponse = (
  errorCode: keyof typeof SpeedTestErrorCodes,
  linkClick: LinkClick | undefined,
  optionalData: OptionalData,
): FormResponse => ({
  ...linkClick,
  ...failFormResponse,
  optionalData: { statusMessage: errorCode, ...optionalData },
});

/** A form response when a control started the test, else a system event. */
export function sendOutcome(outcome: LinkClick & SystemEvent): void {
  // A missing or empty linkName counts as no click.
  if (outcome.linkName) AnalyticsManager.sendRNFormResponse(outcome);
  else AnalyticsManager.sendRNSystemEvent(outcome);
}

/**
 * Clicks and page loads share this path, so "device" gives /myquarvelapp/virtual/speedtest/device
 * in both.
 */
const pageUrl = (page: string) => `/myquarvelapp/virtual/speedtest/${page}`;

export const speedTestClick = (linkName: string, page: string): LinkClick => ({
  linkName,
  linkPosition: LinkPosition.BODY,
  linkDestinationUrl: pageUrl(page),
});

export function useSpeedTestPageLoad(friendlyPageName: string, page: string): void {
  useReportPageOnFocus(() =>
    AnalyticsManager.sendRNPageLoad({
      friendlyPageName,
      locationUrl: pageUrl(page),
      pageFunction: "Support",
      lineOfBusiness: "Crossproduct",
      flowCode: "NA",
    }),
  );
}

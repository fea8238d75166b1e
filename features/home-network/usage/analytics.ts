/*
 * Shapes and sends the analytics of the usage pages: page loads, link clicks and the form response
 * for a saved span. Most reports pass through `sendClick`, which has `clickOf` build the click and
 * then sends it. Where a report concerns a usage page, `pageOf` chooses between the device's page
 * and the home's by a single flag.
 */
import { AnalyticsManager, type LinkClick, LinkPosition } from "@quarvel/core/analytics";
import { Tempo } from "@quarvel/core/utils/pure";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import type { RangeUsage, UsageDateRange } from "@quarvel/features/home-network/usage-data";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";

const ANALYTICS_FOCUS_BAN_KEY = "user.focusBan";
const ANALYTICS_TIME_RANGE_SAVE_EVENT_CODE = "myQuarvel_Native_Support_Date_Duration_Submit";
const ANALYTICS_DEVICE_NAME = "Device Name Tapped";

const { DEVICE_DETAILS, MY_DEVICES } = InternetStackScreenName;

const pageOf = (isDevice: boolean) =>
  isDevice ? domivoAnalytics.DEVICE_USAGE_DETAILS : domivoAnalytics.RG_USAGE_DETAILS;

export const usagePageUrl = (isDevice: boolean) => domivoAnalytics.getDomivoPageUrl(pageOf(isDevice));

/**
 * Builds without sending, so that `backToDevice` can share it with `sendClick`.
 */
const clickOf = (linkName?: string, linkDestinationUrl?: string): LinkClick => ({
  linkName,
  linkDestinationUrl,
  linkPosition: LinkPosition.BODY,
});

const sendClick = (linkName?: string, linkDestinationUrl?: string) =>
  AnalyticsManager.sendRNLinkClick(clickOf(linkName, linkDestinationUrl));

/**
 * The account is read at the moment of the report, so a change of account since the module was
 * loaded is taken into account.
 */
export function sendPageLoadAnalytics(isDevice: boolean): void {
  domivoAnalytics.sendPageLoadAnalytics(pageOf(isDevice), {
    [ANALYTICS_FOCUS_BAN_KEY]: getAccountInfo().accountBan,
  });
}

export const reportUsageOpened = (isDevice: boolean) =>
  sendClick("See usage details", usagePageUrl(isDevice));

/**
 * Name and address both come from the same screen name and so cannot drift apart.
 */
export const reportDeviceOpened = () =>
  sendClick(
    domivoAnalytics.getDomivoFriendlyName(DEVICE_DETAILS),
    domivoAnalytics.getDomivoPageUrl(DEVICE_DETAILS),
  );

/**
 * The flag is fixed: the tap is reported with the home's usage page, not the device's.
 */
export const reportDeviceNameTapped = () => sendClick(ANALYTICS_DEVICE_NAME, usagePageUrl(false));

export const reportShowAllDevices = () =>
  sendClick("Show all devices", domivoAnalytics.getDomivoPageUrl(MY_DEVICES));

/**
 * Returns the click unsent, unlike the reports around it; calling it alone reports nothing.
 */
export const backToDevice = () => clickOf("Back_Arrow", domivoAnalytics.getDomivoPageUrl(DEVICE_DETAILS));

/**
 * The link name is the moment that the tooltip stands for, as fine as the chart's step: "Mar 05 3
 * PM" for hours, "Mar 05" for days.
 */
export const reportTooltip = (time: number, step: RangeUsage["step"], isDevice: boolean) =>
  sendClick(Tempo(time).format(step === "hour" ? "MMM DD h A" : "MMM DD"), usagePageUrl(isDevice));

/**
 * The link name reads like "Mon 03/03-Wed 03/05". If the span ends today, the word for today
 * stands in place of the last date, since that is what the day entry holds, and the names of the
 * days are in the language that the entries were built with.
 */
export function reportSpanSaved({ startDate, endDate }: UsageDateRange, isDevice: boolean): void {
  AnalyticsManager.sendRNFormResponse({
    linkDestinationUrl: usagePageUrl(isDevice),
    linkName: `${startDate.dayAbbr} ${startDate.date}-${endDate.dayAbbr} ${endDate.date}`,
    linkPosition: LinkPosition.BODY,
    // Not the "0" of other successes: the reports of this event count on "1".
    statusCode: "1",
    successFlag: 1,
    eventCode: ANALYTICS_TIME_RANGE_SAVE_EVENT_CODE,
  });
}

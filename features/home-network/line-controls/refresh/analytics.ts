/*
 * Reports the refresh flow's page views, link clicks and submits. Each page has one key, from
 * which its URL and its friendly name are built, so the three kinds of report describe a page
 * alike. The screens choose the key and call the senders; nothing is kept between calls.
 */
import { analyticsHandler, getPageUrl, LinkPosition, PageName, supportModel } from "@quarvel/core/analytics";

export const WirelessStackScreenName = {
  REFRESH_CONNECTION_START: "wirelessRefreshStart",
  REFRESH_CONNECTION_PROCESS: "wirelessRefreshProcess",
  REFRESH_CONNECTION_RESULT: "wirelessRefreshResult",
  REFRESH_CONNECTION_RESULT_FAIL: "wirelessRefreshResultFail",
  REFRESH_CONNECTION_ERROR: "wirelessRefreshError",
  REFRESH_CONNECTION_EXIT_ATTEMPT: "wirelessRefreshExitAttempt",
} as const;
const Keys = WirelessStackScreenName;

/**
 * Each key gives the tail of a URL and a part of a name. The failed result, for example, becomes
 * ".../refreshconnection/result/fail" and "... Refresh Connection Result Fail Pg".
 */
const PAGES = {
  [Keys.REFRESH_CONNECTION_START]: { path: "start", name: "Start" },
  [Keys.REFRESH_CONNECTION_PROCESS]: { path: "process", name: "Process" },
  [Keys.REFRESH_CONNECTION_EXIT_ATTEMPT]: { path: "exit/modal", name: "Exit Modal" },
  [Keys.REFRESH_CONNECTION_ERROR]: { path: "error", name: "Error" },
  [Keys.REFRESH_CONNECTION_RESULT]: { path: "result", name: "Result" },
  [Keys.REFRESH_CONNECTION_RESULT_FAIL]: { path: "result/fail", name: "Result Fail" },
};
/**
 * Derived from the table, so a page without an entry there cannot be reported.
 */
export type RefreshPage = keyof typeof PAGES;

const getSupportWirelessPageUrl = (page: RefreshPage) =>
  `/myquarvelapp/virtual/support/wireless/refreshconnection/${PAGES[page].path}`;

const getSupportWirelessFriendlyName = (page: RefreshPage) =>
  `myQuarvel Native Support Wireless Refresh Connection ${PAGES[page].name} Pg`;

function describe(page: RefreshPage) {
  const pageName = getSupportWirelessFriendlyName(page);
  const url = getSupportWirelessPageUrl(page);
  return { pageName, url, model: supportModel({ pageName, url }) };
}

export function sendWirelessAnalytics(page: RefreshPage): void {
  const { pageName, url, model } = describe(page);
  analyticsHandler.pageLoad({}, pageName, url, undefined, model);
}

/**
 * The target is where the press leads, and the page is where it happened. The link name defaults
 * to that of the close button, so other buttons must pass their own.
 */
export function wirelessRefreshButtonAnalytics(
  target: RefreshPage | typeof PageName.DEVICE_DETAILS_PAGE,
  page: RefreshPage,
  linkPosition: LinkPosition,
  linkName = "Close_X",
): void {
  // The details page lies outside this flow and has no entry in PAGES, so its address comes from
  // the shared lookup.
  const linkDestinationUrl =
    target === PageName.DEVICE_DETAILS_PAGE ? getPageUrl(target) : getSupportWirelessPageUrl(target);
  analyticsHandler.trackLinkClick({ linkName, linkPosition }, { linkDestinationUrl }, describe(page).model);
}

/** A submit of the start screen's button, with the page of the outcome as its destination. */
export function sendRefreshSubmit(outcome: RefreshPage, linkName = ""): void {
  const { pageName, url, model } = describe(Keys.REFRESH_CONNECTION_START);
  // Only the success page counts as success. A probable refresh comes in under the error page, and
  // so is sent as "-1" and "0".
  const status =
    outcome === Keys.REFRESH_CONNECTION_RESULT
      ? { statusCode: "0", successFlag: "1" }
      : { statusCode: "-1", successFlag: "0" };
  analyticsHandler.trackSubmitEvent(
    { linkPosition: LinkPosition.BODY, linkName },
    { linkDestinationUrl: getSupportWirelessPageUrl(outcome), ...status },
    pageName,
    url,
    "",
    "myQuarvel_WirelessDeviceConnection_Refresh_Submit",
    model,
  );
}

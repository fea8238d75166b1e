/*
 * Reports the page loads, link clicks and submit of the web speed test. All of them take the
 * page's details from one helper keyed by screen name, so a page is described alike wherever it is
 * reported.
 */
import { analyticsHandler, LinkPosition, supportModel } from "@quarvel/core/analytics";
import { getDomivoFriendlyName, getDomivoPageUrl } from "@quarvel/features/home-network/analytics";
import { DomivoStack } from "@quarvel/features/home-network/names";

const eventCode = "myQuarvel_SpeedTest_Submit";

function pageOf(key: string) {
  const page = { pageName: getDomivoFriendlyName(key), url: getDomivoPageUrl(key) };
  return { ...page, model: supportModel(page) };
}

export function reportPage(key: string) {
  const { pageName, url, model } = pageOf(key);
  analyticsHandler.pageLoad({}, pageName, url, undefined, model);
}

/**
 * Both keys are screen names: "to" gives the destination's address, "from" the model of the page
 * that was clicked.
 */
export function reportClick(linkPosition: string, linkName: string | undefined, to: string, from: string) {
  analyticsHandler.trackLinkClick(
    { linkPosition, linkName },
    { linkDestinationUrl: getDomivoPageUrl(to) },
    pageOf(from).model,
  );
}

/**
 * The submit is booked on the start page, whichever page calls. The two flags run opposite:
 * success sends status "0" with flag "1".
 */
export function sendTrackSubmitEvent(isSuccess: boolean) {
  const { pageName, url, model } = pageOf(DomivoStack.START_SPEED_TEST);
  const data = {
    linkDestinationUrl: getDomivoPageUrl(DomivoStack.SPEED_TEST),
    eventCode,
    linkType: "Button",
    statusCode: isSuccess ? "0" : "1",
    successFlag: isSuccess ? "1" : "0",
  };
  analyticsHandler.trackSubmitEvent(
    { linkPosition: LinkPosition.BODY, linkName: "Start" },
    data,
    pageName,
    url,
    "",
    eventCode,
    model,
  );
}

/*
 * Sends the page loads, link clicks and form responses of pages and links known by an id of the
 * page map. The map supplies friendly names, default addresses and event codes, while callers pass
 * link names and destinations as they should be sent. Success and failure share one form response
 * call and differ in the status pair and the event code.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  LineOfBusinessValues,
  LinkPosition,
  type OptionalData,
  PageFunctionCategoryName,
} from "@quarvel/core/analytics";
import { SuccessFlag } from "@quarvel/features/home-network/names";
import { getEventCode, getFriendlyName, getPageUrl } from "./pageMap";

/**
 * The code and the flag must agree, so both senders below spread this pair instead of setting the
 * fields themselves.
 */
export const formResponseStatus = (isSuccess: boolean) =>
  isSuccess
    ? { statusCode: "0", successFlag: SuccessFlag.Success }
    : { statusCode: "-1", successFlag: SuccessFlag.Failure };

/** A notice of a wireless line's cards names its own address: that of `getAlertPageURL`. */
export function sendPageLoadAnalytics(id: string, extra: OptionalData = {}, locationUrl = getPageUrl(id)) {
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: getFriendlyName(id),
    locationUrl,
    pageFunction: PageFunctionCategoryName.SUPPORT,
    lineOfBusiness: LineOfBusinessValues.GENERAL,
    flowCode: FlowCodeValues.CASPERY,
    optionalData: extra,
  });
}

export function sendLinkClickAnalytics(
  linkName: string | undefined,
  linkDestinationUrl: string,
  linkPosition: string = LinkPosition.BODY,
) {
  AnalyticsManager.sendRNLinkClick({ linkName, linkDestinationUrl, linkPosition });
}

/** A step has succeeded; `id` is the page or link whose event code it has. */
export function sendEventAnalytics(
  linkName: string | undefined,
  linkDestinationUrl: string,
  id: string,
  linkPosition: string = LinkPosition.BODY,
  extra?: OptionalData,
) {
  AnalyticsManager.sendRNFormResponse({
    linkName,
    linkDestinationUrl,
    linkPosition,
    ...formResponseStatus(true),
    eventCode: getEventCode(id),
    optionalData: extra,
  });
}

export function sendErrorEventAnalytics(
  linkName: string | undefined,
  linkDestinationUrl: string,
  linkPosition: string = LinkPosition.BODY,
) {
  // "Error" has no entry in the page map, so each failure goes out with the built code
  // "myQuarvel_SupportInternet_Error_Submit", whatever the link.
  AnalyticsManager.sendRNFormResponse({
    linkName,
    linkDestinationUrl,
    linkPosition,
    ...formResponseStatus(false),
    eventCode: getEventCode("Error"),
  });
}

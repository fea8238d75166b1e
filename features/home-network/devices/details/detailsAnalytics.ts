/*
 * Builds the page views and link clicks that the device details report for one account. Both page
 * views carry that account, while the clicks are the same for every account.
 */
import {
  FlowCodeValues,
  LineOfBusiness,
  type LinkClick,
  LinkPosition,
  PageFunctionCategoryName,
  type PageLoad,
} from "@quarvel/core/analytics";

const DETAILS_URL = "/myquarvelapp/virtual/services/internet/connecteddevice/details";
const PAUSE_URL = "/myquarvelapp/virtual/services/internet/connecteddevice/pauseconnection/modal";

/**
 * A click leads to the details page unless told otherwise; only opening the pause sheet names
 * another destination. Checking with satisfies keeps the inferred type, so linkName is known to be
 * a string where the duration is put into it.
 */
const click = (linkName: string, linkDestinationUrl = DETAILS_URL) =>
  ({ linkName, linkDestinationUrl, linkPosition: LinkPosition.BODY }) satisfies LinkClick;

export function buildDeviceDetailsPageAnalytics(focusBan: string) {
  const page = (locationUrl: string, friendlyPageName: string): PageLoad => ({
    locationUrl,
    friendlyPageName,
    pageFunction: PageFunctionCategoryName.SERVICE,
    lineOfBusiness: LineOfBusiness.WIRELESS,
    flowCode: FlowCodeValues.CASPERY,
    optionalData: { "user.focusBan": focusBan },
  });
  return {
    pageLoad: page(DETAILS_URL, "myQuarvel Native Services Internet Connected Device Details Pg"),
    resume: click("Resume"),
    pause: {
      linkClick: click("Pause connection", PAUSE_URL),
      pageLoad: page(
        PAUSE_URL,
        "myQuarvel Native Services Internet Connected Device Pause Connection Modal Pg",
      ),
      /** "[X]" stands for the chosen duration. */
      durationClick: click("Pause_[X]"),
      closeClick: click("Close_X"),
    },
    prioritize: click("Prioritize"),
    deprioritize: click("Deprioritize"),
    block: click("Block"),
    unblock: click("Unblock"),
  };
}

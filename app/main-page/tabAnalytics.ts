/*
 * Sends analytics a link click when a tab is pressed or comes to the front. The route name is
 * looked up in a table for its analytics name, and that name picks the destination URL.
 */
import { AnalyticsManager, LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import {
  linkDestinationUrlMap,
  tabNameToAnalyticsMap,
  vovovavazTabNameToAnalyticsMap,
  zidaruduTabNameToAnalyticsMap,
} from "./tabTables";

/** Reports a tab press of the app's own tab bar. */
export function reportTabPress(tabName: string): void {
  sendTabLinkClick(linkNames(vovovavazTabNameToAnalyticsMap)[tabName]);
}

/** Reports that another tab of the standard tab bar has come to the front. */
export function reportTabFocus(tabName: string): void {
  sendTabLinkClick(linkNames(tabNameToAnalyticsMap)[tabName]);
}

/**
 * With the flag on, presses and focus share one table and olderNames is ignored.
 */
function linkNames(olderNames: Record<string, string>) {
  const isHomeDomain = featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN");
  return isHomeDomain ? zidaruduTabNameToAnalyticsMap : olderNames;
}

function sendTabLinkClick(linkName: string | undefined): void {
  // A tab that is not in the table has no linkName; its click is still sent, with an empty URL.
  const click = AnalyticsManager.getDataWithSlidAlias({
    linkName,
    linkPosition: LinkPosition.TAB_NAV,
    linkDestinationUrl: (linkName && linkDestinationUrlMap[linkName]) || "",
    optionalData: {
      "page.location.url": PageUrl[PageName.TAB_NAV],
      "page.pageInfo.friendlyPageName": PageName.TAB_NAV,
    },
  });
  AnalyticsManager.sendRNLinkClick(click);
}

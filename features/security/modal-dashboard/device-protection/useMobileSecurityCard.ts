/*
 * Handles the presses on the mobile security card: each handler reports to analytics and then
 * opens or closes the plan information window, or leads to a web page. Labels are read from the
 * store at the moment of the press, so the hook itself does not subscribe to them. The only state
 * kept is shouldOpenModal, which the caller uses to show the window.
 */
import {
  analyticsHandler,
  getFriendlyName,
  getPageUrl,
  LinkPosition,
  PageName,
} from "@quarvel/core/analytics";
import { appConfig, settings } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import { impressionViewData } from "@quarvel/features/security/call-blocking";
import {
  msdbModel,
  msdbPlanInformationModal,
  selectMsdbLabels,
  selectSecurityDashboardIndex,
} from "@quarvel/features/security/state";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { useState } from "react";

const pageOf = (name: string) => ({ pageName: getFriendlyName(name), url: getPageUrl(name) });

function reportLink(linkName = "", linkDestinationUrl = ""): void {
  analyticsHandler.trackLinkClick(
    { linkPosition: LinkPosition.BODY, linkName },
    { linkDestinationUrl },
    msdbModel(pageOf(PageName.MSDB_PAGE)),
  );
}

/** The vendor's own pages need the browser in which the customer is signed in there. */
export async function onPressNavigateToWebPage(url: string): Promise<void> {
  // A path such as "/plans" gets the base address in front, so the domain is looked for in the
  // full address. Lower case serves the comparison alone; the address is opened as it came.
  const address = url.startsWith("/") ? `${appConfig.brenlowBaseUrl}${url}` : url;
  if (!address.toLowerCase().includes(settings.vexlonDomain)) urlNavigationHandler.navigateToURL(address);
  else await openOutside(address);
}

/** What the card's presses do. */
export function useMobileSecurityCard() {
  const [shouldOpenModal, setShouldOpenModal] = useState(false);
  return {
    shouldOpenModal,

    learnMoreLink() {
      const { learnMoreCTALabel } = getAppSelector(selectMsdbLabels);
      reportLink(learnMoreCTALabel, getPageUrl(PageName.MSDB_PLAN_INFORMATION_MODAL));
      setShouldOpenModal(true);
    },

    openWebView(url: string) {
      reportLink(getAppSelector(selectMsdbLabels).buttonWithIconText, url);
      void onPressNavigateToWebPage(url);
    },

    // Closing sends two reports: the "Cancel" press in the name of the plan window, then a page
    // load for the dashboard, which comes into view again without being loaded anew.
    closeModal() {
      analyticsHandler.trackLinkClick(
        { linkPosition: LinkPosition.BODY, linkName: "Cancel" },
        { linkDestinationUrl: getPageUrl(PageName.MSDB_PAGE) ?? "" },
        msdbPlanInformationModal(pageOf(PageName.MSDB_PLAN_INFORMATION_MODAL)),
      );
      const position = getAppSelector(selectSecurityDashboardIndex);
      analyticsHandler.pageLoad(
        impressionViewData(0, position, { "page.category.pageFunction": "Service" }),
        PageName.MSDB_PAGE,
        undefined,
        undefined,
        msdbModel({ pageName: PageName.MSDB_PAGE }),
      );
      setShouldOpenModal(false);
    },
  };
}

import { AnalyticsManager, getPageUrl, LinkPosition, PageName } from "@quarvel/core/analytics";
import { trial } from "@quarvel/frame/login/trial";

/** The link name is the text of the pressed button. */
export function sendSignInLinkClick(linkName: string) {
  const pageUrl = getPageUrl(PageName.SIGN_IN) ?? "";
  sendClick(linkName, pageUrl, { pageName: PageName.LOGIN, pageUrl });
}

export function sendSignUpLinkClick(linkName: string) {
  const pageUrl = getPageUrl(PageName.TAB_NAV) ?? "";
  sendClick(linkName, getPageUrl(PageName.SHOP) ?? "", { pageName: PageName.TAB_NAV, pageUrl });
}

export function sendGotoDashboardLinkClick(linkName: string) {
  const { dashboardPageUrl, flowCode } = trial();
  const pageUrl = getPageUrl(PageName.SIGN_IN) ?? "";
  sendClick(linkName, dashboardPageUrl, { pageName: PageName.LOGIN, pageUrl, flowCode });
}

function sendClick(linkName: string, linkDestinationUrl: string, optionalData: Record<string, string>) {
  AnalyticsManager.sendRNLinkClick({
    linkName,
    linkPosition: LinkPosition.BODY,
    linkDestinationUrl,
    optionalData,
  });
}

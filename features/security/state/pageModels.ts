/*
 * Builds the analytics data for the security pages. The page models share one builder and differ
 * in their page group; the settings sheet wraps such a model as its page visit and adds the choice
 * made.
 */
import type { ButtonAnalytics, PageModel } from "@quarvel/core/analytics";
import { PageName } from "@quarvel/core/analytics";
import type { RingmoatSettingsToggleId, RingmoatToggle } from "@quarvel/features/security/names";

interface Page {
  pageName?: string;
  url?: string;
}

/**
 * Without a `url`, or with an empty one, its key is left out altogether, whereas the page name's
 * key stays even when undefined.
 */
const modelOf = ({ pageName, url }: Page, pageGroup: string): PageModel => ({
  "page.pageInfo.friendlyPageName": pageName,
  ...(url && { "page.location.url": url }),
  optionalData: {
    "page.category.pageFunction": "Service",
    "page.category.pageGroup": pageGroup,
    "page.category.pageOwnership": "Consumer",
    "page.pageInfo.lineOfBusiness": "Wireless",
    "page.pageInfo.flowCode": "NA",
  },
});

export const msdbModel = (page: Page) => modelOf(page, "Mobile Security");
export const safeguardModel = (page: Page) => modelOf(page, "Account Lock");
export const msdbPlanInformationModal = (page: Page) => modelOf(page, "Mobile Security Plans");

/** The sheet in which a line's calls are set, with the kind of calls that was changed. */
export function manageSecurityRingmoatSettingsModal(
  toggle?: RingmoatToggle,
  toggleId?: RingmoatSettingsToggleId,
): ButtonAnalytics {
  const pageVisit = modelOf({ pageName: PageName.MSDB_RINGMOAT_MODAL }, "Mobile Security");
  // Without a toggle this is undefined, and spreading that adds no keys, so a `toggleId` alone is
  // not reported.
  const choice = toggle && { ringmoatSetting: toggleId, ringmoatAction: toggle.action };
  // The page's optional data stands inside the visit and beside it; the choice is added only to
  // the outer copy.
  return { pageVisit, optionalData: { ...pageVisit.optionalData, ...choice } };
}

/*
 * Reports page views of the broadband flow and builds the page descriptions that its other reports
 * share. On a navigation change, the current route is compared with routeNameRef, which remembers
 * the last one. Only a newly entered screen that does not report itself leads to a page load, and
 * the route is then stored for the next change.
 */
import {
  analyticsHandler,
  FriendlyName,
  getFriendlyName,
  getPageUrl,
  LinkPosition,
  type OptionalData,
  PageFunctionCategoryName,
  type PageLoad,
  type PageModel,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation, routeNameRef } from "@quarvel/frame/navigation/root";

export const wbbPageLoadOptionalData = { "page.attributes.productType": "Wireless Broadband" };

/** What the flow's sales pages have in common. */
export const wbbModal = (pageName: string, url: string): PageModel => ({
  "page.pageInfo.friendlyPageName": pageName,
  "page.location.url": url,
  optionalData: {
    "page.category.pageGroup": "Sales",
    "page.pageInfo.lineOfBusiness": "BroadBand",
    "page.pageInfo.flowCode": "DSMIG",
    "page.category.pageFunction": PageFunctionCategoryName.SALES,
    "page.category.pageOwnership": "Consumer",
  },
});

/**
 * The caller's optional data is spread last, so it can replace the product type as well as add to
 * it.
 */
export const getPageLoadParams = (
  friendlyPageName: string,
  locationUrl: string,
  optionalData: OptionalData = {},
  flowCode = "DSMIG",
  pageFunction = "Sales",
  lineOfBusiness = "Broadband",
): PageLoad => ({
  friendlyPageName,
  locationUrl,
  flowCode,
  pageFunction,
  lineOfBusiness,
  optionalData: { ...wbbPageLoadOptionalData, ...optionalData },
});

/** Reports a page that stands in the page tables, and no other. */
export function sendWbbPageAnalytics(page: string | undefined): void {
  // Without a page, the empty list leaves both undefined and nothing is sent. A page with a name
  // but no address, or the reverse, is skipped too.
  const [name, url] = page ? [getFriendlyName(page), getPageUrl(page)] : [];
  if (name && url) {
    analyticsHandler.pageLoad(wbbPageLoadOptionalData, name, url, undefined, wbbModal(name, url));
  }
}

/**
 * Everything left after taking out the specifications screen counts as reporting itself. A screen
 * added to WbbStackScreenName therefore gets no report from here unless it is taken out as well.
 */
const { WBB_SPECIFICATIONS, ...reportingThemselves } = WbbStackScreenName;

/** The flow's main screens report themselves by the feed, its others here. */
export function onChangeStateSendPageLoadAnalytics(): void {
  const name = rootNavigation.getCurrentRouteName();
  const isOfFlow = Object.values<string | undefined>(WbbStackScreenName).includes(name);
  const reportsItself = Object.values<string | undefined>(reportingThemselves).includes(name);
  // Navigation state can change while the route stays the same; comparing names prevents a second
  // report then.
  if (name !== routeNameRef.current && isOfFlow && !reportsItself) sendWbbPageAnalytics(name);
  // Must come after the comparison, or no route would ever look new. Screens outside the flow are
  // stored too, so coming back from one counts as a new visit.
  routeNameRef.current = name ?? null;
}

export const getAnalyticsState = (isOn: boolean) => (isOn ? "1" : "0");

/**
 * Built once when the module loads, since this page's name and address do not change.
 */
const missingInfoPage = wbbModal(FriendlyName[PageName.WBB_MISSING_INFO], PageUrl[PageName.WBB_MISSING_INFO]);

export function sendNewCodeLinkClick(): void {
  analyticsHandler.trackLinkClick(
    { linkName: "send new code", linkPosition: LinkPosition.BODY },
    {},
    missingInfoPage,
  );
}

/*
 * Reports page visits and link clicks of the trade-in to analytics. One table gives each page its
 * friendly name and URL, and `TradeInAnalytics` turns an entry into the page model that visits and
 * clicks both send. Pages call the hook to report themselves on focus, and the link functions
 * differ only in the position they are bound to.
 */
import {
  analyticsHandler,
  LineOfBusiness,
  LinkPosition,
  OptionalDataFields,
  PageFunctionValues,
  type PageLoad,
  type PageModel,
  PageName,
  PageUrl,
  pageVisitFields,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";
import { TradeInFlowRoot } from "./names";

const SHOP = "/myquarvelapp/virtual/buy/wireless";
const TRADE_IN = `${SHOP}/tradein`;

export const analyticAddToCartPageUrl = `${SHOP}/addtocart`;
export const analyticAddALinePDPPage = `${SHOP}/addaline/devicedetails`;
export const analyticSelectABrandPageUrl = `${TRADE_IN}/devicemake`;
export const analyticSelectAModelPageUrl = `${TRADE_IN}/devicemodel`;
export const analyticCheckYourDevicePageUrl = `${TRADE_IN}/devicecheck`;
export const analyticDeviceConditionsPageUrl = `${TRADE_IN}/devicecondition`;
export const analyticHylaCheckYourDevicePageUrl = `${analyticDeviceConditionsPageUrl}/checkyourdevice`;

/**
 * Shared by both check-your-device pages below, so that reporting sees them as one page.
 */
const CHECK_YOUR_DEVICE = ["Trade In Device Condition Check Your Device", analyticHylaCheckYourDevicePageUrl];

/**
 * By page name: the middle part of the friendly name, then the URL. An empty URL is deliberate
 * data here and is passed on as it stands. A page that is absent still gets reported, but with an
 * empty name and URL.
 */
const pages: Partial<Record<string, string[]>> = {
  [PageName.CHOOSE_NEW_DEVICE]: ["Device Config", ""],
  [PageName.CHOOSE_CURRENT_DEVICE]: ["Upgrade Eligibility", ""],
  [PageName.SELECT_BRAND_PAGE]: ["Trade In Device Make", analyticSelectABrandPageUrl],
  [PageName.SELECT_MODEL_PAGE]: ["Trade In Device Model", analyticSelectAModelPageUrl],
  [PageName.SELECT_CAPACITY_PAGE]: ["Trade In Device Capacity", `${TRADE_IN}/devicecapacity`],
  [PageName.CHECK_YOUR_DEVICE_PAGE]: ["Trade In Device Check", analyticCheckYourDevicePageUrl],
  [PageName.HYLA_CHECK_YOUR_DEVICE_PAGE]: CHECK_YOUR_DEVICE,
  [PageName.NON_HYLA_CHECK_YOUR_DEVICE_PAGE]: CHECK_YOUR_DEVICE,
  [PageName.DEVICE_CONDITIONS_PAGE]: ["Trade In Device Condition", analyticDeviceConditionsPageUrl],
  [PageName.INSPECTION_TIPS]: [
    "Trade In Device Condition Inspection Tips Modal",
    `${analyticDeviceConditionsPageUrl}/inspectionTips/modal`,
  ],
  [PageName.DEVICE_UPGRADE_ERROR_MODAL]: ["Error Modal", PageUrl[PageName.DEVICE_UPGRADE_ERROR_MODAL]],
};

export function getFriendlyName(page: string): string {
  // Only the middle part is stored: "Trade In Device Make" becomes "myQuarvel Native Wireless
  // Trade In Device Make Pg". An unknown page gives an empty string, not the frame without a name.
  const name = pages[page]?.[0];
  return name ? `myQuarvel Native Wireless ${name} Pg` : "";
}

export const getUrl = (page: string): string => pages[page]?.[1] ?? "";

/**
 * A plain function despite its capital letter. It is built anew for each report from the page's
 * name alone, so a click carries the same page data as the visit.
 */
const TradeInAnalytics = (page: string): PageModel => ({
  [pageVisitFields.FRIENDLY_PAGE_NAME]: getFriendlyName(page),
  [pageVisitFields.LOCATION_URL]: getUrl(page),
  optionalData: {
    [OptionalDataFields.PAGE_FUNCTION]: PageFunctionValues.SALES,
    [OptionalDataFields.PAGE_GROUP]: "Sales Upgrade",
    [OptionalDataFields.LINE_OF_BUSINESS]: LineOfBusiness.WIRELESS,
  },
});

/**
 * An empty `pageOwnership` counts as missing and becomes "consumer". The default of `flowCode`
 * replaces undefined alone, so an empty code would be sent as it is.
 */
export const pageLoad = (
  page: string,
  pageOwnership?: string,
  flowCode: string = TradeInFlowRoot.UpgradeDevice,
): void =>
  analyticsHandler.pageLoad(
    {
      [OptionalDataFields.PAGE_OWNERSHIP]: pageOwnership || "consumer",
      [OptionalDataFields.PRODUCT_TYPE]: "Postpaid",
      [OptionalDataFields.FLOW_CODE]: flowCode,
    },
    page,
    undefined,
    true,
    TradeInAnalytics(page),
  );

/**
 * An undefined `flowCode` falls back to the upgrade code in `pageLoad`.
 */
export const useTradeInPageLoad = (page: string, flowCode: string | undefined): void =>
  useReportPageOnFocus(() => pageLoad(page, undefined, flowCode), [page]);

/** Of the window with the tips. */
export const inspectionTipsLoad = (flowCode: string = TradeInFlowRoot.UpgradeDevice): PageLoad => ({
  friendlyPageName: getFriendlyName(PageName.INSPECTION_TIPS),
  locationUrl: getUrl(PageName.INSPECTION_TIPS),
  pageFunction: PageFunctionValues.SALES,
  lineOfBusiness: LineOfBusiness.WIRELESS,
  flowCode,
});

/**
 * Takes the position first and returns the reporting function. `linkName` has a default but stands
 * before required arguments, so a caller without a name has to pass undefined, as
 * `reportMissedOffer` may with its title; the click is then sent with an empty name.
 */
const linkClickAt =
  (linkPosition: LinkPosition) =>
  (linkName = "", destinationUrl: string, pageUrl: string, page: string): void =>
    analyticsHandler.trackLinkClick(
      { linkName, linkPosition },
      { linkDestinationUrl: destinationUrl, [pageVisitFields.LOCATION_URL]: pageUrl },
      TradeInAnalytics(page),
    );

export const linkClickOnContinue = linkClickAt(LinkPosition.FOOTER);
export const linkClickOnItem = linkClickAt(LinkPosition.BODY);
export const linkClickOnLink = linkClickAt(LinkPosition.BODY);

/** The classic page reports that an offer did not come as if it were pressed. */
export const reportMissedOffer = (title: string | undefined): void =>
  linkClickOnContinue(
    title,
    analyticAddToCartPageUrl,
    analyticHylaCheckYourDevicePageUrl,
    PageName.HYLA_CHECK_YOUR_DEVICE_PAGE,
  );

/** Where a finished trade-in leads back to. */
export const destinationOf = (flowCode: string | undefined): string =>
  flowCode === TradeInFlowRoot.AAL ? analyticAddALinePDPPage : analyticAddToCartPageUrl;

/*
 * Names the upgrade's pages for analytics and reports when they are shown. One table gives each
 * page its friendly name and address, and the page loads, the window reports and the page model
 * that goes with clicks and submits are all built from it. `pageLoad` reports at once, while
 * `useUpgradeWindow` follows a window through React and reports while it has a name.
 */
import {
  analyticsHandler,
  FlowCodeValues,
  LineOfBusiness,
  OptionalDataFields,
  PageFunctionValues,
  type PageLoad as PageLoadRecord,
  type PageModel,
  PageName,
  PageUrl,
  PRODUCTS,
  pageVisitFields,
  useReportedWindow,
} from "@quarvel/core/analytics";
import { useEffect } from "react";

const PAGE_GROUP = "Sales Upgrade";
const SHOP = "/myquarvelapp/virtual/buy/wireless";

/** The upgrade's own names for its pages. */
const pages: Partial<Record<string, [friendlyName: string, url: string]>> = {
  [PageName.LEGAL_DETAILS_PAGE]: ["Device Legal Modal", `${SHOP}/devicelegal/modal`],
  [PageName.ACCESSORIES_LEGAL_PAGE]: ["Accessories Legal Modal", `${SHOP}/accessories/legal/modal`],
  [PageName.CHOOSE_NEW_DEVICE]: ["Device Config", `${SHOP}/deviceconfig`],
  [PageName.DEVICE_DETAILS_PAGE]: ["Phone Details", `${SHOP}/phonedetails`],
  [PageName.CHOOSE_CURRENT_DEVICE]: ["Upgrade Eligibility", `${SHOP}/upgrade-eligibility`],
  [PageName.INSURANCE_ITEM]: ["Insurance Legal Modal", `${SHOP}/insurance/legal/modal`],
  [PageName.INSURANCE_DEDUCTIBLE_SCREEN]: [
    "Insurance Deductible Modal",
    `${SHOP}/insurance/deductibles/modal`,
  ],
  [PageName.INSURANCE_NO_THANKS]: ["Insurance NoThanks Modal", `${SHOP}/insurance/noThanks/modal`],
  [PageName.DEVICE_UPGRADE_ERROR_MODAL]: ["Error Modal", PageUrl[PageName.DEVICE_UPGRADE_ERROR_MODAL]],
};

/**
 * Stands outside the table because it is the destination of a submit, not a page that is shown.
 */
export const analyticAddToCartPageUrl = `${SHOP}/addtocart`;

/**
 * The phone details page becomes "myQuarvel Native Wireless Phone Details Pg". A page that the
 * table lacks gets an empty text, not an error, so a new page needs its entry there.
 */
function getFriendlyName(page: string): string {
  const name = pages[page]?.[0];
  return name ? `myQuarvel Native Wireless ${name} Pg` : "";
}

const getUrl = (page: string): string => pages[page]?.[1] ?? "";

/**
 * The flow code in this model is fixed. A caller that passes another one to `pageLoad` changes
 * only the fields of the load itself, not the ones here.
 */
export const deviceUpgrade = ({ pageName }: { pageName: string }): PageModel => ({
  [pageVisitFields.FRIENDLY_PAGE_NAME]: getFriendlyName(pageName),
  [pageVisitFields.LOCATION_URL]: getUrl(pageName),
  optionalData: {
    [OptionalDataFields.PAGE_FUNCTION]: PageFunctionValues.SALES,
    [OptionalDataFields.PAGE_GROUP]: PAGE_GROUP,
    [OptionalDataFields.LINE_OF_BUSINESS]: LineOfBusiness.WIRELESS,
    [OptionalDataFields.FLOW_CODE]: FlowCodeValues.DSUP,
  },
});

/**
 * Shared by page loads and window loads, so that both name the product type alike.
 */
const POSTPAID = "Postpaid";

/**
 * With the page name alone, the load is reported for a consumer under the upgrade's own flow code.
 */
export const pageLoad = (
  pageName: string,
  pageOwnership = "consumer",
  flowCode: string = FlowCodeValues.DSUP,
): void =>
  analyticsHandler.pageLoad(
    {
      [OptionalDataFields.PAGE_OWNERSHIP]: pageOwnership,
      [OptionalDataFields.PRODUCT_TYPE]: POSTPAID,
      [OptionalDataFields.FLOW_CODE]: flowCode,
    },
    pageName,
    undefined,
    true,
    deviceUpgrade({ pageName }),
  );

const LINES_SHOWN =
  ";impression;;;event352=1;eVar243=~1~~~1~AEM~Select-Device-for-Upgrade-AAL~Select-Device-for-Upgrade~~";

/**
 * `windowLoadOf` puts the link and the referral flow into the record and leaves them out when
 * empty; `hasImpression` matters to `useUpgradeWindow` alone.
 */
interface WindowReport {
  /** The link by which the customer came. */
  deepLink?: { originalUrl?: string };
  /** The lines to choose from are shown. */
  hasImpression?: boolean;
  referralFlow?: string;
}

/** As a window's report takes it. */
export const windowLoadOf = (
  pageName: string,
  { deepLink, referralFlow }: WindowReport = {},
): PageLoadRecord => ({
  friendlyPageName: getFriendlyName(pageName),
  locationUrl: getUrl(pageName),
  pageFunction: PageFunctionValues.SALES,
  lineOfBusiness: LineOfBusiness.WIRELESS,
  flowCode: FlowCodeValues.DSUP,
  optionalData: {
    [OptionalDataFields.PAGE_GROUP]: PAGE_GROUP,
    [OptionalDataFields.PRODUCT_TYPE]: POSTPAID,
    ...(deepLink?.originalUrl && { [OptionalDataFields.ADDRESS_BAR_FULL_URL]: deepLink.originalUrl }),
    ...(referralFlow && { [OptionalDataFields.PAGE_REFERRAL_FLOW]: referralFlow }),
  },
});

/** For a window of the upgrade, while it is open; without a name it is not. */
export function useUpgradeWindow(pageName: string | undefined, report: WindowReport = {}): void {
  // Reduced to a boolean so that the effect below runs on opening and closing, not when an open
  // window changes its name.
  const isOpen = !!pageName;
  useReportedWindow(pageName ? windowLoadOf(pageName, report) : undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    // Read at the moment of opening: if `hasImpression` turns true later, nothing is sent until
    // the window closes and opens again.
    if (isOpen && report.hasImpression)
      analyticsHandler.sendRNImpressionIfNeeded({ [PRODUCTS]: LINES_SHOWN });
  }, [isOpen]);
}

/*
 * Builds what is reported when a button or link of the sales flow is pressed. The exported
 * builders differ in page, default position and default destination; paramsOf gives them all the
 * same shape, with a page visit made by wbbModal. They only return the parameters for the caller
 * to send, except sendWbbTCLinkAnalytics, which tracks its click itself.
 */
import {
  analyticsHandler,
  type ButtonAnalytics,
  FriendlyName,
  LinkPosition,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { wbbModal } from "./pages";

interface Page {
  pageName: string;
  pageOriginUrl: string;
}

/**
 * A key missing from either table gives an empty text, so the fields are strings in any case.
 */
const pageOf = (key: string): Page => ({
  pageName: FriendlyName[key] ?? "",
  pageOriginUrl: PageUrl[key] ?? "",
});

/**
 * Name and address go in twice, as plain fields and inside the page visit, and must describe the
 * same page. Passing them as one Page keeps them together.
 */
const paramsOf = (
  { pageName, pageOriginUrl }: Page,
  linkName: string,
  linkPosition: string,
  linkDestinationUrl: string | undefined,
): ButtonAnalytics => ({
  linkClick: { linkPosition, linkName },
  optionalData: { linkDestinationUrl },
  pageName,
  pageOriginUrl,
  pageVisit: wbbModal(pageName, pageOriginUrl),
});

// Each names the page that its button or link stands on.

export const getBoostersCardButtonParams = (
  linkName: string,
  destination = PageUrl[PageName.WBB_CONFIGURATION],
  position: string = LinkPosition.BODY,
) => paramsOf(pageOf(PageName.WBB_CONFIGURATION), linkName, position, destination);

/**
 * The position is fixed here, so callers can change only the name and the destination.
 */
export const getEditPgButtonsParams = (linkName: string, destination = PageUrl[PageName.WBB_CHECKOUT]) =>
  paramsOf(pageOf(PageName.WBB_CHANGE_ADDRESS_MODAL_PAGE), linkName, "Header", destination);

export const getPdPgButtonsParams = (
  linkName: string,
  destination = PageUrl[PageName.WBB_HOME],
  position = "Header",
) => paramsOf(pageOf(PageName.WBB_HOME), linkName, position, destination);

/**
 * Position comes before destination here, the reverse of getPdPgButtonsParams and
 * getBoostersCardButtonParams. Arguments cannot be copied from one to the other as they stand.
 */
export const wbbCheckoutButtonParams = (
  linkName: string,
  position: string = LinkPosition.BODY,
  destination = PageUrl.WbbConfiguration,
) => paramsOf(pageOf(PageName.WBB_CHECKOUT), linkName, position, destination);

export const wbbPdpButtonParams = (
  linkName: string,
  position: string = LinkPosition.BODY,
  destination = PageUrl.WbbProductDetailsPage,
) => paramsOf(pageOf("WbbProductDetailsPage"), linkName, position, destination);

/**
 * The caller names the page itself, so no table is consulted, and without a destination the report
 * carries undefined for it.
 */
export const getMissingInfoLinkParams = (
  linkName: string,
  pageName: string,
  pageOriginUrl: string,
  destination?: string,
  position: string = LinkPosition.BODY,
) => paramsOf({ pageName, pageOriginUrl }, linkName, position, destination);

export const getPaymentMethodActionSheetParams = (linkName: string, position: string = LinkPosition.BODY) =>
  paramsOf(pageOf("WbbMakePayment"), linkName, position, FriendlyName.WbbCheckout);

/** The legal links of the checkout. */
export function sendWbbTCLinkAnalytics(linkName: string): void {
  const { pageName, pageOriginUrl } = pageOf(PageName.WBB_CHECKOUT);
  const page = wbbModal(pageName, pageOriginUrl);
  analyticsHandler.trackLinkClick({ linkName, linkPosition: LinkPosition.BODY }, {}, page);
}

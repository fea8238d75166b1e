/*
 * Sends a sales address along one of two ways. With the loader asked for and its flag on, the
 * address goes to the navigation handler with a loader element, and then a page load is reported.
 * Otherwise the caller's own opener runs, and nothing is reported here.
 */
import {
  AnalyticsManager,
  FlowCodeValues,
  FriendlyName,
  LineOfBusinessValues,
  PageFunctionCategoryName,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { getWebViewLoader } from "./WebViewLoader";

export type PageLoadFields = Partial<Parameters<typeof AnalyticsManager.sendRNPageLoad>[0]>;

/** Opens a web cart or checkout behind the sales loader, or in the ordinary way where the loader is not wanted. */
export function abTestWebViewLoader(
  url: string,
  openOrdinarily: (url: string) => void,
  useLoader = false,
  pageLoadFields?: PageLoadFields,
  link: LinkDescriptor = { type: LinkType.URL, forceWeb: true },
): void {
  const isLoaderOn = useLoader && featureFlagsManager.getFeatureFlag("SVC_WEB_VIEW_LOADER_CART");
  if (!isLoaderOn) {
    openOrdinarily(url);
    return;
  }
  // `url` and `customLoader` come after the spread, so they win over the same fields in `link`.
  urlNavigationHandler.navigateToURI({ ...link, url, customLoader: getWebViewLoader() });
  pageLoadAbTestWebViewLoader(pageLoadFields);
}

/**
 * The caller's fields win over the defaults at the top level only: an `optionalData` of theirs
 * replaces the whole object, `productType` included.
 */
export function pageLoadAbTestWebViewLoader(fields: PageLoadFields = {}): void {
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: FriendlyName[PageName.WEB_VIEW_WIRELESS_LOADER],
    locationUrl: PageUrl[PageName.WEB_VIEW_WIRELESS_LOADER],
    flowCode: FlowCodeValues.DSUP,
    pageFunction: PageFunctionCategoryName.SALES,
    lineOfBusiness: LineOfBusinessValues.WIRELESS,
    optionalData: { productType: "Postpaid" },
    ...fields,
  });
}

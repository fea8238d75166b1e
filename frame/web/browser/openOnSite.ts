import { appConfig } from "@quarvel/core/config";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { abTestWebViewLoader, type PageLoadFields } from "./abTestWebViewLoader";

export interface WayToSite {
  /** The page opens behind the shop's own loader. */
  isBehindLoader?: boolean;
  /** What the loader reports otherwise than an upgrade. */
  pageLoad?: PageLoadFields;
  /** What the flow was about, where that isn't what the customer looks at elsewhere. */
  inFocus?: LinkDescriptor["inFocus"];
}

/**
 * How a flow hands over to the site. The app shows some of the site's pages itself, and a link that may be routed
 * would lead straight back into the flow. Settles once the page covers what was in front.
 */
export function openOnSite(
  address: string,
  { isBehindLoader = false, pageLoad, inFocus }: WayToSite = {},
): Promise<void> {
  const site = appConfig.brenlowBaseUrl;
  // Only a path is opened with the customer signed in.
  const url = address.startsWith(`${site}/`) ? address.slice(site.length) : address;
  return new Promise((resolve) => {
    const link: LinkDescriptor = {
      type: LinkType.URL,
      forceWeb: true,
      requiresAuth: false,
      inFocus,
      navigatedCallback: () => resolve(),
    };
    abTestWebViewLoader(
      url,
      () => urlNavigationHandler.navigateToURI({ ...link, url }),
      isBehindLoader,
      pageLoad,
      link,
    );
  });
}

import { featureFlagsManager } from "@quarvel/core/flags";
import {
  AgnosticPdpScreenName,
  BringYourDeviceStackScreenName,
  BuyANewDeviceStackScreenName,
  type NextStep,
  planStep,
} from "@quarvel/features/buying/names";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOnSite, type WayToSite } from "@quarvel/frame/web/browser";
import { goToCart } from "./toasts";

/**
 * Opens what follows a page. Where its line can still be changed the page stays beneath; else it goes from the history,
 * once the next one covers it.
 */
export async function leaveProductPage(pageKey: string, openNext: () => void | Promise<void>): Promise<void> {
  await openNext();
  removePDPFromNavigateState(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_MODIFY_CART"), pageKey);
}

export function removePDPFromNavigateState(isSupportModifyCart: boolean, pageKey: string | undefined): void {
  if (pageKey && !isSupportModifyCart) rootNavigation.removeScreenFromState({ filterBy: { key: pageKey } });
}

/** Flows that can lie over each other each have a plan page of their own name. */
const PLAN_PAGES = {
  ByodNativePDP: {
    newer: BringYourDeviceStackScreenName.WIRELESS_PLAN_PAGE_FS,
    older: BringYourDeviceStackScreenName.WIRELESS_PLAN_CONFIGURATION,
  },
  DeviceConfiguration: {
    newer: AgnosticPdpScreenName.WIRELESS_PLAN_PAGE_FS,
    older: BuyANewDeviceStackScreenName.WIRELESS_PLAN_CONFIGURATION,
  },
  AgnosticPdp: {
    newer: AgnosticPdpScreenName.WIRELESS_PLAN_PAGE_FS,
    older: AgnosticPdpScreenName.WIRELESS_PLAN_CONFIGURATION,
  },
} as const;

/** Where the new line of a product page gets its plan; nothing where it is chosen on the site. */
export function planPageAfter(productPage: keyof typeof PLAN_PAGES) {
  if (!featureFlagsManager.getFeatureFlag("SVC_NATIVE_WIRELESS_PLAN_STEP")) return undefined;
  return PLAN_PAGES[productPage][planStep.isNewer ? "newer" : "older"];
}

/** Goes where the back end sends the purchase. A screen of the app gets the page's parameters along. */
export async function navigateToNextStep(
  step: NextStep | undefined,
  pageParams?: Record<string, unknown>,
  pageLoad?: WayToSite["pageLoad"],
): Promise<void> {
  if (!step?.url) return;
  if (step.url.startsWith(NATIVE_SCHEME)) urlNavigationHandler.navigateToURI({ url: step.url, pageParams });
  else await openOnSite(step.url, { isBehindLoader: step.isWebLoader, pageLoad });
}

/**
 * From a phone's page: the next one begins with what this one knows, over which the step's own parameters lie. A step
 * without an address leads to the cart, where the phone is.
 */
export function goOnWithPhone(
  { url = "", params, ...step }: NextStep,
  known: { losgId?: unknown; deepLinkPpoParam?: string },
  priceData: unknown,
): Promise<void> {
  if (!url) return goToCart();
  const context = { ...known, ...params };
  const pageParams = { context, priceData, ...context, losgID: context.losgId };
  const isNative = url.startsWith(NATIVE_SCHEME);
  return navigateToNextStep(
    { ...step, url: isNative ? url : addPPODeeplinkParamUrl(url, known.deepLinkPpoParam) },
    pageParams,
  );
}

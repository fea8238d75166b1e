import { featureFlagsManager } from "@quarvel/core/flags";
import type { NextStep } from "@quarvel/features/buying/names";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOnSite } from "@quarvel/frame/web/browser";

/**
 * Opens what follows the page in front. A page whose line can still be changed stays beneath; any other goes from the
 * history, once the next one covers it.
 */
export async function leaveProductPage(openNext: () => void | Promise<void>): Promise<void> {
  const key = rootNavigation.getCurrentRouteKey();
  await openNext();
  removePDPFromNavigateState(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_MODIFY_CART"), key);
}

export function removePDPFromNavigateState(
  isSupportModifyCart: boolean,
  key = rootNavigation.getCurrentRouteKey(),
): void {
  if (key && !isSupportModifyCart) rootNavigation.removeScreenFromState({ filterBy: { key } });
}

/** Goes where the back end sends the purchase. A screen of the app gets the page's parameters along. */
export async function navigateToNextStep(
  step: NextStep | undefined,
  pageParams?: Record<string, unknown>,
): Promise<void> {
  if (!step?.url) return;
  if (step.url.startsWith(NATIVE_SCHEME)) urlNavigationHandler.navigateToURI({ url: step.url, pageParams });
  else await openOnSite(step.url, { isBehindLoader: step.isWebLoader });
}

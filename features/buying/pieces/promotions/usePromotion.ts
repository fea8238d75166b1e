/*
 * Turns an offer into a press handler and the open state of its details. Details come first, then
 * an app screen, then a page of the site.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOnSite } from "@quarvel/frame/web/browser";
import { useState } from "react";
import type { Promotion } from "./promotion";

/** What a press on an offer does; nothing where there is nothing to open. */
export function usePromotion({ details, handoffURL, useNativeURI, analytics }: Promotion) {
  const [areDetailsOpen, setDetailsOpen] = useState(false);

  function open() {
    // Reported before anything opens, and for whichever of the three ways follows.
    if (analytics?.impressionClick) AnalyticsManager.sendRNImpressionClick(analytics.impressionClick);
    if (details) setDetailsOpen(true);
    else if (useNativeURI) urlNavigationHandler.navigateToURI({ url: handoffURL });
    else if (handoffURL) void openOnSite(handoffURL);
  }

  // Without details or an address onPress is undefined, so the caller can tell that there is
  // nothing to press.
  return {
    onPress: details || handoffURL ? open : undefined,
    areDetailsOpen,
    closeDetails: () => setDetailsOpen(false),
  };
}

import { AnalyticsManager } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { rootNavigation, useActiveRouteUtils } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { useEffect, useRef } from "react";
import type { TabRecord } from "./tabSets";

/** Reports once that the shop tab shows its badge while the customer is elsewhere. */
export function useShopIndicatorAnalytic(tabs: TabRecord[]): void {
  const { getActualRouteName, isRouteActive } = useActiveRouteUtils();
  const isSent = useRef(false);

  useEffect(() => {
    const shop = tabs.find(({ name }) => name === NavigationTabs.SHOP_MAKEOVER);
    if (!shop?.options?.tabBarBadge) return;

    function report() {
      const isElsewhere = getActualRouteName() !== undefined && !isRouteActive(NavigationTabs.SHOP_MAKEOVER);
      if (isSent.current || !isElsewhere) return;

      const impression = mobileConfigManager.getConfigValue("shopTabIndicatorImpression");
      if (!impression) return logger.error("shopTabIndicatorImpression is not configured in mobileConfig");
      AnalyticsManager.sendRNImpression(impression);
      isSent.current = true;
    }
    report();
    // The cart is mostly filled in the shop, and the tabs are not drawn anew when the customer leaves it.
    return rootNavigation.addListener("state", report);
  });
}

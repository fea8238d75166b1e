import { AnalyticsManager } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { NativeUrl } from "@quarvel/core/types";
import { kobrixService } from "@quarvel/frame/login/line-number";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WalStackScreenName, WirelessAccountLockStackScreenName } from "./names";

/** The lander of the link's account under the newest tabs; under the older ones the flow, which asks for the account. */
export default function openAccountLock({ url, pageParams }: LinkDescriptor): void {
  if (!url) {
    logger.debug("No URL provided, not redirecting anywhere.");
  } else if (url !== NativeUrl.ACCOUNT_LOCK) {
    logger.warn(`WalLanderPageModule:: Attempt to navigate to unsupported URL: ${url}`);
  } else if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN")) {
    const ban = pageParams?.accountNumber;
    rootNavigation.navigate(WalStackScreenName.WAL_STACK_NAVIGATOR, {
      ban: typeof ban === "string" ? ban : undefined,
      deviceCTN: kobrixService.ctn,
    });
  } else {
    rootNavigation.navigate(WirelessAccountLockStackScreenName.WAL_STACK_NAVIGATOR, {
      bottomTabBarHeight: 0,
      entrypointLocation: AnalyticsManager.getLatestRouteLocation(),
    });
  }
}

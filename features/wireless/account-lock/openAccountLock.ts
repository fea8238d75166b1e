/*
 * Opens the account lock that a link points to. It settles the account first, from the link or
 * else by likelyAccount, and then checks the URL: only the exact lock URL navigates, while a
 * missing or different one is logged and leaves the customer where they are.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { NativeUrl } from "@quarvel/core/types";
import { kobrixService } from "@quarvel/frame/login/line-number";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WalStackScreenName, WirelessAccountLockStackScreenName } from "./names";
import { likelyAccount } from "./ownLine";

/**
 * Under the newest tabs the lander of the link's account, or of the one that is most likely meant. Otherwise the flow,
 * which asks for the account.
 */
export default function openAccountLock({ url, pageParams }: LinkDescriptor): void {
  const named = pageParams?.accountNumber;
  // A param that isn't a string counts as not named. An empty string does count as named, so
  // likelyAccount isn't asked, but it fails the truth check on `ban` below and ends in the flow.
  const ban = typeof named === "string" ? named : likelyAccount()?.ban;
  if (!url) {
    logger.debug("No URL provided, not redirecting anywhere.");
  } else if (url !== NativeUrl.ACCOUNT_LOCK) {
    logger.warn(`WalLanderPageModule:: Attempt to navigate to unsupported URL: ${url}`);
  } else if (ban && featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN")) {
    rootNavigation.navigate(WalStackScreenName.WAL_STACK_NAVIGATOR, { ban, deviceCTN: kobrixService.ctn });
  } else {
    rootNavigation.navigate(WirelessAccountLockStackScreenName.WAL_STACK_NAVIGATOR, {
      bottomTabBarHeight: 0,
      entrypointLocation: AnalyticsManager.getLatestRouteLocation(),
    });
  }
}

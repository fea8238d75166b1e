/*
 * Picks one of two navigation setups by a single flag. With the flag off, the navigation gets a
 * function that creates a root proxy, and the work ends there.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, ReportedState } from "@quarvel/core/logger";
import { appNavigationManager, createRootNavigationProxy, navigation } from "@quarvel/frame/navigation/root";
import { updateNavigation } from "@quarvel/frame/navigation/shared-screens";
import { fillPackageTabs } from "./packageTabs";
import { splashScreenProps } from "./splashScreenProps";

/** Chooses the navigation for the whole run; from here on screens can be opened from anywhere. */
export function initNavigation(): void {
  logger.reportState(ReportedState.QUANTUM_METRIC_SID, appConfig.quantumMetricSid);
  const isNavigationPackageSupported = featureFlagsManager.getFeatureFlag(
    "SVC_ENABLE_NAVIGATION_PACKAGE_SUPPORT",
  );
  logger.info("isNavigationPackageSupported", isNavigationPackageSupported);
  if (!isNavigationPackageSupported) {
    navigation.init(createRootNavigationProxy);
    return;
  }
  // Without an argument the navigation does without that proxy. The splash screen then joins the
  // root stack before the package's tabs are filled and the navigation is updated.
  navigation.init();
  appNavigationManager.rootStackManager.addScreens(splashScreenProps);
  fillPackageTabs();
  updateNavigation();
}

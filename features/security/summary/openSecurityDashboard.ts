import { featureFlagsManager } from "@quarvel/core/flags";
import { MsdbStackScreenName } from "@quarvel/features/security/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";

/** The dashboard of the generation that the customer sees. */
export function openSecurityDashboard(): void {
  if (featureFlagsManager.getFeatureFlag("SVC_USE_MSDB_WITH_SKELETON")) {
    rootNavigation.navigate(MsdbStackScreenName.MSDB_STACK_NAVIGATOR);
  } else {
    rootNavigation.navigate(SharedTabsScreensStackScreenName.MSDB_MODAL);
  }
}

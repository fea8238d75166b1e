import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppDispatch } from "@quarvel/core/store";
import { MsdbStackScreenName } from "@quarvel/features/security/names";
import { setMsdbData } from "@quarvel/features/security/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";

/** The dashboard of the generation that the customer sees. Reports of the older one name the card's position. */
export function openSecurityDashboard(securityDashboardIndex = 0): void {
  if (featureFlagsManager.getFeatureFlag("SVC_USE_MSDB_WITH_SKELETON")) {
    rootNavigation.navigate(MsdbStackScreenName.MSDB_STACK_NAVIGATOR);
  } else {
    getAppDispatch()(setMsdbData({ securityDashboardIndex }));
    rootNavigation.navigate(SharedTabsScreensStackScreenName.MSDB_MODAL);
  }
}

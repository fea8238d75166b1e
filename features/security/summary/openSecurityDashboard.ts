import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";

export function openSecurityDashboard(): void {
  rootNavigation.navigate(SharedTabsScreensStackScreenName.MSDB_MODAL);
}

/*
 * Chooses the screen a backup link opens, from the enrollment value stored on the phone, a feature
 * flag and the household's account. The checks run in order and the first that applies ends the
 * function, so moving one changes where customers land.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { until } from "@quarvel/core/utils/pure";
import { getAccountInfo } from "@quarvel/features/home-network/household";
import { openBackup } from "@quarvel/features/internet/backup/phone";
import { IB_ENROLLMENT_STATUS } from "@quarvel/features/internet/backup-keys";
import { InternetDashboardScreens } from "@quarvel/features/internet/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName, MainStackScreenName } from "@quarvel/frame/navigation/screen-names";

/** The link of an invitation. */
export default async function openBackupLink(): Promise<void> {
  const [error, isEnrolled] = await until(storage.getBoolean(IB_ENROLLMENT_STATUS, false));
  // A failed read is logged and navigates nowhere, instead of passing for a phone that is not
  // enrolled.
  if (error) return logger.error(`IBDeepLinkModule:: Error getting IB_ENROLLMENT_STATUS: ${error}`);
  const isNewest = featureFlagsManager.getFeatureFlag("SVC_MAS_SHOW_IB_OFFER_HOME_CARD");
  // With the flag off, only an enrolled phone gets past this point.
  if (!isNewest && !isEnrolled) return rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);
  // Anybody can be invited. The dashboard tells a customer without home internet that there is none.
  if (!getAccountInfo().internetAccountBan)
    return rootNavigation.navigate(InternetDashboardScreens.INTERNET_DASHBOARD_STACK);
  if (isNewest) return openBackup(isEnrolled);
  rootNavigation.navigate(InternetStackScreenName.IB_MANAGE_SETTINGS);
}

/*
 * Opens the usage screens through the root navigation, without a hook; the lander expects its
 * params inside landerProps, the account page takes them flat.
 */
import { DataUsageScreenName, type DataUsageType } from "@quarvel/features/usage/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";

export const openUsageLander = (usageType: DataUsageType, ban?: string) =>
  rootNavigation.navigate(DataUsageScreenName.LANDER, { landerProps: { usageType, ban } });

export const openAccountUsage = (ban?: string, usageType?: DataUsageType) =>
  rootNavigation.navigate(DataUsageScreenName.ACCOUNT_USAGE_LANDER_PAGE, { ban, usageType });

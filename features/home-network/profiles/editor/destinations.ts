import { getPageUrl as getAppPageUrl, PageName } from "@quarvel/core/analytics";
import { domivoAnalytics, getPageUrl, Pages } from "@quarvel/features/home-network/analytics";
import { DeviceTabUrlMap } from "@quarvel/features/home-network/names";
import {
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
} from "@quarvel/frame/navigation/screen-names";

// Where the editor's buttons lead, as it is reported.

export const myDevicesUrl = () => domivoAnalytics.getDomivoPageUrl(InternetStackScreenName.MY_DEVICES);

/** Of the screen from which the deleted profile's page was opened. */
export function getDeleteAnalyticsUrl(screen: string | undefined): string {
  if (screen === WirelessDevicePlanDetailsScreens.WIRELESS_PLAN_DETAILS_STACK)
    return getAppPageUrl(PageName.MY_DEVICE_PAGE) ?? "";
  if (screen === SupportStackScreenName.DEVICES_MAIN) return getPageUrl(Pages.PROFILES);
  const internetScreen = Object.values(InternetStackScreenName).find((name) => name === screen);
  return internetScreen ? domivoAnalytics.getDomivoPageUrl(internetScreen) : myDevicesUrl();
}

export function getCancelAnalyticsUrl(fromPage: string | undefined, isEditing: boolean): string {
  const [, tabUrl] = Object.entries(DeviceTabUrlMap).find(([tab]) => tab === fromPage) ?? [];
  return tabUrl ?? getPageUrl(isEditing ? Pages.PROFILE_DETAILS : Pages.MY_DEVICES);
}

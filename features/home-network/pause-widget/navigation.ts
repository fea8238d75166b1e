/*
 * Takes the customer from the widget to other screens and reports the press. An item leads to the
 * pages of its kind, and the bottom row leads either to the editor for a new profile or to the
 * list of devices.
 */
import { getAccountInfo } from "@quarvel/features/home-network/household";
import { PauseType } from "@quarvel/features/home-network/names";
import { openProfileEditor } from "@quarvel/features/home-network/profiles";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
} from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import type { PauseItem, PauseWidgetData, WidgetAction } from "./widget";

const { WIRELESS_PLAN_DETAILS_STACK, WIRELESS_DEVICE_DETAILS_PAGE } = WirelessDevicePlanDetailsScreens;

/** For what names no home: a profile's pages would take the one that was looked at last. */
const homeOf = (ban?: string) => ban ?? getAccountInfo().accountBan;

export function openDetails(
  { pauseType, id, macId, ctn, ban }: PauseItem,
  { screenNavigation, analytics }: PauseWidgetData,
) {
  // The server may name other screens for profiles and devices, and a missing name falls back to
  // the app's own. Lines have no such choice.
  const {
    profileDetails = SupportStackScreenName.PROFILE_DETAILS,
    deviceDetails = InternetStackScreenName.DEVICE_DETAILS,
  } = screenNavigation ?? {};
  if (pauseType === PauseType.PROFILE) {
    rootNavigation.navigate(screenFromServer(profileDetails), { profileId: id, ban: homeOf(ban) });
    reportClick(analytics?.profileDetailsClick);
  } else if (pauseType === PauseType.DEVICE) {
    rootNavigation.navigate(screenFromServer(deviceDetails), { macId, ban });
    reportClick(analytics?.deviceDetails);
  } else if (pauseType === PauseType.CELLULAR) {
    // The wireless pages know the same two values by other names.
    const params = { lineNumber: ctn, accountNumber: ban };
    rootNavigation.navigate(WIRELESS_PLAN_DETAILS_STACK, { screen: WIRELESS_DEVICE_DETAILS_PAGE, params });
    reportClick(analytics?.wirelessDetails);
  }
}

export function runWidgetAction({ type, ban, linkClick }: WidgetAction) {
  reportClick(linkClick);
  // Any type but `addProfile` leads to the list of devices, so an unfamiliar one still opens
  // something.
  if (type === "addProfile") openProfileEditor({ ban: homeOf(ban) });
  else rootNavigation.navigate(SupportStackScreenName.DEVICES_MAIN);
}

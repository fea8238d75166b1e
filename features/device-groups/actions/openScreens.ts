/*
 * Both ways into the group screens report a link click and navigate from the root, so a caller
 * needs no navigation of its own. Only starting a group is checked first, against the home's
 * groups and free devices.
 */
import {
  DeviceGroupsStackScreenName as Screen,
  type SourceScreenForAnalytics,
} from "@quarvel/features/device-groups/names";
import {
  profileDevicesDispatch,
  setSelectedDeviceGroupIndex,
} from "@quarvel/features/home-network/household";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { analyticsLinkClick } from "./analytics";
import { passes } from "./notices";
import { newGroupProblem } from "./rules";
import type { HomeGroups } from "./state";

export function startNewGroup(
  { ban, groups, devices }: HomeGroups,
  sourceScreen: SourceScreenForAnalytics,
): void {
  const isAllowed = passes(newGroupProblem(groups, devices));
  // Reported even if the check above has refused and shown its notice.
  analyticsLinkClick("createDeviceGroupClickLander");
  if (isAllowed) rootNavigation.navigate(Screen.NEW_DEVICE_GROUP, { ban, sourceScreen });
}

/** With an account the screen keeps to that home; without one it follows the switcher, and shows it. */
export function openGroupManagement(groupIndex: number, ban?: string): void {
  analyticsLinkClick("manageDeviceGroupClick");
  // The route carries no index, so the choice has to be in the store before the screen opens.
  profileDevicesDispatch(setSelectedDeviceGroupIndex(groupIndex));
  rootNavigation.navigate(Screen.MANAGE_DEVICE_GROUPS, { ban, hideBanSwitcher: ban !== undefined });
}

import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import type { DeviceGroupsAnswer } from "@quarvel/features/device-groups/names";
import {
  profileDevicesDispatch as dispatch,
  pdHomeDevicesSelector,
  pdNewDeviceGroupNameSelector,
  pdSelectedDeviceGroupIndexSelector,
  refreshDeviceAndProfileData,
  setDeviceAndGroupApiData,
  setDeviceGroupSelectedBan,
  setHomeDevices,
  setNewDeviceGroupName,
  setSelectedDeviceGroupIndex,
} from "@quarvel/features/home-network/household";
import { DEVICE_GROUP_TYPE, type HomeDevice } from "@quarvel/features/home-network/names";
import { groupsHeld, type HomeGroups, selectHeldHome, selectHomeDevicesBan } from "./state";

export const homeOf = ({
  ban,
  rgStatus,
  labels = {},
  manageDeviceGroups,
  devices,
}: DeviceGroupsAnswer): HomeGroups => ({
  ban,
  rgStatus,
  labels,
  groups: manageDeviceGroups?.deviceGroups ?? [],
  devices: devices?.devices ?? [],
});

/** Makes an answer's home the one that the screens work on. The chosen group stays chosen, unless one is new. */
export function holdGroups(answer: DeviceGroupsAnswer): void {
  const { ban, rgStatus, groups, devices } = homeOf(answer);
  const before = getAppSelector(selectHeldHome);
  const chosen = before?.groups[getAppSelector(pdSelectedDeviceGroupIndexSelector) ?? 0];
  const newName = getAppSelector(pdNewDeviceGroupNameSelector);

  dispatch(
    setDeviceAndGroupApiData({ deviceGroups: groups, deviceList: devices, deviceGroupLabels: answer.labels }),
  );
  dispatch(groupsHeld({ ban, rgStatus }));
  dispatch(setDeviceGroupSelectedBan(ban));
  const index = groups.findIndex(({ id, name }) => (newName ? name === newName : id === chosen?.id));
  // In a home that was not held yet, the choice is that of whoever opened the screen.
  if (newName || before?.ban === ban) dispatch(setSelectedDeviceGroupIndex(Math.max(index, 0)));
  if (newName) dispatch(setNewDeviceGroupName(undefined));
}

export function updateStoreOnSuccess(answer: DeviceGroupsAnswer, newGroupName?: string): void {
  const home = homeOf(answer);
  const isInPlace =
    featureFlagsManager.getFeatureFlag("SVC_DEVICE_GROUPS_UPDATE_IN_PLACE") &&
    home.devices.length > 0 &&
    home.ban === getAppSelector(selectHeldHome)?.ban;

  if (newGroupName) dispatch(setNewDeviceGroupName(newGroupName));
  if (isInPlace) holdGroups(answer);
  else dispatch(setDeviceGroupSelectedBan(null));
  if (isInPlace && home.ban === getAppSelector(selectHomeDevicesBan))
    dispatch(setHomeDevices(renewedHomeDevices(getAppSelector(pdHomeDevicesSelector), home)));
  // A group's pause and downtimes are its members' too, in every list and card that shows them.
  refreshDeviceAndProfileData();
}

export const isGroupEntry = (entry: HomeDevice): entry is Extract<HomeDevice, { ban: string }> =>
  entry.type === DEVICE_GROUP_TYPE;

/** The home's groups, then the devices that were listed before, as they are now. */
function renewedHomeDevices(entries: HomeDevice[], { groups, devices }: HomeGroups): HomeDevice[] {
  return [
    ...groups.map((group) => ({ ...group, type: DEVICE_GROUP_TYPE }) as const),
    ...entries
      .filter((entry) => !isGroupEntry(entry))
      .map((entry) => devices.find(({ id }) => id === entry.id) ?? entry),
  ];
}

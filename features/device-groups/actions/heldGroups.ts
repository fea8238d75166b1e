import { featureFlagsManager } from "@quarvel/core/flags";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { DeviceGroupsAnswer, Group, GroupDevice } from "@quarvel/features/device-groups/names";
import {
  profileDevicesDispatch as dispatch,
  pdHomeDevicesSelector,
  pdNewDeviceGroupNameSelector,
  pdSelectedDeviceGroupIndexSelector,
  refreshDeviceAndProfileData,
  refreshWhenPausesEnd,
  setDeviceAndGroupApiData,
  setDeviceGroupSelectedBan,
  setHomeDevices,
  setNewDeviceGroupName,
  setSelectedDeviceGroupIndex,
  wholeDevice,
  wholeDevices,
} from "@quarvel/features/home-network/household";
import {
  DEVICE_GROUP_TYPE,
  type HomeDevice,
  type ToldHomeDevice,
} from "@quarvel/features/home-network/names";
import { refreshInternetUsage } from "@quarvel/features/home-network/usage-data";
import { memberIds, wholeGroup } from "./rules";
import { type HomeGroups, selectHeldHome, selectHomeDevicesBan } from "./state";
import { labelsOf } from "./texts";

export const homeOf = ({
  ban,
  rgStatus,
  labels,
  manageDeviceGroups,
  devices,
}: DeviceGroupsAnswer): HomeGroups => ({
  ban,
  rgStatus,
  labels: labelsOf(labels),
  groups: (manageDeviceGroups?.deviceGroups ?? []).map(wholeGroup),
  devices: wholeDevices<GroupDevice>(devices?.devices ?? []),
});

/** When an answer came. A card hands over its own once more when its home is in front again. */
const arrivals = new WeakMap<DeviceGroupsAnswer, number>();

/**
 * Makes an answer's home the one that the screens work on. The chosen group stays chosen, unless one is new. `delivered`
 * is the answer as it came, for who has laid something over it.
 */
export function holdGroups(answer: DeviceGroupsAnswer, delivered = answer): void {
  const { ban, rgStatus, groups, devices } = homeOf(answer);
  const before = getAppSelector(selectHeldHome);
  const chosen = before?.groups[getAppSelector(pdSelectedDeviceGroupIndexSelector) ?? 0];
  const newName = getAppSelector(pdNewDeviceGroupNameSelector);

  const readAt = arrivals.get(delivered) ?? Date.now();
  arrivals.set(delivered, readAt);

  dispatch(
    setDeviceAndGroupApiData({
      home: { ban, rgStatus, readAt },
      deviceGroups: groups,
      deviceList: devices,
      deviceGroupLabels: answer.labels,
    }),
  );
  dispatch(setDeviceGroupSelectedBan(ban));
  refreshWhenPausesEnd([...devices, ...groups]);
  const index = groups.findIndex(({ id, name }) => (newName ? name === newName : id === chosen?.id));
  // In a home that was not held yet, the choice is that of whoever opened the screen.
  if (newName || before?.ban === ban) dispatch(setSelectedDeviceGroupIndex(Math.max(index, 0)));
  if (newName) dispatch(setNewDeviceGroupName(undefined));
}

/** What the usage pages know of groups. */
const lineUp = (groups: Group[] = []) =>
  JSON.stringify(groups.map((group) => [group.name, group.imageName, memberIds(group)]));

/** Groups that were asked for before this last grew may be out of date, and a failure to read them is over. */
export const groupChanges = sessionValue(() => 0);

export function updateStoreOnSuccess(answer: DeviceGroupsAnswer, newGroupName?: string): void {
  groupChanges.value += 1;
  const home = homeOf(answer);
  const held = getAppSelector(selectHeldHome);
  const isInPlace =
    featureFlagsManager.getFeatureFlag("SVC_DEVICE_GROUPS_UPDATE_IN_PLACE") &&
    home.devices.length > 0 &&
    home.ban === held?.ban;

  if (newGroupName) dispatch(setNewDeviceGroupName(newGroupName));
  if (isInPlace) holdGroups(answer);
  else dispatch(setDeviceGroupSelectedBan(null));
  if (isInPlace && home.ban === getAppSelector(selectHomeDevicesBan))
    dispatch(setHomeDevices(renewedHomeDevices(getAppSelector(pdHomeDevicesSelector), answer)));
  // A group's pause and downtimes are its members' too, in every list and card that shows them.
  refreshDeviceAndProfileData();
  if (lineUp(home.groups) !== lineUp(held?.groups)) getAppDispatch()(refreshInternetUsage());
}

export const isGroupEntry = (entry: HomeDevice): entry is Extract<HomeDevice, { ban: string }> =>
  entry.type === DEVICE_GROUP_TYPE;

/**
 * The home's groups, then the devices that were listed before, as they are now. What the answer doesn't tell of them
 * stays as it was.
 */
function renewedHomeDevices(
  entries: HomeDevice[],
  { manageDeviceGroups, devices }: DeviceGroupsAnswer,
): ToldHomeDevice[] {
  const groups = (manageDeviceGroups?.deviceGroups ?? []).map(wholeGroup);
  return [
    ...groups.map(
      (group) =>
        ({
          ...entries.filter(isGroupEntry).find(({ id }) => id === group.id),
          ...group,
          type: DEVICE_GROUP_TYPE,
        }) as const,
    ),
    ...entries
      .filter((entry) => !isGroupEntry(entry))
      .map((entry) => {
        const told = devices?.devices?.find((device) => wholeDevice(device).id === entry.id);
        return { ...entry, ...told } as HomeDevice;
      }),
  ];
}

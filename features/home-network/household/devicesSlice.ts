/*
 * Holds the devices, lines, hardware, profiles and groups of the customer's homes and applies
 * changes to them. Answers replace whole lists, and devices are completed by the wholeDevice
 * helpers on their way in. Changes to single devices go through update, which picks them by a
 * predicate and writes the same change into the lists that hold them. A device has separate
 * entries in several lists, so a reducer that changed only one would let screens disagree.
 */
import { sameWord } from "@quarvel/core/utils/pure";
import {
  type CellularDevice,
  ConnectedDeviceStatus,
  DEVICE_GROUP_TYPE,
  type Device,
  type DeviceGroup,
  type DeviceGroupLabels,
  type HardwareDevice,
  type HomeDevice,
  isConnectedDevice,
  type NetworkDevice,
  type Profile,
  type Told,
  type ToldHomeDevice,
} from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { tellApart } from "./namesakes";
import { wholeDevice, wholeDevices, wholeHomeDevice } from "./wholeDevice";

export const ConnectedDevicesServiceStatus = {
  LOADING: "loading",
  FINISHED: "finished",
  ERROR: "error",
} as const;
export type ConnectedDevicesServiceStatus =
  (typeof ConnectedDevicesServiceStatus)[keyof typeof ConnectedDevicesServiceStatus];

export interface DevicesState {
  /** Of the home that was loaded last. */
  networkDevices: NetworkDevice[];
  /**
   * By account number. The reducers store this and networkDevices separately: filling one leaves
   * the other as it was.
   */
  networkDevicesByBan: Record<string, NetworkDevice[]>;
  cellularDevices: CellularDevice[];
  hardwareDevices: HardwareDevice[];
  profiles: Profile[];
  totalDailyUsage?: string;
  /** Of the full load; nothing before the first. */
  serviceStatus?: ConnectedDevicesServiceStatus;
  lastUpdateTime?: number;
  deviceGroups: DeviceGroup[];
  deviceGroupDevices: Device[];
  deviceGroupLabels?: DeviceGroupLabels;
  selectedDeviceGroupIndex?: number;
  /** Whose groups are held; the screens load them when there is none. */
  deviceGroupSelectedBan?: string | null;
  /**
   * Devices and groups mixed; isDevice tells them apart.
   */
  homeDevices: HomeDevice[];
  newDeviceGroupName?: string;
}

const initialState: DevicesState = {
  networkDevices: [],
  networkDevicesByBan: {},
  cellularDevices: [],
  hardwareDevices: [],
  profiles: [],
  deviceGroups: [],
  deviceGroupDevices: [],
  homeDevices: [],
};

const isDevice = (entry: HomeDevice): entry is Device => entry.type !== DEVICE_GROUP_TYPE;
/**
 * A MAC id or a line's number, so one list of ids can name both kinds.
 */
const identityOf = (device: Device) => (isConnectedDevice(device) ? device.macId : device.ctn);

/**
 * A device stands in several lists, each read by other screens: a change has to reach all of them. One with a `ban` was
 * made in that home: another that knows the device, too, keeps its own.
 */
function update(state: DevicesState, isMeant: (device: Device) => boolean, updates: object, ban?: string) {
  // With a ban, of the lists by home only that one is taken, or an empty one if none is held for
  // it.
  const homes = state.networkDevicesByBan;
  const lists = [
    state.networkDevices,
    ...(ban ? [homes[ban] ?? []] : Object.values(homes)),
    state.cellularDevices,
    state.deviceGroupDevices,
    state.homeDevices.filter(isDevice),
  ];
  // The end of an earlier pause says nothing about a new status.
  const changes = "status" in updates ? { pausedUntil: undefined, ...updates } : updates;
  // The filtered homeDevices is a new array, but it holds the same draft objects, so writing to
  // them still reaches the state.
  for (const list of lists) {
    for (const device of list) if (isMeant(device)) Object.assign(device, changes);
    // A new name may match another in the same list, so namesakes are sorted out again per list.
    if ("name" in updates) tellApart(list);
  }
}

const among = (ids: string[]) => (device: Device) => ids.includes(identityOf(device));
const inProfile = (id: string) => (device: Device) => device.profileId === id;

/**
 * Makes a reducer that replaces one field; the key fixes the payload's type.
 */
const setter =
  <Key extends keyof DevicesState>(key: Key) =>
  (state: DevicesState, { payload }: PayloadAction<DevicesState[Key]>) => {
    state[key] = payload;
  };

interface ProfileMembers {
  devices: Device | Device[];
  profile: Pick<Profile, "id">;
  /** Unless false, these are all its members: the others lose the profile. No devices, for a deleted one. */
  shouldRemoveProfileIds?: boolean;
}

interface GroupsAnswer {
  /** Whose groups they are, for who keeps that. */
  home: { ban: string; rgStatus?: string; readAt: number };
  deviceGroups: DeviceGroup[];
  deviceList: Told<Device>[];
  deviceGroupLabels?: DeviceGroupLabels;
}

/**
 * Leaving out pausedUntil clears the stored one: a device with pausedUntil 1 that is then sent
 * Blocked ends with undefined.
 */
type StatusChange = { macId: string; ban?: string; status: ConnectedDeviceStatus; pausedUntil?: number };
type MemberUpdates = Partial<Pick<Device, "status" | "pausedUntil" | "profileId">>;

export const devicesSlice = createSlice({
  name: "profileDevices",
  initialState,
  reducers: {
    setHardwareDevices: setter("hardwareDevices"),
    // A status that matches none of the known words stays as it was told.
    setProfiles(state, { payload }: PayloadAction<Profile[]>) {
      state.profiles = payload.map((profile) => ({
        ...profile,
        status: sameWord(ConnectedDeviceStatus, profile.status) ?? profile.status,
      }));
    },
    setTotalDailyUsage: setter("totalDailyUsage"),
    setConnectedDevicesStatus: setter("serviceStatus"),
    setLastUpdateTime: setter("lastUpdateTime"),
    setSelectedDeviceGroupIndex: setter("selectedDeviceGroupIndex"),
    setDeviceGroupSelectedBan: setter("deviceGroupSelectedBan"),
    setDeviceGroupsLabel: setter("deviceGroupLabels"),
    // Groups are left out when namesakes are told apart.
    setHomeDevices(state, { payload }: PayloadAction<ToldHomeDevice[]>) {
      state.homeDevices = payload.map(wholeHomeDevice);
      tellApart(state.homeDevices.filter(isDevice));
    },
    setNewDeviceGroupName: setter("newDeviceGroupName"),

    setNetworkDevices(state, { payload }: PayloadAction<Told<NetworkDevice>[]>) {
      state.networkDevices = wholeDevices(payload);
    },
    setNetworkDevicesForBan(
      state,
      { payload }: PayloadAction<{ ban: string; devices: Told<NetworkDevice>[] }>,
    ) {
      state.networkDevicesByBan[payload.ban] = wholeDevices(payload.devices);
    },
    setCellularDevices(state, { payload }: PayloadAction<Told<CellularDevice>[]>) {
      state.cellularDevices = payload.map(wholeDevice<CellularDevice>);
    },
    // Three parts of the answer are stored: home is not, and deviceGroupSelectedBan keeps its
    // value.
    setDeviceAndGroupApiData(state, { payload }: PayloadAction<GroupsAnswer>) {
      state.deviceGroups = payload.deviceGroups;
      state.deviceGroupDevices = wholeDevices(payload.deviceList);
      state.deviceGroupLabels = payload.deviceGroupLabels;
    },

    // macId and ban are split off so that only the status, and a pausedUntil if sent, is written
    // to the device.
    setStatusDevice(state, { payload: { macId, ban, ...status } }: PayloadAction<StatusChange>) {
      update(state, among([macId]), status, ban);
    },
    setMultipleNetworkDevices(
      state,
      { payload }: PayloadAction<{ macIds: string[]; ban?: string; updates: Partial<NetworkDevice> }>,
    ) {
      update(state, among(payload.macIds), payload.updates, payload.ban);
    },
    setMultipleCellularDevices(
      state,
      { payload }: PayloadAction<{ ctns: string[]; updates: Partial<CellularDevice> }>,
    ) {
      update(state, among(payload.ctns), payload.updates);
    },
    setProfileDevices(
      state,
      { payload }: PayloadAction<{ profileId: string; deviceUpdates: MemberUpdates }>,
    ) {
      update(state, inProfile(payload.profileId), payload.deviceUpdates);
    },
    // The order matters: former members are cleared first, then the named ones set. With members A
    // and B and a call for B, A loses the profile and B gets it back; set first, B would be
    // cleared as well. An empty list just clears.
    setDeviceProfileId(state, { payload }: PayloadAction<ProfileMembers>) {
      const { devices, profile, shouldRemoveProfileIds = true } = payload;
      if (shouldRemoveProfileIds) update(state, inProfile(profile.id), { profileId: undefined });
      update(state, among([devices].flat().map(identityOf)), { profileId: profile.id });
    },

    // Also drops the load status, which is then unset as before the first load.
    resetProfilesDevicesSlice: () => initialState,
  },
});

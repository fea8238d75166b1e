import type { Device, DeviceGroup, TimeZone, Told } from "@quarvel/features/home-network/names";
import type { GroupLabels } from "./labels";

/** On the gateway and cellular together. */
export const MAX_DEVICES_IN_GROUP = 20;
export const MAX_DEVICE_GROUPS_TO_SHOW = 6;
export const DEFAULT_GROUP_IMAGE = "group01";

export const ActionLabels = { MANAGE_DEVICE_GROUP_ACTION: "manageDeviceGroups" } as const;

export interface DeviceDetails {
  /** "4.2 GB" */
  dataUsage24h?: string;
  dataUsage24hRaw?: number;
  /** The whole home's, in the unit of the device's. */
  totalUsage24hRaw?: number;
}

/** A device or line with what the group service tells of it. */
export type GroupDevice = Device & { imageUrl?: string; deviceDetails?: DeviceDetails };

export interface Group extends DeviceGroup {
  /** The zone by which its downtimes begin and end. */
  timezoneObject?: TimeZone;
}

export type NewGroup = Pick<Group, "ban" | "name" | "imageName" | "devices" | "mobilityDevices">;

export interface GroupsCta {
  isVisible?: boolean;
  label?: string;
  action?: string;
}

/** The data of the cards, and the answer to every change. */
export interface DeviceGroupsAnswer {
  ban: string;
  manageDeviceGroups?: { deviceGroups?: Group[] };
  devices?: { devices?: Told<GroupDevice>[] };
  labels?: GroupLabels;
  /** A `RouterStatus`. */
  rgStatus?: string;
  cta?: GroupsCta;
}

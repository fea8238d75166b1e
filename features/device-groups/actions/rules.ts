import { sameWord } from "@quarvel/core/utils/pure";
import {
  DEFAULT_GROUP_IMAGE,
  type Group,
  type GroupDevice,
  type GroupLabelKey,
  type GroupLabels,
  MAX_DEVICE_GROUPS_TO_SHOW,
  MAX_DEVICES_IN_GROUP,
} from "@quarvel/features/device-groups/names";
import { normalizeAmPmString } from "@quarvel/features/home-network/downtimes";
import {
  type CellularDevice,
  ConnectedDeviceStatus,
  ConnectionTypes,
  type Downtime,
  MobileDeviceConnectionType,
} from "@quarvel/features/home-network/names";

type Members = Pick<Group, "devices" | "mobilityDevices">;

/** The label of a notice's title. Its text is the label that `PROBLEM_TEXTS` names. */
export type GroupProblem = keyof typeof PROBLEM_TEXTS;

export const PROBLEM_TEXTS = {
  missingRequiredItems: "missingRequiredItemsDesc",
  completeRequiredField: "completeRequiredFieldDesc",
  selectDevicesToastTitle: "selectDevicesToastDesc",
  toastMaxDeviceGroupDevicesTitle: "toastMaxDeviceGroupDevicesDesc",
  toastMaxDeviceGroupTitle: "toastMaxDeviceGroupDesc",
  noDeviceToAddTitle: "noDeviceToAddDesc",
} as const satisfies Partial<Record<GroupLabelKey, GroupLabelKey>>;

/** Of a group, "9:00pm" may be read as nine in the morning: its "PM" has to stand apart. */
const wholeDowntime = ({ name, startTime, endTime, ...downtime }: Downtime): Downtime => ({
  ...downtime,
  name: name ?? "",
  startTime: startTime && normalizeAmPmString(startTime),
  endTime: endTime && normalizeAmPmString(endTime),
});

/** What a group lacks comes as null, or not at all, and its status may come in other letters. */
export const wholeGroup = (group: Group): Group => ({
  ...group,
  name: group.name ?? "",
  // Laid over an older record, an empty one would take its pause away.
  ...(group.status && { status: sameWord(ConnectedDeviceStatus, group.status) ?? group.status }),
  imageName: group.imageName ?? DEFAULT_GROUP_IMAGE,
  downtimes: (group.downtimes ?? []).map(wholeDowntime),
});

export const isCellular = (device: GroupDevice): device is GroupDevice & CellularDevice =>
  device.connectionType === MobileDeviceConnectionType.CELLULAR;

export const memberIds = ({ devices, mobilityDevices }: Members) => [
  ...(devices ?? []),
  ...(mobilityDevices ?? []),
];

export const isMember = (group: Members, device: GroupDevice) =>
  (isCellular(device) ? group.mobilityDevices : group.devices)?.includes(device.id) ?? false;

/** Only this one joins or leaves: members that the home's list lacks stay until they are unticked, too. */
export function withMemberToggled<Set extends Members>(group: Set, device: GroupDevice): Set {
  const key = isCellular(device) ? "mobilityDevices" : "devices";
  const ids = group[key] ?? [];
  return {
    ...group,
    [key]: ids.includes(device.id) ? ids.filter((id) => id !== device.id) : [...ids, device.id],
  };
}

export function hasSameMembers(one: Members, other: Members): boolean {
  const [ids, otherIds] = [memberIds(one), memberIds(other)];
  return ids.length === otherIds.length && ids.every((id) => otherIds.includes(id));
}

export const freeDevices = (devices: GroupDevice[], groups: Members[]) =>
  devices.filter((device) => !groups.some((group) => isMember(group, device)));

export function groupProblem(group: Members & Pick<Group, "name">): GroupProblem | undefined {
  const count = memberIds(group).length;
  if (!group.name.trim()) return count === 0 ? "missingRequiredItems" : "completeRequiredField";
  if (count === 0) return "selectDevicesToastTitle";
  return count > MAX_DEVICES_IN_GROUP ? "toastMaxDeviceGroupDevicesTitle" : undefined;
}

/** Why no further group can be started. */
export function newGroupProblem(groups: Members[], devices: GroupDevice[]): GroupProblem | undefined {
  if (groups.length >= MAX_DEVICE_GROUPS_TO_SHOW) return "toastMaxDeviceGroupTitle";
  return freeDevices(devices, groups).length === 0 ? "noDeviceToAddTitle" : undefined;
}

export function getDeviceConnectivityLabel(device: GroupDevice, { connectionType }: GroupLabels): string {
  if (isCellular(device)) return connectionType?.Cellular ?? "";
  return (
    (device.connectionType === ConnectionTypes.WIRED ? connectionType?.Wired : connectionType?.WiFi) ?? ""
  );
}

/** Puts a name or a count into a label. */
export const deviceGroupTextReplace = (name: string | number, label = "") =>
  label.split("[[X]]").join(String(name));

export function deviceCountText(group: Members, labels: GroupLabels): string {
  const count = memberIds(group).length;
  return deviceGroupTextReplace(count, count === 1 ? labels.oneDevice : labels.manyDevices);
}

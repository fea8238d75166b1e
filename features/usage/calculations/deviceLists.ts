/*
 * Adds up daily entries by device, by group and by device type, and gives each sum its share of an
 * overall size. The group list is built from the entries and calls the device list for its
 * members, while the type list is built from a finished device list. All shares are measured
 * against the `overall` the caller passes, so it has to cover the same span as the entries.
 */
import { convertToBytes, formatFileSize, type UsageSize } from "@quarvel/core/utils/pure";
import { dateOf } from "./days";
import type { DailyUsageEntry } from "./records";
import { bytesOf, getUsagePercentage, largestFirst, sortBySizeThenName, sumOf } from "./sizes";

/** By device id. */
export type EntriesByDevice = Record<string, DailyUsageEntry[]>;

/** By the group's name. */
export type UsageDeviceGroups = Record<string, { list?: { id: string }[]; groupIcon?: string }>;

export interface DeviceUsageItem {
  deviceId: string;
  name?: string;
  type?: string;
  total: UsageSize;
  usagePercentage: number;
}

interface DeviceSetUsage {
  total: UsageSize;
  usagePercentage: number;
  devices: DeviceUsageItem[];
  deviceCount: number;
}

export interface DeviceGroupUsageItem extends DeviceSetUsage {
  groupName: string;
  groupIcon?: string;
}

export interface DeviceTypeUsageItem extends DeviceSetUsage {
  type: string;
  totalByBytes: number;
}

/** Both ends count. */
interface Span {
  start: number;
  end: number;
}

const UNKNOWN_DEVICE_TYPE = "Unknown";

/**
 * Without a span all entries count. With one, entries outside it add 0.
 */
const bytesIn = (entries: DailyUsageEntry[] = [], span?: Span) =>
  sumOf(entries, (entry) =>
    !span || (dateOf(entry) >= span.start && dateOf(entry) <= span.end) ? bytesOf(entry) : 0,
  );

function shareOf(bytes: number, overall: UsageSize) {
  const total = formatFileSize(bytes);
  return { total, usagePercentage: getUsagePercentage(total, overall) };
}

/** Those that used something. */
export const getDevicesUsageByTime = (byDevice: EntriesByDevice, overall: UsageSize, span?: Span) =>
  Object.entries(byDevice).flatMap(([deviceId, entries]): DeviceUsageItem[] => {
    // Name and type come from the first entry, even when that entry lies outside the span.
    const bytes = bytesIn(entries, span);
    return bytes > 0
      ? [{ deviceId, name: entries[0]?.name, type: entries[0]?.type, ...shareOf(bytes, overall) }]
      : [];
  });

/** Every group, also one that used nothing. */
export function getDeviceGroupUsageByTime(
  byDevice: EntriesByDevice,
  groups: UsageDeviceGroups,
  overall: UsageSize,
  span?: Span,
): DeviceGroupUsageItem[] {
  const items = Object.entries(groups).map(([groupName, { list = [], groupIcon }]) => {
    // A member without entries gets an empty list and adds nothing. Keying by id also makes an id
    // that is listed twice count once.
    const members = Object.fromEntries(list.map(({ id }) => [id, byDevice[id] ?? []]));
    const devices = getDevicesUsageByTime(members, overall, span);
    const bytes = sumOf(Object.values(members), (entries) => bytesIn(entries, span));
    // `deviceCount` is the number of members with usage in the span, not the size of the group: a
    // group of two with one quiet device has a count of 1.
    return { groupName, groupIcon, devices, deviceCount: devices.length, ...shareOf(bytes, overall) };
  });
  return sortBySizeThenName(items);
}

export const sortDevicesInGroupsByUsageDesc = <Group extends { devices: DeviceUsageItem[] }>(
  groups: Group[],
) => groups.map((group) => ({ ...group, devices: [...group.devices].sort(largestFirst) }));

/** The busiest type first, and in each the busiest device. */
export function buildDeviceTypesFromDeviceList(
  all: DeviceUsageItem[],
  overall: UsageSize,
): DeviceTypeUsageItem[] {
  // An empty type falls under Unknown too, which `??` would not do.
  const typeOf = ({ type }: DeviceUsageItem) => type || UNKNOWN_DEVICE_TYPE;
  const types = [...new Set(all.map(typeOf))].map((type) => {
    const devices = all.filter((device) => typeOf(device) === type);
    // The items carry no raw bytes, so the sum is made from their formatted sizes.
    const totalByBytes = sumOf(devices, ({ total }) => convertToBytes(total));
    return { type, devices, deviceCount: devices.length, totalByBytes, ...shareOf(totalByBytes, overall) };
  });
  // The inner sort works on copies and `types` is a new array, so the caller's list stays as it
  // was.
  return sortDevicesInGroupsByUsageDesc(types).sort((one, other) => other.totalByBytes - one.totalByBytes);
}

/** Raises each word's first letter and leaves the rest, so that "TV" stays. */
export const toInitCaps = (words: string) => words.replace(/(^|\s)\S/g, (first) => first.toUpperCase());

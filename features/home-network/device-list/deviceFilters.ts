import type { LinkClick } from "@quarvel/core/analytics";
import { sameWord } from "@quarvel/core/utils/pure";
import { DeviceGroups, DeviceGroupTypes, type NetworkDevice } from "@quarvel/features/home-network/names";

export interface DeviceFilter {
  /** One of `DeviceGroupTypes`. */
  id: string;
  /** What its pill says. */
  capitalized: string;
  iconType?: string;
  analytics?: { linkClick?: LinkClick };
}

const passes = ({ type }: NetworkDevice, filterId: string) =>
  filterId === DeviceGroupTypes.ALL ||
  filterId === type ||
  (filterId === DeviceGroupTypes.SMART && type === DeviceGroups.SMARTDEVICE);

const isForAll = ({ id }: DeviceFilter) => id === DeviceGroupTypes.ALL;

/** The one for all may come as "All". */
const withOwnId = (filter: DeviceFilter): DeviceFilter => ({
  ...filter,
  id: sameWord({ ALL: DeviceGroupTypes.ALL }, filter.id) ?? filter.id,
});

export const getDevices = (devices: NetworkDevice[], filterId: string) =>
  devices.filter((device) => passes(device, filterId));

/** The filters that leave something of these devices, in the order of their words behind the one for all. */
export const getDeviceTypeFilters = (filters: DeviceFilter[], devices: NetworkDevice[]) =>
  filters
    .map(withOwnId)
    .filter(({ id }) => id === DeviceGroupTypes.ALL || devices.some((device) => passes(device, id)))
    .sort((a, b) => Number(isForAll(b)) - Number(isForAll(a)) || a.capitalized.localeCompare(b.capitalized));

/** Those connected now, the busiest first; or those seen before, the latest first. */
export function devicesOfList(devices: readonly NetworkDevice[], isCurrent: boolean): NetworkDevice[] {
  const rank = (device: NetworkDevice) => (isCurrent ? device.dataUsageRank : device.lastConnectedTime) ?? 0;
  return devices
    .filter(({ online, isRG, isAirTiesExtender }) => !!online === isCurrent && !isRG && !isAirTiesExtender)
    .sort((a, b) => rank(b) - rank(a));
}

import type { NetworkDevice } from "@quarvel/features/home-network/names";

/** The gateway and the extenders have rows of their own. */
export const withoutHardware = (devices: NetworkDevice[]) =>
  devices.filter(({ isRG, isAirTiesExtender }) => !isRG && !isAirTiesExtender);

/** Those that are online first, and among them the ones that use most. */
const connectedCompareFunction = (one: NetworkDevice, other: NetworkDevice) =>
  Number(other.online) - Number(one.online) ||
  (other.dataUsageRank ?? 0) - (one.dataUsageRank ?? 0) ||
  one.name.localeCompare(other.name);

export const populateDeviceList = (devices: NetworkDevice[]) =>
  withoutHardware(devices).sort(connectedCompareFunction);

/** The one that left last comes first. */
export const departedDevices = (devices: NetworkDevice[]) =>
  withoutHardware(devices)
    .filter(({ online }) => !online)
    .sort((one, other) => (other.lastConnectedTime ?? 0) - (one.lastConnectedTime ?? 0));

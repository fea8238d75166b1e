import {
  type CellularDevice,
  type Device,
  DeviceGroups,
  isConnectedDevice,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";

const KINDS_WITH_LINES: unknown[] = [DeviceGroups.MOBILE, DeviceGroups.TABLET, DeviceGroups.WEARABLE];

export const mayHaveLine = ({ type, associatedCtn }: NetworkDevice) =>
  Boolean(associatedCtn) || KINDS_WITH_LINES.includes(type);

/** What a device or a line can be linked to, and what of that it is linked to now. */
export function partnersOf(
  subject: Device,
  devices: NetworkDevice[],
  lines: CellularDevice[],
): { candidates: Device[]; current?: Device } {
  if (isConnectedDevice(subject)) {
    const { associatedCtn } = devices.find(({ macId }) => macId === subject.macId) ?? subject;
    return { candidates: lines, current: lines.find(({ ctn }) => ctn === associatedCtn) };
  }
  return {
    candidates: devices.filter(mayHaveLine),
    current: devices.find(({ associatedCtn }) => associatedCtn === subject.ctn),
  };
}

/** Of a device and a line, in either order. */
export function pairOf(...both: [Device, Device]) {
  const identity = (device: Device) =>
    isConnectedDevice(device) ? { macId: device.macId } : { ctn: device.ctn };
  return { macId: "", ctn: "", ...identity(both[0]), ...identity(both[1]) };
}

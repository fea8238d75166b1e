import { validateCoordinate } from "@quarvel/features/map";
import type { DeviceLocation } from "./records";

export const placeOf = ({ geometry }: DeviceLocation) => validateCoordinate(geometry?.[0]?.coordinate);

export const confidenceOf = ({ geometry }: DeviceLocation) => geometry?.[0]?.confidenceRadius ?? 0;

export const nameOf = ({ properties }: DeviceLocation) =>
  properties.lineNickname || properties.deviceName || "";

export const initialOf = (device: DeviceLocation) => ([...nameOf(device)][0] ?? "?").toUpperCase();

export const thisPhoneFirst = (devices: DeviceLocation[]) => [
  ...devices.filter(({ properties }) => properties.isCurrentDevice),
  ...devices.filter(({ properties }) => !properties.isCurrentDevice),
];

/** The devices that share their location, whether or not it is known at the moment. */
export const getAllowedDevices = (devices: DeviceLocation[] = []) =>
  thisPhoneFirst(devices.filter(({ properties }) => properties.isShared));

export const isChoiceChanged = (chosen: string[], saved: string[]) =>
  [...chosen].sort().join() !== [...saved].sort().join();

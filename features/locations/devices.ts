/*
 * Answers questions about device records: where a device is, what it is called, whether it shares
 * and whether a choice differs. The given arrays are left as they are, and sharing falls back on
 * the place when the server says nothing of it.
 */
import { isYes } from "@quarvel/core/utils/pure";
import { validateCoordinate } from "@quarvel/features/map";
import type { DeviceLocation } from "./records";

/** Some answers have texts for numbers. An empty one tells no place. */
const degreesOf = (figure: unknown) => Number.parseFloat(String(figure));

export function placeOf({ geometry }: DeviceLocation) {
  // Missing geometry or an empty list gives undefined here, which degreesOf turns into NaN for the
  // validation to judge.
  const { latitude, longitude } = geometry?.[0]?.coordinate ?? {};
  return validateCoordinate({ latitude: degreesOf(latitude), longitude: degreesOf(longitude) });
}

export const confidenceOf = ({ geometry }: DeviceLocation) => Number(geometry?.[0]?.confidenceRadius) || 0;

export const nameOf = ({ properties }: DeviceLocation) =>
  properties.lineNickname || properties.deviceName || "";

/**
 * Spreading splits by code point, so a leading emoji isn't cut in half. A device without a name
 * gets "?".
 */
export const initialOf = (device: DeviceLocation) => ([...nameOf(device)][0] ?? "?").toUpperCase();

export const thisPhoneFirst = (devices: DeviceLocation[]) => [
  ...devices.filter(({ properties }) => properties.isCurrentDevice),
  ...devices.filter(({ properties }) => !properties.isCurrentDevice),
];

/** Also while its place is not known, if the server says so. */
export const isSharing = (device: DeviceLocation) => {
  const { isShared } = device.properties;
  return isShared === undefined ? !!placeOf(device) : isYes(isShared);
};

export const getAllowedDevices = (devices: DeviceLocation[] = []) =>
  thisPhoneFirst(devices.filter(isSharing));

/**
 * Order doesn't count: both lists are sorted as copies, so ["2", "1"] against ["1", "2"] is no
 * change.
 */
export const isChoiceChanged = (chosen: string[], saved: string[]) =>
  [...chosen].sort().join() !== [...saved].sort().join();

import { DeviceGroups, normalizeDeviceType } from "@quarvel/features/home-network/names";
import { text } from "../texts";

export interface DeviceTypeSelection {
  /** One of `DeviceGroups`; empty for a kind that is not offered. */
  id: string;
  label: string;
}

/** Gateways and extenders are known by what they are, so nothing can be declared one. */
const OFFERED = [
  DeviceGroups.MOBILE,
  DeviceGroups.COMPUTER,
  DeviceGroups.TABLET,
  DeviceGroups.TV,
  DeviceGroups.GAME,
  DeviceGroups.ENTERTAINMENT,
  DeviceGroups.SMARTDEVICE,
  DeviceGroups.CAMERA,
  DeviceGroups.WEARABLE,
  DeviceGroups.PRINTER,
  DeviceGroups.HUB,
  DeviceGroups.OTHER,
] as const;

export const deviceTypeOptions = (): DeviceTypeSelection[] =>
  OFFERED.map((id) => ({ id, label: text(`homeDevices.types.${id}`) }));

export function getInitialDeviceTypeSelection(
  rawType: string | undefined,
  options: DeviceTypeSelection[],
): DeviceTypeSelection {
  if (!rawType) return { id: "", label: "" };
  const wanted = normalizeDeviceType(rawType);
  const known = options.find(({ id, label }) => [id, label].map(normalizeDeviceType).includes(wanted));
  return known ?? { id: "", label: rawType };
}

export const deviceTypeName = (rawType: string): string =>
  getInitialDeviceTypeSelection(rawType, deviceTypeOptions()).label;

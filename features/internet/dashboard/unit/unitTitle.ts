import type { HardwareDevice } from "@quarvel/features/home-network/names";
import type { RgExtenderDetailsParams } from "@quarvel/features/internet/names";

/** The loaded hardware follows renames, but may be another home's: then the name that the page was opened with serves. */
export function unitTitle(
  params: RgExtenderDetailsParams,
  hardware: Pick<HardwareDevice, "macId" | "name">[],
  extender: string,
): string {
  const { deviceId, deviceType, deviceName } = params ?? {};
  const name = hardware.find(({ macId }) => macId === deviceId)?.name || deviceName;
  if (name) return name.trim();
  return deviceType?.trim().toUpperCase() === "EXTENDER" ? extender : "";
}

import { controlsOf } from "../devices/traits";
import { type SmartDevice, SmartDeviceState } from "../smartHome";

/** "When … is …" or "Set … to …". A rule is its starter's line, followed by those of its actions. */
export interface RuleLine {
  deviceId: string;
  state: SmartDeviceState;
}

export const EMPTY_LINE: RuleLine = { deviceId: "", state: SmartDeviceState.NONE };

/** A device stands in one line only: a rule that switched its own starter would never come to rest. */
export const deviceOptions = (devices: SmartDevice[], lines: RuleLine[], index: number) =>
  devices.filter(
    (device) =>
      controlsOf(device).length > 0 &&
      !lines.some((line, other) => other !== index && line.deviceId === device.deviceId),
  );

/** The states of the device's first trait that has any. */
export const getTraitOptions = (device?: SmartDevice) => (device && controlsOf(device)[0]?.states) ?? [];

export const isComplete = (lines: RuleLine[]) => lines.every(({ state }) => state !== SmartDeviceState.NONE);

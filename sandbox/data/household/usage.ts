import { convertToUnit, fileSizeText, type SizeUnit } from "@quarvel/core/utils/pure";
import { DeviceGroups } from "@quarvel/features/home-network/names";
import { HOUR_MS } from "../../frame/clock";
import type { StoredDevice } from "./model";
import { noise, seedOf } from "./noise";
import type { Period } from "./periods";

/** In bytes. */
export interface Traffic {
  down: number;
  up: number;
}

const MEGABYTE = 1024 ** 2;
/** The homes lie six hours west of Greenwich. */
const HOME_OFFSET_HOURS = -6;
/** How busy a home is, in tenths, from midnight on. */
const RHYTHM = [2, 1, 1, 1, 1, 1, 2, 4, 5, 5, 5, 5, 6, 5, 5, 6, 7, 8, 9, 10, 10, 10, 7, 4];
const SHARE_OF_IDLE_HOURS = 0.15;

/** What a device uses in an hour. Every figure of home usage is a sum of these. */
function trafficOf(device: StoredDevice, seed: number, hour: number): Traffic {
  const isThere =
    hour >= Math.floor(device.firstSeenAt / HOUR_MS) && hour * HOUR_MS < (device.leftAt ?? Infinity);
  const chance = noise(seed, hour);
  if (!isThere || chance < SHARE_OF_IDLE_HOURS) return { down: 0, up: 0 };

  const homeHour = hour + HOME_OFFSET_HOURS;
  const mood = 0.4 + 1.2 * noise(~seed, Math.floor(homeHour / 24));
  const bytes = device.usageWeight * MEGABYTE * ((RHYTHM[homeHour % 24] ?? 0) / 10) * mood * 2 * chance;
  const upShare = device.type === DeviceGroups.CAMERA ? 0.9 : 0.12;
  return { down: Math.round(bytes * (1 - upShare)), up: Math.round(bytes * upShare) };
}

/** Of one device, a group's or the whole home's. */
export function trafficIn(devices: StoredDevice[], { from, to }: Period): Traffic {
  const sum = { down: 0, up: 0 };
  for (const device of devices) {
    const seed = seedOf(device.macId);
    for (let hour = from; hour < to; hour++) {
      const { down, up } = trafficOf(device, seed, hour);
      sum.down += down;
      sum.up += up;
    }
  }
  return sum;
}

export const bytesOf = ({ down, up }: Traffic) => down + up;

export const inUnit = (bytes: number, unit: SizeUnit) =>
  Math.round(convertToUnit({ size: bytes, unitType: "B" }, unit) * 100) / 100;

/** One record as the app's usage pages read it. A series keeps to one unit. */
export function usageRecord(devices: StoredDevice[], period: Period, unit: SizeUnit) {
  const { from: _from, to: _to, ...when } = period;
  const traffic = trafficIn(devices, period);
  return {
    ...when,
    unit,
    actualValue: bytesOf(traffic),
    adjustedValue: inUnit(bytesOf(traffic), unit),
    downloadValue: inUnit(traffic.down, unit),
    uploadValue: inUnit(traffic.up, unit),
    downloadBytes: traffic.down,
    uploadBytes: traffic.up,
    downloadData: fileSizeText(traffic.down),
    uploadData: fileSizeText(traffic.up),
  };
}

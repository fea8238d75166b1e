import { convertToBytes, type SizeUnit, Tempo } from "@quarvel/core/utils/pure";
import { DeviceGroups } from "@quarvel/features/home-network/names";
import {
  type DeviceDayUsage,
  type Last31Days,
  localMidnightOf,
} from "@quarvel/features/home-network/usage-data";

const HIGHEST_USAGE_DEVICES = 3;
const LAST_7_DAYS = 7;
/** Up to here a timestamp counts seconds. */
const MAX_TIMESTAMP_LENGTH = 9_999_999_999;

/** This card has words of its own for them. */
const KINDS: Record<string, DeviceGroups> = { phone: DeviceGroups.MOBILE, ipad: DeviceGroups.TABLET };

/** A moment of a day, and the bytes of that day. */
export interface UsagePoint {
  x: number;
  y: number;
}

export interface DeviceRecord {
  /** The day at 00:00 UTC. */
  date: number;
  upload: number;
  download: number;
  adjustedValue: number;
  /** Bytes without one. */
  unit?: SizeUnit;
  id: string;
  name?: string;
  type?: string;
}

export interface UsageGraph {
  byHouse?: UsagePoint[];
  byDevice?: Record<string, DeviceRecord[]>;
}

export interface UsageChartData {
  /** Of the home that the internet chart shows. */
  ban?: string;
  header?: string;
  graph?: UsageGraph;
  labels?: { voiceOfApp?: string; usageUsed?: string; usageDetails?: string };
}

export interface DeviceWeek {
  id: string;
  name: string;
  type: string;
  dataPoints: UsagePoint[];
  bytes: number;
}

const startOf = (day: number) => localMidnightOf(day <= MAX_TIMESTAMP_LENGTH ? day * 1000 : day);

export const dayOf = (moment: number) => Tempo.localDay(new Date(moment));

function inBytes({ date, unit = "B", name = "", type = "", ...amounts }: DeviceRecord): DeviceDayUsage {
  const bytes = (size = 0) => convertToBytes({ size, unitType: unit });
  return {
    dateTimeStamp: startOf(date),
    adjustedValue: bytes(amounts.adjustedValue),
    downloadValue: bytes(amounts.download),
    uploadValue: bytes(amounts.upload),
    label: name,
    type: KINDS[type] ?? type,
  };
}

/** A card's series in one unit and one kind of timestamp, oldest first. The home's directions are its devices'. */
export function usageDaysOf({ byHouse = [], byDevice = {} }: UsageGraph): Last31Days {
  const devices = Object.fromEntries(Object.entries(byDevice).map(([id, days]) => [id, days.map(inBytes)]));
  const home = byHouse
    .map(({ x, y = 0 }) => ({
      dateTimeStamp: startOf(x),
      adjustedValue: y,
      downloadValue: 0,
      uploadValue: 0,
    }))
    .sort((a, b) => a.dateTimeStamp - b.dateTimeStamp);
  const homeByDay = new Map(home.map((day) => [dayOf(day.dateTimeStamp), day]));
  for (const record of Object.values(devices).flat()) {
    const day = homeByDay.get(dayOf(record.dateTimeStamp));
    if (!day) continue;
    day.downloadValue += record.downloadValue;
    day.uploadValue += record.uploadValue;
  }
  return { home, devices };
}

/** What the chart shows: the last week of the whole, and of the devices that used most in it. */
export function lastWeekOf({ home, devices }: Last31Days): { total: UsagePoint[]; devices: DeviceWeek[] } {
  const total = home.slice(-LAST_7_DAYS).map((day) => ({ x: day.dateTimeStamp, y: day.adjustedValue }));
  const weeks = Object.entries(devices).map(([id, days]) => {
    const bytesByDay = new Map(days.map((day) => [dayOf(day.dateTimeStamp), day.adjustedValue]));
    const dataPoints = total.map(({ x }) => ({ x, y: bytesByDay.get(dayOf(x)) ?? 0 }));
    const bytes = dataPoints.reduce((sum, { y }) => sum + y, 0);
    return { id, name: days.at(-1)?.label ?? "", type: days.at(-1)?.type ?? "", dataPoints, bytes };
  });
  const used = weeks.filter(({ bytes }) => bytes > 0).sort((a, b) => b.bytes - a.bytes);
  return { total, devices: used.slice(0, HIGHEST_USAGE_DEVICES) };
}

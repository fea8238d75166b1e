import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { MILLISECONDS_PER_DAY } from "./constants";
import { fillMissingDaysWithZero, stampOf } from "./days";
import type { EntriesByDevice, UsageDeviceGroups } from "./deviceLists";
import type { DailyUsageEntry } from "./records";
import { amountOf } from "./sizes";

export interface InternetUsageGraph {
  byHouse: DailyUsageEntry[];
  byDevice: EntriesByDevice;
}

export interface Last31DaysUsage {
  /** The house's amounts are bytes, whatever unit they name. */
  graph?: Partial<InternetUsageGraph>;
  deviceGroups?: UsageDeviceGroups;
  currentStartDate?: number;
}

export interface HourlyUsage {
  dataUsage?: {
    /** The whole home's hours. */
    dailyUsageData?: DailyUsageEntry[];
    devicesDailyUsageData?: DailyUsageEntry[];
    /** The totals of seven days, today among them. */
    weeklyUsageData?: DailyUsageEntry[];
  };
  deviceGroups?: UsageDeviceGroups;
}

export interface BillingCycleUsage {
  /** `timestamp` is the period's start. */
  billingCycleData?: { value?: number; label?: string; timestamp: number }[];
  unit?: string;
}

const UNKNOWN_DEVICE_ID = "unknown-device-id";

const usedDays = (entries: unknown, today: CalendarDay) =>
  fillMissingDaysWithZero(
    Array.isArray(entries) ? entries.filter((entry) => amountOf(entry) > 0) : [],
    today,
  );

/** Each series from its first day with usage on, without gaps. A device that used nothing is left out. */
export function getLast31DaysGraph({ graph }: Last31DaysUsage, today: CalendarDay): InternetUsageGraph {
  const devices = Object.entries(graph?.byDevice ?? {}).map(
    ([id, entries]) => [id, usedDays(entries, today)] as const,
  );
  return {
    byHouse: usedDays(graph?.byHouse, today),
    byDevice: Object.fromEntries(devices.filter(([, days]) => days.length > 0)),
  };
}

export function getNormalizedUsageData({ dataUsage }: HourlyUsage): InternetUsageGraph {
  const { dailyUsageData: hours = [], devicesDailyUsageData: devices = [] } = dataUsage ?? {};
  const date = hours[0]?.dateTimeStamp ?? Date.now();
  const byDevice: EntriesByDevice = {};
  for (const device of devices) {
    const id = device.macId || UNKNOWN_DEVICE_ID;
    byDevice[id] = [...(byDevice[id] ?? []), { ...device, id, date, name: device.label }];
  }
  return { byHouse: hours.map((hour) => ({ ...hour, date: hour.dateTimeStamp ?? 0 })), byDevice };
}

/** A bill period's last day. */
export const billPeriodEnd = (start: number) =>
  Tempo.utc(start).add(1, "month").valueOf() - MILLISECONDS_PER_DAY;

/** The answer ends with the period that runs, which is no bill yet. */
export const previousBills = (
  { billingCycleData = [], unit }: BillingCycleUsage,
  today: CalendarDay,
): BillingCycleUsage => ({
  unit,
  billingCycleData: billingCycleData.filter(({ timestamp }) => billPeriodEnd(timestamp) < stampOf(today)),
});

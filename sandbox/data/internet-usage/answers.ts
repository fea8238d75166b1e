/*
 * Answers the internet usage requests: by hour, for the last 31 days, and by billing cycle. Each
 * answer first settles which devices count, then asks the period helpers for time spans and sums
 * the traffic of the devices over them. All figures come from trafficIn, so the totals of
 * different pages agree as long as their periods do.
 */
import { convertToUnit, formatFileSize, type SizeUnit } from "@quarvel/core/utils/pure";
import type {
  BillingUsageData,
  HourlyInternetUsage,
  InternetUsageDay,
  Last31DaysInternetUsage,
  UsageBucketList,
  UsageDeviceGroups,
} from "@quarvel/features/home-network/usage-data";
import { DAY_MS } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import type { Home, StoredDevice } from "../household/model";
import { billCycles, type Day, lastDays, lastHours, type Period } from "../household/periods";
import { serviceStateOf } from "../household/status";
import { bytesOf, inUnit, trafficIn, usageRecord } from "../household/usage";
import { usageReports } from "../usage/reports";
import { cycleOf } from "../wireless/usage";
import { dataUsageAnalytics } from "./analytics";

const BILL_CYCLES = 4;

/**
 * Before installation no device counts, so totals are zero and the per-device lists are empty. The
 * device groups are still sent, since deviceGroupsOf reads the home itself.
 */
const countedDevices = (call: Call, home: Home) =>
  serviceStateOf(call, home) === "preInstall" ? [] : home.devices;

/**
 * The first day of the cycle belongs to the wireless account with the home's ban, so the home's
 * cycles follow that account's.
 */
const cyclesOf = (call: Call, { ban }: Home, count: number) =>
  billCycles(call, cycleOf(call, ownAccount(call.customer, ban)).firstDay, count);

/**
 * Keyed by group name: if two groups shared a name, the later one would replace the earlier.
 */
const deviceGroupsOf = ({ groups }: Home): UsageDeviceGroups =>
  Object.fromEntries(
    groups.map(({ name, devices, imageName }) => [
      name,
      { list: devices.map((id) => ({ id })), groupIcon: imageName },
    ]),
  );

const dayRecord = (devices: StoredDevice[], day: Day, unit: SizeUnit) => ({
  ...usageRecord(devices, day, unit),
  date: Date.parse(day.date),
});

/** Lean: a crowded home's week has tens of thousands of these records. */
const bucketsOf = (devices: StoredDevice[], periods: Period[]): UsageBucketList =>
  periods.map((period) => ({
    [period.dateTimeStamp]: devices.flatMap((device) => {
      // Asked for one device at a time, because the record needs that device's own sums.
      const { down, up } = trafficIn([device], period);
      // flatMap drops the empty array, so silent devices take no space. The period keeps its key
      // even when its list ends up empty.
      if (down + up === 0) return [];
      return { macId: device.macId, actualValue: down + up, downloadBytes: down, uploadBytes: up };
    }),
  }));

/**
 * The headline total gets whatever unit formatFileSize picks, while the series stay in MB by hour
 * and GB by day so that their values can be compared.
 */
export function hourlyUsage(call: Call, home: Home, days: number): HourlyInternetUsage {
  const devices = countedDevices(call, home);
  const week = lastDays(call, 7);
  // Relies on lastDays returning seven days with today last.
  const today = week[6] as Day;
  const { size, unitType } = formatFileSize(bytesOf(trafficIn(devices, today)));
  // One hour more, for the week in which the clocks go back.
  const hours = lastHours(call, days * 24 + 1);
  return {
    totalUsageValues: { dailyUsageData: { totalValue: size, unit: unitType } },
    dataUsage: {
      dailyUsageData: hours
        .filter(({ from }) => from >= today.from)
        .reverse()
        .map((hour) => usageRecord(devices, hour, "MB")),
      devicesDailyUsageData: devices.map((device) => ({
        ...dayRecord([device], today, "MB"),
        macId: device.macId,
        label: device.name,
        type: device.type,
      })),
      weeklyUsageData: week.map((day) => dayRecord(devices, day, "GB")),
      hourlyPerDeviceUsageData: bucketsOf(devices, hours),
      dailyPerDeviceUsageData: bucketsOf(devices, lastDays(call, days, "yesterday")),
    },
    deviceGroups: deviceGroupsOf(home),
    dataUsageAnalytics,
  };
}

/**
 * Leaves out days without traffic. The test is on bytes, not on the rounded value, so a day of
 * very little use stays in even if it shows as 0 in a large unit.
 */
function usedDays(devices: StoredDevice[], days: Day[], unit: SizeUnit): InternetUsageDay[] {
  return days.flatMap((day) => {
    const traffic = trafficIn(devices, day);
    if (bytesOf(traffic) === 0) return [];
    return {
      date: Date.parse(day.date),
      dateTimeStamp: day.dateTimeStamp,
      unit,
      adjustedValue: inUnit(bytesOf(traffic), unit),
      download: inUnit(traffic.down, unit),
      upload: inUnit(traffic.up, unit),
    };
  });
}

/**
 * The house graph is in bytes and the device graphs are in MB. A device without any used day still
 * has its key, with an empty list.
 */
export function last31DaysUsage(call: Call, home: Home): Last31DaysInternetUsage {
  const devices = countedDevices(call, home);
  const days = lastDays(call, 31, "yesterday");
  const [cycle] = cyclesOf(call, home, 1);
  const daysOf = (device: StoredDevice) =>
    usedDays([device], days, "MB").map((day) => ({
      ...day,
      id: device.macId,
      name: device.name,
      type: device.type,
    }));
  return {
    graph: {
      byHouse: usedDays(devices, days, "B"),
      byDevice: Object.fromEntries(devices.map((device) => [device.macId, daysOf(device)])),
    },
    deviceGroups: deviceGroupsOf(home),
    currentStartDate: cycle && Date.parse(cycle.date),
    analytics: usageReports,
  };
}

export function billingUsage(call: Call, home: Home): BillingUsageData {
  const devices = countedDevices(call, home);
  const dayText = (moment: number) =>
    new Date(moment).toLocaleDateString(`${call.language}-US`, {
      month: "short",
      day: "numeric",
      timeZone: "UTC",
    });
  // Only the start of today is needed, as the limit for the running cycle.
  const [today] = lastDays(call, 1) as [Day];
  // On the first day of a cycle the limit equals the cycle's start, so trafficIn has no hours to
  // add and the value is 0.
  const billingCycleData = cyclesOf(call, home, BILL_CYCLES).map((cycle) => {
    const timestamp = Date.parse(cycle.date);
    // setUTCMonth returns a timestamp and carries December over into January. A cycle from Mar 12
    // has its next start on Apr 12, and the label takes off a day: "Mar 12 - Apr 11".
    const nextStart = new Date(timestamp).setUTCMonth(new Date(timestamp).getUTCMonth() + 1);
    // Whole days only, and not rounded: the app also adds a cycle up from its days, and must find the same.
    const bytes = bytesOf(trafficIn(devices, { ...cycle, to: Math.min(cycle.to, today.from) }));
    return {
      timestamp,
      label: `${dayText(timestamp)} - ${dayText(nextStart - DAY_MS)}`,
      value: convertToUnit({ size: bytes, unitType: "B" }, "GB"),
    };
  });
  // The range is the label of the last cycle in the list, or undefined if there are none.
  return { billingCycleData, unit: "GB", billingRange: billingCycleData.at(-1)?.label };
}

/*
 * Builds what the internet usage screen shows for today, the week, the running bill and the past
 * bills: the graph's points, a total, the dates and the device and group lists. Week and running
 * bill each choose their days and share `filterOfDays`, which takes total, dates and lists from
 * that same choice. The graph is expected in the form `internetAnswers` gives it, with gaps
 * already filled, because days are picked by counting entries.
 */
import { convertToBytes, formatFileSize, type UsageSize } from "@quarvel/core/utils/pure";
import { LAST_7_DAYS, LAST_31_DAYS, MILLISECONDS_PER_DAY } from "./constants";
import { DAY_LABEL_FORMAT, dateOf, formatTimestampForGraph, oldestFirst, zeroDay } from "./days";
import {
  type DeviceGroupUsageItem,
  type DeviceUsageItem,
  getDeviceGroupUsageByTime,
  getDevicesUsageByTime,
  type UsageDeviceGroups,
} from "./deviceLists";
import { type BillingCycleUsage, billPeriodEnd, type InternetUsageGraph } from "./internetAnswers";
import type { DailyUsageEntry, UsageFilterData } from "./records";
import { amountOf, bytesOf, pointOf, sumOf } from "./sizes";

/** The bills have no lists. Each builder gives nothing for a home without entries. */
export interface InternetUsageFilterData extends UsageFilterData {
  deviceList?: DeviceUsageItem[];
  groupList?: DeviceGroupUsageItem[];
  /** The whole home's, for the ranges that go by days. */
  days?: DailyUsageEntry[];
}

/**
 * The span keeps the lists to the days shown. Today's hours pass none, so all their device entries
 * count.
 */
const listsOf = (
  { byDevice }: InternetUsageGraph,
  groups: UsageDeviceGroups,
  overall: UsageSize,
  span?: { start: number; end: number },
) => ({
  deviceList: getDevicesUsageByTime(byDevice, overall, span),
  groupList: getDeviceGroupUsageByTime(byDevice, groups, overall, span),
});

export function buildInternetUsageTodayFilterData(
  graph: InternetUsageGraph,
  groups: UsageDeviceGroups = {},
  week: DailyUsageEntry[] = [],
): InternetUsageFilterData | undefined {
  const hours = oldestFirst(graph.byHouse);
  if (hours.length === 0) return undefined;
  // Hours name their own unit and go through `bytesOf`; the house's days are bytes already and go
  // through `amountOf`.
  const usageTotal = formatFileSize(sumOf(hours, bytesOf));
  const latest = hours.at(-1)?.date;
  // Today is the last of the seven days, so yesterday is the one before it. With fewer entries
  // that position could be another day, so no comparison is given.
  const yesterday = week.length === LAST_7_DAYS ? oldestFirst(week).at(-2) : undefined;
  return {
    dataPoints: hours.map((hour) => pointOf(bytesOf(hour), formatTimestampForGraph(dateOf(hour), "h A"))),
    usageTotal,
    prevUsageTotal: yesterday && bytesOf(yesterday) > 0 ? formatFileSize(bytesOf(yesterday)) : undefined,
    startDate: latest,
    endDate: latest,
    ...listsOf(graph, groups, usageTotal),
  };
}

function filterOfDays(
  days: DailyUsageEntry[],
  graph: InternetUsageGraph,
  groups: UsageDeviceGroups,
): InternetUsageFilterData {
  const usageTotal = formatFileSize(sumOf(days, amountOf));
  // Without days both dates are undefined, the total is zero and the span below shrinks to 0.
  const [startDate, endDate] = [days[0]?.date, days.at(-1)?.date];
  return {
    days,
    dataPoints: days.map((day) =>
      pointOf(amountOf(day), formatTimestampForGraph(dateOf(day), DAY_LABEL_FORMAT, true)),
    ),
    usageTotal,
    startDate,
    endDate,
    ...listsOf(graph, groups, usageTotal, { start: startDate ?? 0, end: endDate ?? 0 }),
  };
}

export function buildInternetUsageWeekFilterData(
  graph: InternetUsageGraph,
  groups: UsageDeviceGroups = {},
): InternetUsageFilterData | undefined {
  // With ten days the last seven form the week and the earlier three the previous total, which
  // then covers less than a full week.
  const days = oldestFirst(graph.byHouse);
  if (days.length === 0) return undefined;
  return {
    ...filterOfDays(days.slice(-LAST_7_DAYS), graph, groups),
    prevUsageTotal: formatFileSize(sumOf(days.slice(-2 * LAST_7_DAYS, -LAST_7_DAYS), amountOf)),
  };
}

/** Zero days from the bill's start to the first day with usage, unless the start is too old to be believed. */
function fromBillStart(days: DailyUsageEntry[], billStart: number): DailyUsageEntry[] {
  const [first, last] = [days[0], days.at(-1)];
  // An empty list has no first day to fill up to, so it comes back as it is.
  if (!first || !last || dateOf(last) - billStart > LAST_31_DAYS * MILLISECONDS_PER_DAY) return days;
  // Rounded up so that a start within a day still gets its bar: from 06:00 on the 3rd to midnight
  // on the 5th is 1.75 days, which gives two zero days. The caller has dropped the days before the
  // start, so the length can't be negative.
  const length = Math.ceil((dateOf(first) - billStart) / MILLISECONDS_PER_DAY);
  return [
    ...Array.from({ length }, (_, day) => zeroDay(first, billStart + day * MILLISECONDS_PER_DAY)),
    ...days,
  ];
}

export function buildInternetUsageUnbilledFilterData(
  graph: InternetUsageGraph,
  billStart: number | undefined,
  groups: UsageDeviceGroups = {},
): InternetUsageFilterData | undefined {
  const days = oldestFirst(graph.byHouse);
  if (days.length === 0) return undefined;
  // Without a known start, the latest 31 days stand in for the bill.
  if (billStart === undefined) return filterOfDays(days.slice(-LAST_31_DAYS), graph, groups);
  // This may leave no days, when the bill starts today. The result is then a filter with no bars
  // and a zero total, unlike the undefined for a home without entries.
  const unbilled = days.filter((day) => dateOf(day) >= billStart);
  return filterOfDays(fromBillStart(unbilled, billStart), graph, groups);
}

export function buildInternetUsageBillsFilterData({
  billingCycleData = [],
  unit = "B",
}: BillingCycleUsage): InternetUsageFilterData | undefined {
  // Sorted as a copy, since the first and last period set the dates and the answer's order is not
  // relied on.
  const periods = [...billingCycleData].sort((one, other) => one.timestamp - other.timestamp);
  const [first, last] = [periods[0], periods.at(-1)];
  if (!first || !last) return undefined;
  // A period without a value still gets its point, at zero, and one without a label is named by
  // its start day.
  const dataPoints = periods.map(({ value = 0, label, timestamp }) =>
    pointOf(
      convertToBytes({ size: value, unitType: unit }),
      label ?? formatTimestampForGraph(timestamp, DAY_LABEL_FORMAT, true),
    ),
  );
  // The timestamps are starts, so the end date has to be worked out from the last period: a start
  // on 04-05 ends on 05-04.
  return {
    dataPoints,
    usageTotal: formatFileSize(sumOf(dataPoints, ({ value }) => value)),
    startDate: first.timestamp,
    endDate: billPeriodEnd(last.timestamp),
  };
}

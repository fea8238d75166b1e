/*
 * Builds the figures of the four time ranges for each line and for the whole account.
 * `buildWirelessFilteredData` first has the month and the bills sorted into days, then cuts the
 * day, the week and the unbilled part out of the month by position or date, and takes the bills as
 * they are. Each cut ends in `filterOf`, which adds up the days and those they are compared with.
 */
import { type CalendarDay, formatFileSize, Tempo } from "@quarvel/core/utils/pure";
import { LAST_7_DAYS, type TimeRangeSelection, WIRELESS_BILL_PERIOD_KEYS } from "./constants";
import { DAY_LABEL_FORMAT, dayRangeText, formatTimestampForGraph } from "./days";
import type { UsageFilterData } from "./records";
import { pointOf } from "./sizes";
import type { WirelessUsageAnswer } from "./wirelessAnswer";
import {
  currentBillStartDate,
  type DayRange,
  getBillPeriodDateRange,
  type LineDayUsage,
  processWirelessUsageData,
  totalsOf,
  type UsageTotals,
} from "./wirelessDays";

export interface WirelessFilterData extends UsageFilterData {
  days: LineDayUsage[];
  totals: UsageTotals;
  /** As many days before, where there are some to compare with. */
  prevDays?: LineDayUsage[];
  prevTotals?: UsageTotals;
}

/** By line id, and under `ACCOUNT_CTN_HOUSE` the whole account. */
type WirelessFilters = Record<TimeRangeSelection, Record<string, WirelessFilterData | undefined>>;

const dayPoint = ({ date, dataUsed }: LineDayUsage) =>
  pointOf(dataUsed, formatTimestampForGraph(date, DAY_LABEL_FORMAT, true));

/**
 * `before` left out means that there is nothing to compare with, while an empty list gives totals
 * of 0. Bars can be passed in where they don't match the days one to one, as for today and for the
 * bills.
 */
function filterOf(
  days: LineDayUsage[],
  before?: LineDayUsage[],
  dataPoints = days.map(dayPoint),
): WirelessFilterData {
  const totals = totalsOf(days);
  const prevTotals = before && totalsOf(before);
  return {
    days,
    dataPoints,
    totals,
    prevDays: before,
    prevTotals,
    usageTotal: formatFileSize(totals.dataUsed),
    prevUsageTotal: prevTotals && formatFileSize(prevTotals.dataUsed),
    startDate: days[0]?.date,
    endDate: days.at(-1)?.date,
  };
}

// The month's days have no gaps and end with today.

const weekFilterUsageData = (month: LineDayUsage[]) =>
  filterOf(month.slice(-LAST_7_DAYS - 1, -1), month.slice(-2 * LAST_7_DAYS - 1, -LAST_7_DAYS - 1));

/** Lines are not measured by the hour, so today's bar stands beside yesterday's. */
const todayFilter = (month: LineDayUsage[], today: CalendarDay): WirelessFilterData => ({
  ...filterOf(month.slice(-1), month.slice(-2, -1), month.slice(-2).map(dayPoint)),
  // Today's date is read on the customer's clock.
  endDate: Tempo(today).valueOf(),
});

/**
 * Compares equal stretches: on March 15, with a bill from March 10, six days stand against the
 * first six of the last bill. With `billStart` at 0 the whole month stays.
 */
function unbilledFilter(month: LineDayUsage[], lastBill: LineDayUsage[], billStart = 0) {
  const days = month.filter(({ date }) => date >= billStart);
  return filterOf(days, lastBill.slice(0, days.length));
}

/** One bar for each bill, oldest first; none for a period that the account did not have. */
function billsFilter(periods: { days: LineDayUsage[]; range?: DayRange }[]): WirelessFilterData {
  const bills = periods.flatMap(({ days, range }) => {
    // The range that the answer names wins over the days found, so a bill without records still
    // gets its bar. With neither, the period is dropped.
    const { start = days[0]?.date, end = days.at(-1)?.date } = range ?? {};
    return start === undefined || end === undefined ? [] : [{ days, start, end }];
  });
  const dataPoints = bills.map(({ days, start, end }) =>
    pointOf(totalsOf(days).dataUsed, dayRangeText(start, end)),
  );
  const days = bills.flatMap((bill) => bill.days);
  // The dates come from the bills, since `filterOf` would take the first and last day that it
  // finds, or none.
  return { ...filterOf(days, undefined, dataPoints), startDate: bills[0]?.start, endDate: bills.at(-1)?.end };
}

export function buildWirelessFilteredData(answer: WirelessUsageAnswer, today: CalendarDay): WirelessFilters {
  // Holds today and at least the 21 days before it, enough for the 15 that the week and its
  // comparison reach back.
  const month = processWirelessUsageData(answer, "month", today);
  // The order of the keys matters: `bills[0]` serves as the last bill below, and the reversal puts
  // the oldest bar first.
  const bills = WIRELESS_BILL_PERIOD_KEYS.map((period) => ({
    daysByLine: processWirelessUsageData(answer, period, today),
    range: getBillPeriodDateRange(answer, period),
  }));
  const billStart = currentBillStartDate(answer);
  const byLine = (build: (days: LineDayUsage[], id: string) => WirelessFilterData) =>
    Object.fromEntries(Object.entries(month).map(([id, days = []]) => [id, build(days, id)]));

  return {
    DAILY: byLine((days) => todayFilter(days, today)),
    WEEKLY: byLine(weekFilterUsageData),
    MONTHLY: byLine((days, id) => unbilledFilter(days, bills[0]?.daysByLine[id] ?? [], billStart)),
    BILLING_CYCLE: byLine((_, id) =>
      billsFilter(bills.map(({ daysByLine, range }) => ({ days: daysByLine[id] ?? [], range })).reverse()),
    ),
  };
}

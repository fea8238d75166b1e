/*
 * Sorts the records of a wireless answer into days, for each line and for the whole account.
 * `processWirelessUsageData` picks the range of days and the four sources of a period, turns each
 * entry into a point with one number, and lets `combineUsageRecords` drop the points into days
 * keyed by their UTC midnight. The day objects are built anew in each call and filled in place,
 * while a line and the account share the same points.
 */
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import {
  ACCOUNT_CTN_HOUSE,
  type BillPeriodKey,
  LAST_7_DAYS,
  MILLISECONDS_PER_DAY,
  UsageTabKeyEnum,
  WirelessUsageType,
} from "./constants";
import { stampOf, stampOfText, startOfUtcDay } from "./days";
import { amountOf, bytesOf, sumOf } from "./sizes";
import type { WirelessEntry, WirelessUsageAnswer } from "./wirelessAnswer";

const { DATA, HOTSPOT, VOICE, TEXT } = WirelessUsageType;

/** One record of a line. */
export interface LineUsagePoint extends Pick<WirelessEntry, "direction" | "partyName" | "partyNumber"> {
  date: number;
  /** Bytes, minutes or messages. */
  value: number;
  usageType: WirelessUsageType;
  /** The line's id. */
  phoneNumber: string;
}

/**
 * Each day and each sum starts as a copy of this object, so it must not be changed itself. Its
 * keys are also the fields that `totalsOf` adds up: a new counter listed here is summed without
 * further work, but `addTo` has to fill it.
 */
const NO_USAGE = {
  dataUsed: 0,
  hotspot: 0,
  callDuration: 0,
  callCount: 0,
  callOutgoingCount: 0,
  textCount: 0,
  textOutgoingCount: 0,
};

/** Data in bytes, calls' duration in minutes. */
export type UsageTotals = typeof NO_USAGE;

export interface LineDayUsage extends UsageTotals {
  date: number;
  dataPoints: LineUsagePoint[];
}

/** By line id, and under `ACCOUNT_CTN_HOUSE` the whole account. Oldest first. */
type ProcessedPeriod = Record<string, LineDayUsage[] | undefined>;

/** Stamps of days, both included. */
export interface DayRange {
  start: number;
  end: number;
}

/**
 * Without days, each total is 0.
 */
export function totalsOf(days: readonly UsageTotals[]): UsageTotals {
  const totals = { ...NO_USAGE };
  for (const field of Object.keys(totals) as (keyof UsageTotals)[])
    totals[field] = sumOf(days, (day) => day[field]);
  return totals;
}

/** Nothing when the answer names no readable day. */
export function currentBillStartDate(answer: WirelessUsageAnswer): number | undefined {
  const day = Tempo.serverDay(answer.currentStartDateString || answer.currentStartDate);
  return day ? stampOf(day) : undefined;
}

/** Reaches back three weeks at least, into the bill before if need be, so that two weeks can be compared. */
function monthRange(answer: WirelessUsageAnswer, today: CalendarDay): DayRange {
  // On March 15 the floor is February 22. A bill that began on March 10 is therefore stretched
  // back to February 22, while one that began on February 16 is kept whole.
  const floor = stampOf(Tempo.addDays(today, -3 * LAST_7_DAYS));
  return { start: Math.min(currentBillStartDate(answer) ?? floor, floor), end: stampOf(today) };
}

const RANGE_TEXTS = {
  lastBillPeriod: "lastBillRangeString",
  midBillPeriod: "midBillRangeString",
  firstBillPeriod: "firstBillRangeString",
} as const;

function billRange(text = ""): DayRange | undefined {
  // The blanks around the dash matter, because the dates have dashes of their own. Unless there
  // are exactly two strict dates, there is no range.
  const days = text.split(" - ").map((day) => day.trim());
  if (days.length !== 2 || !days.every((day) => Tempo.strict(day, "YYYY-MM-DD"))) return undefined;
  const [start = 0, end = 0] = days.map(stampOf);
  return { start, end };
}

const RANGE_TIMES = {
  lastBillPeriod: "lastBillRange",
  midBillPeriod: "midBillRange",
  firstBillPeriod: "firstBillRange",
} as const;

/** The days that a bill is called by, if the answer names them. */
export function getBillPeriodDateRange(
  answer: WirelessUsageAnswer,
  period: BillPeriodKey,
): DayRange | undefined {
  // Times in milliseconds have no dashes inside, so a bare dash splits them, and `Number` ignores
  // blanks around them. A missing text gives 0 and an unreadable one NaN; neither passes the test
  // below.
  const [start = 0, end = 0] = (answer[RANGE_TIMES[period]] ?? "").split("-").map(Number);
  return start > 0 && end > 0 ? { start, end } : undefined;
}

function transformDataPoint(
  entry: WirelessEntry,
  usageType: WirelessUsageType,
  lineId: string,
): LineUsagePoint {
  const { dateString, direction, partyName, partyNumber } = entry;
  const point = {
    date: dateString ? stampOfText(dateString) : Number(entry.date),
    usageType,
    phoneNumber: lineId,
  };
  // Data and hotspot amounts become bytes, whatever their unit. Calls and texts keep their plain
  // number and also carry who was at the other end.
  if (usageType === DATA || usageType === HOTSPOT) return { ...point, value: bytesOf(entry) };
  return { ...point, value: amountOf(entry), direction, partyName, partyNumber };
}

function addTo(day: LineDayUsage, point: LineUsagePoint) {
  const { usageType, value } = point;
  // The answers vary in upper and lower case. A record without a direction counts towards the
  // total but not as outgoing.
  const isOutgoing = point.direction?.toUpperCase() === UsageTabKeyEnum.OUTGOING;
  day.dataPoints.push(point);
  if (usageType === DATA) day.dataUsed += value;
  else if (usageType === HOTSPOT) day.hotspot += value;
  else if (usageType === VOICE) {
    // A call's value is its minutes, so the call itself adds 1. A text entry's value is already a
    // number of messages and is added as it is: an outgoing entry of 3 raises both text counts by
    // 3.
    day.callDuration += value;
    day.callCount += 1;
    if (isOutgoing) day.callOutgoingCount += 1;
  } else {
    day.textCount += value;
    if (isOutgoing) day.textOutgoingCount += value;
  }
}

/** Every day of the range, also those without usage. Without a range, the days that have records. */
function combineUsageRecords(points: LineUsagePoint[], range?: DayRange): LineDayUsage[] {
  const days = new Map<number, LineDayUsage>();
  const begin = (date: number) => days.set(date, { ...NO_USAGE, date, dataPoints: [] });
  // The range has to start at a UTC midnight, since the records below are looked up by that exact
  // stamp.
  if (range) for (let date = range.start; date <= range.end; date += MILLISECONDS_PER_DAY) begin(date);

  for (const point of points) {
    const date = startOfUtcDay(point.date);
    // With a range, no day is added here, so records outside it find no day and are dropped.
    // Without one, the first record of a day opens it. The NaN check keeps unreadable dates from
    // gathering in a day of their own.
    if (!range && !days.has(date) && !Number.isNaN(date)) begin(date);
    const day = days.get(date);
    if (day) addTo(day, point);
  }
  return [...days.values()].sort((one, other) => one.date - other.date);
}

export function processWirelessUsageData(
  answer: WirelessUsageAnswer,
  period: "month" | BillPeriodKey,
  today: CalendarDay,
): ProcessedPeriod {
  const isMonth = period === "month";
  // Undefined for a bill whose text is missing or unreadable; its days are then just those with
  // records.
  const range = isMonth ? monthRange(answer, today) : billRange(answer[RANGE_TEXTS[period]]);
  const details = isMonth ? answer.usageDetail : answer.usageDetail?.[period];
  const sources = [
    [DATA, answer.graph?.[isMonth ? "byDevice" : period]],
    [HOTSPOT, details?.byDevice],
    [VOICE, details?.byDeviceVoice],
    [TEXT, details?.byDeviceText],
  ] as const;

  // The carousel decides which lines exist. Entries under an id that it doesn't list are left out,
  // also from the account's sum.
  const lines = (answer.carousel ?? []).map(({ id }) => ({
    id,
    points: sources.flatMap(([type, byLine]) =>
      (byLine?.[id] ?? []).map((entry) => transformDataPoint(entry, type, id)),
    ),
  }));
  const all = lines.flatMap(({ points }) => points);
  // Without lines the account gets no days at all, rather than a month of empty ones.
  return {
    ...Object.fromEntries(lines.map(({ id, points }) => [id, combineUsageRecords(points, range)])),
    [ACCOUNT_CTN_HOUSE]: lines.length ? combineUsageRecords(all, range) : [],
  };
}

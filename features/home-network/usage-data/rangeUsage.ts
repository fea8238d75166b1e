/*
 * Turns the usage answers into one chart and a ranking of devices for a chosen range, in bytes.
 * `timelineOf` cuts the range into hours or local days, `bucketsOf` and `timed` bring the
 * differently shaped answers into one form, and `bySlot` sorts their records into the timeline.
 * `usageInRange` then adds them up for the home and for each device. Nothing is kept between
 * calls, and a missing usage answer counts as empty lists.
 */
import { convertToBytes, Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { BillingUsageData, HourlyInternetUsage, UsageBucketList, UsageRecord } from "./answers";
import { localMidnightOf } from "./last31Days";
import { daysInSpan, LAST_7_DAYS, LAST_24_HOURS, LAST_31_DAYS, type UsageRange } from "./ranges";
import type { Last31Days } from "./state";

/** The answers that have come so far. */
export interface UsageSources {
  hourly?: HourlyInternetUsage;
  month?: Last31Days;
  billing?: BillingUsageData;
}

/** In bytes. */
export interface UsageLine {
  /** One for each of the range's times. */
  points: number[];
  /**
   * The sum of `points`, except in a line from `sumOf`, whose points stay zero.
   */
  actualValue: number;
  downloadValue: number;
  uploadValue: number;
}

export interface DeviceUsageTotals extends UsageLine {
  macId: string;
  label: string;
  type: string;
}

/**
 * Slot i runs from `times[i]` up to the next time, the last one up to `end`; `points` use the same
 * index.
 */
interface Timeline {
  step: "hour" | "day";
  /** When each hour or local day begins, oldest first. */
  times: number[];
  /** When the last one ends. */
  end: number;
}

export interface RangeUsage extends Timeline {
  home: UsageLine;
  /** Those that used something, most first. */
  devices: DeviceUsageTotals[];
}

/** What the devices used in one hour or day. */
interface Bucket {
  at: number;
  records: UsageRecord[];
}

export function usageInRange(sources: UsageSources, range: UsageRange, now = Date.now()): RangeUsage {
  const { dataUsage = {} } = sources.hourly ?? {};
  const hours = bucketsOf(dataUsage.hourlyPerDeviceUsageData);
  // The hours come newest first, so `hours[0]` is the running one.
  const timeline = timelineOf(range, sources.billing, hours[0]?.at, now);
  // Among whole days the hours count only from here on. The oldest day may be covered in part:
  // with hours from 21:00 on, it would take its slot with 3 hours and shut out the whole day's
  // record.
  const today = Tempo(now).startOf("day").valueOf();
  const { month } = sources;

  // In each list the better source stands first; an hour or a day is taken from one source only.
  const ofDevices = bySlot(
    timeline,
    timeline.step === "hour"
      ? [hours]
      : [
          hours.filter(({ at }) => at >= today),
          bucketsOf(dataUsage.dailyPerDeviceUsageData),
          Object.entries(month?.devices ?? {}).flatMap(([macId, days]) =>
            timed(days.map((day) => ({ ...day, macId }))),
          ),
        ],
  );
  const gatewaySeries =
    timeline.step === "hour" ? [dataUsage.dailyUsageData] : [dataUsage.weeklyUsageData, month?.home];
  const ofGateway = bySlot(timeline, gatewaySeries.map(timed));

  const home = emptyLine(timeline);
  const devices = new Map<string, UsageLine>();
  const named = new Map<string, UsageRecord>();
  ofDevices.forEach((records, slot) => {
    // The gateway also counts what it cannot put down to a device.
    for (const record of ofGateway[slot]?.length ? ofGateway[slot] : records) add(home, slot, record);
    for (const record of records) {
      if (!record.macId) continue;
      const line = devices.get(record.macId) ?? emptyLine(timeline);
      devices.set(record.macId, add(line, slot, record));
      // Slots run oldest first, so the earliest labelled record in the range gives the name and
      // type.
      if (record.label && !named.has(record.macId)) named.set(record.macId, record);
    }
  });

  // `end > today` keeps today's sum out of an earlier day: yesterday by the hour ends exactly at
  // `today`.
  const areHoursMissing = timeline.step === "hour" && timeline.end > today && hours.length === 0;
  for (const record of dataUsage.devicesDailyUsageData ?? []) {
    if (!record.macId) continue;
    if (!named.has(record.macId)) named.set(record.macId, record);
    if (areHoursMissing) devices.set(record.macId, sumOf(timeline, record));
  }
  const totals = [...devices].map(([macId, line]) => {
    const { label = "", type = "" } = named.get(macId) ?? month?.devices[macId]?.at(-1) ?? {};
    return { ...line, macId, label, type };
  });
  return {
    ...timeline,
    home,
    devices: totals
      .filter(({ actualValue }) => actualValue > 0)
      .sort((a, b) => b.actualValue - a.actualValue),
  };
}

/** The line of one device; without a MAC address, the home's. */
export const lineOf = (usage: RangeUsage, macId: string): UsageLine =>
  macId ? (usage.devices.find((device) => device.macId === macId) ?? emptyLine(usage)) : usage.home;

/** Each bill cycle in bytes, oldest first. */
export const cyclesOf = ({ billingCycleData = [], unit = "B" }: BillingUsageData = {}) =>
  billingCycleData.map(({ value, label = "" }) => ({
    label,
    bytes: convertToBytes({ size: value, unitType: unit }),
  }));

/**
 * A selected span outranks `usageType`: a single day is cut into hours, a longer one into days.
 */
function timelineOf(
  { usageType, selectedRange, weekEndsToday }: UsageRange,
  billing: BillingUsageData | undefined,
  runningHour: number | undefined,
  now: number,
): Timeline {
  const today = Tempo(now).startOf("day");
  if (selectedRange) {
    const first = Tempo(selectedRange.startDate.timestamp).startOf("day");
    const count = daysInSpan(selectedRange);
    if (count > 1) return days(first.valueOf(), count);
    // Today stops at the running hour: at 20:30, 20.5 hours round up to 21. The extra millisecond
    // counts an hour that begins at exactly `now`.
    const end = Math.min(first.add(1, "day").valueOf(), now + 1);
    return hours(first.valueOf(), Math.ceil((end - first.valueOf()) / TimeInMs.HOUR));
  }
  if (usageType === "HOURLY") {
    const last = runningHour ?? Tempo(now).startOf("hour").valueOf();
    return hours(last - (LAST_24_HOURS - 1) * TimeInMs.HOUR, LAST_24_HOURS);
  }
  if (usageType === "BILLING_CYCLE") {
    const cycle = billing?.billingCycleData?.at(-1);
    // Until the bill answer comes, the cycle starts now: zero days, an empty timeline.
    const first = cycle ? localMidnightOf(cycle.timestamp) : now;
    return days(first, Tempo.daysBetween(Tempo.localDay(first), Tempo.localDay(now)));
  }
  const count = usageType === "WEEKLY" ? LAST_7_DAYS : LAST_31_DAYS;
  // On 3 March the week is 24 February to 2 March, or 25 February to 3 March with `weekEndsToday`.
  const daysBack = usageType === "WEEKLY" && weekEndsToday ? count - 1 : count;
  return days(today.subtract(daysBack, "day").valueOf(), count);
}

function hours(first: number, count: number): Timeline {
  const at = (index: number) => first + index * TimeInMs.HOUR;
  return { step: "hour", times: Array.from({ length: count }, (_, index) => at(index)), end: at(count) };
}

function days(first: number, count: number): Timeline {
  // Steps by the calendar, since a local day may have 23 or 25 hours when the clocks change.
  const at = (index: number) => Tempo(first).add(index, "day").startOf("day").valueOf();
  return { step: "day", times: Array.from({ length: count }, (_, index) => at(index)), end: at(count) };
}

const bucketsOf = (list: UsageBucketList = []): Bucket[] =>
  list.flatMap((bucket) => Object.entries(bucket).map(([time, records]) => ({ at: Number(time), records })));

/**
 * A record without a time gets 0, which lies before the first slot, and is dropped in `bySlot`.
 */
const timed = (series: UsageRecord[] = []): Bucket[] =>
  series.map((record) => ({ at: record.dateTimeStamp ?? 0, records: [record] }));

/** For each of the times, the records of the first source that knows it. */
function bySlot({ times, end }: Timeline, sources: Bucket[][]): UsageRecord[][] {
  const slots = times.map(() => ({
    source: undefined as Bucket[] | undefined,
    records: [] as UsageRecord[],
  }));
  for (const source of sources) {
    for (const { at, records } of source) {
      // A day's noon stamp finds the midnight before it. A time before the first slot gives -1,
      // and so no slot, as does a time from `end` on.
      const slot = at < end ? slots[times.findLastIndex((time) => time <= at)] : undefined;
      if (!slot) continue;
      // The first source with a bucket here claims the slot, even with an empty list; its further
      // buckets, such as the month's other devices, still add to it.
      slot.source ??= source;
      if (slot.source === source) slot.records.push(...records);
    }
  }
  return slots.map(({ records }) => records);
}

const emptyLine = ({ times }: Timeline): UsageLine => ({
  points: times.map(() => 0),
  actualValue: 0,
  downloadValue: 0,
  uploadValue: 0,
});

/** What a device used today when nobody tells in which hours. */
const sumOf = (timeline: Timeline, record: UsageRecord): UsageLine => ({
  ...add(emptyLine(timeline), 0, record),
  points: emptyLine(timeline).points,
});

/** Its chart would tell of no usage at all. */
export const isSumAlone = ({ actualValue, points }: UsageLine) =>
  actualValue > 0 && points.every((point) => point === 0);

/**
 * Changes `line` in place and returns it. An exact amount wins, even 0; otherwise the rounded one
 * is converted by its unit. What isn't a number counts as 0, so one bad figure can't turn the sums
 * into NaN.
 */
function add(line: UsageLine, slot: number, record: UsageRecord): UsageLine {
  const bytes = (exact?: number, rounded = 0) =>
    Number(exact ?? convertToBytes({ size: rounded, unitType: record.unit ?? "B" })) || 0;
  const used = bytes(record.actualValue, record.adjustedValue);
  line.points[slot] = (line.points[slot] ?? 0) + used;
  line.actualValue += used;
  line.downloadValue += bytes(record.downloadBytes, record.downloadValue);
  line.uploadValue += bytes(record.uploadBytes, record.uploadValue);
  return line;
}

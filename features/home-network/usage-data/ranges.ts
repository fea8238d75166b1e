import { Tempo } from "@quarvel/core/utils/pure";

export const LAST_24_HOURS = 24;
export const LAST_7_DAYS = 7;
export const LAST_31_DAYS = 31;

export const NetworkUsageTagType = {
  /** The last 24 hours, or the hours of one chosen day. */
  HOURLY: "HOURLY",
  /** The seven whole days before today, or a chosen span of days. */
  WEEKLY: "WEEKLY",
  /** The 31 whole days before today. */
  DAILY: "DAILY",
  /** The whole days of the running cycle: today is billed tomorrow. */
  BILLING_CYCLE: "BILLING_CYCLE",
} as const;
export type NetworkUsageTagType = keyof typeof NetworkUsageTagType;

export interface UsageDayEntry {
  dayAbbr: string;
  dayFull: string;
  /** "03/05"; for today the word. */
  date: string;
  /** "Mar 05" */
  dateLabel: string;
  /** A moment of that day. */
  timestamp: number;
}

/** Both ends belong to it. */
export interface UsageDateRange {
  startDate: UsageDayEntry;
  endDate: UsageDayEntry;
}

/** What a view shows. A span goes before the type. */
export interface UsageRange {
  usageType: NetworkUsageTagType;
  selectedRange?: UsageDateRange;
  /** On the older views "the last 7 days" are today and the six before it. */
  weekEndsToday?: boolean;
}

/** Oldest first, today last. */
export function getLast7DaysData(language: string, todayText: string, now = Date.now()): UsageDayEntry[] {
  return Array.from({ length: LAST_7_DAYS }, (_, index) => {
    const daysAgo = LAST_7_DAYS - 1 - index;
    const day = Tempo(now).subtract(daysAgo, "day").locale(language);
    return {
      dayAbbr: day.format("ddd"),
      dayFull: day.format("dddd"),
      date: daysAgo === 0 ? todayText : day.format("MM/DD"),
      dateLabel: day.format("MMM DD"),
      timestamp: day.valueOf(),
    };
  });
}

export const daysInSpan = ({ startDate, endDate }: UsageDateRange) =>
  Tempo.daysBetween(Tempo.localDay(startDate.timestamp), Tempo.localDay(endDate.timestamp)) + 1;

export const rangeOfSpan = (span: UsageDateRange): UsageRange => ({
  usageType: daysInSpan(span) === 1 ? NetworkUsageTagType.HOURLY : NetworkUsageTagType.WEEKLY,
  selectedRange: span,
});

/** What a screen was opened with may have come through a browser's address, and be anything. */
export function rangeFrom(usageType?: NetworkUsageTagType, span?: UsageDateRange): UsageRange {
  const days = span?.startDate?.timestamp && span.endDate?.timestamp ? daysInSpan(span) : 0;
  if (span && days >= 1 && days <= LAST_7_DAYS) return rangeOfSpan(span);
  const known = Object.values(NetworkUsageTagType).find((type) => type === usageType);
  return { usageType: known ?? NetworkUsageTagType.HOURLY };
}

/** The places of the chosen days after a press on one: always an unbroken span, or none. */
export function afterDayPress(chosen: number[], pressed: number): number[] {
  const places = chosen.includes(pressed)
    ? chosen.filter((place) => place !== pressed)
    : [...chosen, pressed];
  if (places.length === 0) return [];
  const first = Math.min(...places);
  return Array.from({ length: Math.max(...places) - first + 1 }, (_, index) => first + index);
}

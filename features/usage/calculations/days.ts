import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";
import { MILLISECONDS_PER_DAY, TimeRangeSelection } from "./constants";
import type { DailyUsageEntry } from "./records";

export const DAY_LABEL_FORMAT = "ddd D";

/** A calendar day as the answers stamp it. */
export const stampOf = (day: CalendarDay) => Date.parse(day);

/** The day that a date text names, wherever the customer is; NaN when it names none. */
export const stampOfText = (text: string) =>
  // The usual form is read by hand: an answer has some thousand of them.
  stampOf(/^\d{4}-\d\d-\d\d/.exec(text)?.[0] ?? Tempo.serverDay(text) ?? "");

export const startOfUtcDay = (time: number) => Math.floor(time / MILLISECONDS_PER_DAY) * MILLISECONDS_PER_DAY;

export const dateOf = ({ date }: DailyUsageEntry) => date ?? 0;

export const oldestFirst = (entries: readonly DailyUsageEntry[]) =>
  [...entries].sort((one, other) => dateOf(one) - dateOf(other));

/** Days are read in UTC, hours on the customer's clock. */
export const formatTimestampForGraph = (time: number, format: string, isUtc = false) =>
  (isUtc ? Tempo.utc(time) : Tempo(time)).locale(isCurrentLanguageSpanish() ? "es" : "en").format(format);

const monthAndDay = () => (isCurrentLanguageSpanish() ? "D MMM" : "MMM D");

/** "Jul 8 - Jul 14" */
export const dayRangeText = (start: number, end: number) =>
  [start, end].map((day) => formatTimestampForGraph(day, monthAndDay(), true)).join(" - ");

export function buildFilterDateRangeString(range: TimeRangeSelection, start?: number, end?: number): string {
  if (end === undefined) return "";
  if (range === TimeRangeSelection.DAILY) return formatTimestampForGraph(end, `ddd, ${monthAndDay()}`);
  return start === undefined ? "" : dayRangeText(start, end);
}

/** A day without usage, of the same device as `like`. */
export const zeroDay = (like: DailyUsageEntry | undefined, date: number): DailyUsageEntry => ({
  ...like,
  date,
  dateTimeStamp: date,
  adjustedValue: 0,
  unit: "KB",
  upload: 0,
  download: 0,
});

/** Counted by hand: a large home asks this some thousand times. */
const localDayOf = (time: number) =>
  Math.floor((time - new Date(time).getTimezoneOffset() * 60_000) / MILLISECONDS_PER_DAY);

/** One entry for each day from the first on, at least up to yesterday. */
export function fillMissingDaysWithZero(
  entries: readonly DailyUsageEntry[],
  today: CalendarDay,
): DailyUsageEntry[] {
  if (entries.length === 0) return [];
  const dates = entries.map(dateOf);
  const first = Math.min(...dates);
  const last = Math.max(...dates, stampOf(today) - MILLISECONDS_PER_DAY);
  if (last - first <= MILLISECONDS_PER_DAY) return [...entries];

  const byDay = new Map(entries.map((entry) => [localDayOf(dateOf(entry)), entry]));
  let before = entries[0];
  for (let date = first; date <= last; date += MILLISECONDS_PER_DAY) {
    const day = localDayOf(date);
    before = byDay.get(day) ?? zeroDay(before, date);
    byDay.set(day, before);
  }
  return oldestFirst([...byDay.values()]);
}

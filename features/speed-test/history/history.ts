import { getCurrentLanguage } from "@quarvel/core/i18n";
import { type CalendarDay, Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import type { HomeHistoryEntry, WirelessHistoryEntry } from "@quarvel/features/speed-test/names";
import { text } from "./texts";

const DEFAULT_HISTORY_LENGTH = 10;

export const FilterDurationKey = { THIRTY_DAYS: 30, NINETY_DAYS: 90, ONE_EIGHTY_DAYS: 180 } as const;
const WINDOWS = Object.values(FilterDurationKey);

export type HistoryEntry = HomeHistoryEntry | WirelessHistoryEntry;

/** A test of any of the three histories. Lists of them are newest first. */
export type PastTest = Omit<HomeHistoryEntry, "timestamp"> & { at: number; accessPoint?: string };

/** A test without a moment has no place in a history. */
export const toPastTests = (entries?: HistoryEntry[] | null): PastTest[] =>
  (Array.isArray(entries) ? entries : []).flatMap((entry) => {
    const moment =
      entry &&
      (("dateTimeStamp" in entry && entry.dateTimeStamp) || ("timestamp" in entry && entry.timestamp));
    const at = Tempo.timeOf(moment || undefined);
    return Number.isNaN(at) ? [] : { ...entry, at, id: entry.id ?? String(at) };
  });

/** The number in a text for people, such as "1,024.5 Mbps". */
const mbpsOf = (written = "") => Number(/\d[\d.]*/.exec(written.replaceAll(",", ""))?.[0]) || undefined;

/** With its unit, unless it brings one. */
export const withUnit = (written: string) => (/[a-z]/i.test(written) ? written : `${written} Mbps`);

/** In megabits a second; nothing for what was not measured. */
export const speedsOf = ({ downloadSpeedFormatted, uploadSpeedFormatted }: PastTest) => ({
  download: mbpsOf(downloadSpeedFormatted),
  upload: mbpsOf(uploadSpeedFormatted),
});

export function figuresText(test: PastTest): string {
  const { download, upload } = speedsOf(test);
  const written = (mbps: number | undefined, formatted = "") =>
    mbps ? withUnit(formatted) : text("speedHistory.notMeasured");
  return text("speedHistory.figures", {
    download: written(download, test.downloadSpeedFormatted),
    upload: written(upload, test.uploadSpeedFormatted),
  });
}

export type HistoryFilter =
  | { kind: "latest" | "all" }
  | { kind: "quick"; days: number }
  | { kind: "range"; first: CalendarDay; last: CalendarDay };

/** A window's far end belongs to the next one, and the future to none. */
const isWithin = ({ at }: PastTest, days: number, now: number) => at <= now && at > now - days * TimeInMs.DAY;

/** Each quick filter, and whether it reaches a test that the shorter ones do not. */
export const quickFilters = (tests: PastTest[], now: number) =>
  WINDOWS.map((days, index) => ({
    days,
    hasTests: tests.some(
      (test) => isWithin(test, days, now) && !isWithin(test, WINDOWS[index - 1] ?? 0, now),
    ),
  }));

/** The newest window that holds a test. */
export function initQuickFilter(tests: PastTest[], now: number): HistoryFilter {
  const window = quickFilters(tests, now).find(({ hasTests }) => hasTests);
  return window ? { kind: "quick", days: window.days } : { kind: "latest" };
}

/** By the phone's calendar, with both ends. */
function withinRange({ at }: PastTest, first: CalendarDay, last: CalendarDay) {
  const day = Tempo.localDay(at);
  return day >= first && day <= last;
}

export function filtered(tests: PastTest[], filter: HistoryFilter, now: number): PastTest[] {
  switch (filter.kind) {
    case "latest":
      return tests.slice(0, DEFAULT_HISTORY_LENGTH);
    case "all":
      return tests;
    case "quick":
      return tests.filter((test) => isWithin(test, filter.days, now));
    case "range":
      return tests.filter((test) => withinRange(test, filter.first, filter.last));
  }
}

/** The year to write above a row. The first two rows never get one. */
export function yearAbove(tests: PastTest[], index: number): number | undefined {
  const [before, year] = [index - 1, index].map((row) => Tempo(tests[row]?.at).year());
  return index >= 2 && year !== before ? year : undefined;
}

const localized = (day: number | CalendarDay) => Tempo(day).locale(getCurrentLanguage());

export const dateText = (at: number) => localized(at).format(text("speedHistory.dayFormat"));

export const timeText = (at: number) =>
  Tempo(at)
    .format("h:mm a")
    .replace(/([ap])m$/, "$1.m.");

export function rangeText(first: number | CalendarDay, last: number | CalendarDay): string {
  const days = [first, last].map((day) => localized(day).format(text("speedHistory.dateFormat")));
  // A long label breaks between the two dates, not inside one.
  return [...new Set(days)].map((day) => day.replaceAll(" ", "\u00a0")).join(" – ");
}

import { IS_ANDROID } from "@quarvel/core/utils/pure";
import type { SuspensionLimits, SuspensionRequest } from "./suspension";

type Moment = Date | number;

/** "March 05, 2025", in either language. */
export const formatDateForDisplaying = (date: Moment) =>
  new Date(date).toLocaleDateString("en-US", { month: "long", day: "2-digit", year: "numeric" });

/** Midnight in UTC of the day that the customer's calendar shows. */
export function formatDateForServer(date?: Moment): string {
  if (date === undefined) return "";
  const local = new Date(date);
  const midnight = new Date(Date.UTC(local.getFullYear(), local.getMonth(), local.getDate()));
  return midnight.toISOString().replace(".000", "");
}

/** Calendar days: the time of day stays, also across a change of the clocks. */
export function addDaysForDate(days: number, from: Moment = Date.now()): Date {
  const date = new Date(from);
  date.setDate(date.getDate() + days);
  return date;
}

export const createDateAndAddDays = (days: number) => addDaysForDate(days);

/**
 * For an all-day event. Android's calendar takes the day from the moment in UTC, every other from the local one: at
 * noon both are the same. Nor does Android's read the "Z".
 */
export function calendarMoment(day: Moment): string {
  const noon = new Date(new Date(day).setHours(12, 0, 0, 0)).toISOString();
  return IS_ANDROID ? noon.replace("Z", "+0000") : noon;
}

export const restoreRange = (start: Date, { minDays, maxDays }: SuspensionLimits) => ({
  first: addDaysForDate(minDays, start),
  last: addDaysForDate(maxDays, start),
});

const midnightOf = (day: Moment) => new Date(day).setHours(0, 0, 0, 0);

/** The page may have stood open: a start that has passed becomes today. */
export function fromToday(request: SuspensionRequest, limits: SuspensionLimits): SuspensionRequest {
  if (midnightOf(request.requestedDate) >= midnightOf(Date.now())) return request;
  const start = new Date();
  const restore = restoreDayFor(start, new Date(request.autoRestoreDate), limits);
  return { ...request, requestedDate: start.getTime(), autoRestoreDate: restore.getTime() };
}

/** The wished day of restoring, or the nearest that goes with the start. */
export function restoreDayFor(start: Date, wished: Date | undefined, limits: SuspensionLimits): Date {
  const { first, last } = restoreRange(start, limits);
  if (!wished || wished < first) return first;
  return wished > last ? last : wished;
}

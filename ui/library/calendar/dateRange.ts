import { formatDate } from "@quarvel/ui/design-system/date-picker";
import { getDifferenceInDays } from "./dateDifferences";

/** The pressed days, at most two, and every day from one to the other as "YYYY-MM-DD". */
export interface DateRange {
  dates: readonly Date[];
  days: readonly string[];
}

export const NO_RANGE: DateRange = { dates: [], days: [] };

/** A second day completes the range, a third begins a new one. */
export function updateDateList({ dates }: DateRange, pressed: Date): DateRange {
  if (dates.length !== 1) return { dates: [pressed], days: [formatDate(pressed)] };
  const picked = [...dates, pressed].sort((a, b) => a.getTime() - b.getTime());
  return { dates: picked, days: daysBetween(picked[0]!, picked[1]!) };
}

function daysBetween(first: Date, last: Date): string[] {
  // Days are counted, not hours: one of them may have 23 or 25.
  const count = Math.round(getDifferenceInDays(first, last)) + 1;
  return Array.from({ length: count }, (_, day) =>
    formatDate(new Date(first.getFullYear(), first.getMonth(), first.getDate() + day)),
  );
}

export type DayPlace = "start" | "middle" | "end";

/** Where in the band each day of the range stands. */
export function getListOfMarkedDates(days: readonly string[]): Record<string, DayPlace> {
  const placeOf = (index: number): DayPlace =>
    index === 0 ? "start" : index === days.length - 1 ? "end" : "middle";
  return Object.fromEntries(days.map((day, index) => [day, placeOf(index)]));
}

/** A calendar's record of a day; `month` counts from 1, `dateString` reads "YYYY-MM-DD". */
export type DateData = { year: number; month: number; day: number; dateString: string };

const twoDigits = (value: number) => String(value).padStart(2, "0");

export function toDateData(year: number, month: number, day: number): DateData {
  const dateString = `${String(year).padStart(4, "0")}-${twoDigits(month)}-${twoDigits(day)}`;
  return { year, month, day, dateString };
}

/**
 * The local calendar day as "YYYY-MM-DD". It takes no texts: a browser reads "2026-03-01" as midnight in
 * London, which in America is the day before; that is what `stringToDate` is for.
 */
export function formatDate(value?: Date | number | null): string {
  if (value === undefined || value === null) return "";
  const date = new Date(value);
  return toDateData(date.getFullYear(), date.getMonth() + 1, date.getDate()).dateString;
}

/** Local midnight of a day written "YYYY-MM-DD". */
export function stringToDate(dateString: string): Date {
  const part = (start: number, end: number) => Number(dateString.slice(start, end));
  return new Date(part(0, 4), part(5, 7) - 1, part(8, 10));
}

export const dateDataToDate = (data?: DateData) =>
  data && new Date(Date.UTC(data.year, data.month - 1, data.day));

/** Compares months as London has them, like the months that a calendar reports. */
export function isSameMonth(date: Date, other?: Date): boolean {
  if (!other) return false;
  return date.getUTCFullYear() === other.getUTCFullYear() && date.getUTCMonth() === other.getUTCMonth();
}

/** The same day at an hour when London has it too: there, an evening in America may be the next month already. */
export const noonOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

const localDay = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

export function isBeforeMinDate(data?: DateData, minDate?: Date): boolean {
  const day = dateDataToDate(data);
  return !!day && !!minDate && day.getTime() < localDay(minDate);
}

export function isAfterMaxDate(data?: DateData, maxDate?: Date): boolean {
  const day = dateDataToDate(data);
  return !!day && !!maxDate && day.getTime() > localDay(maxDate);
}

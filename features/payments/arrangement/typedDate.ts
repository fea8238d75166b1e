import { type CalendarDay, Tempo } from "@quarvel/core/utils/pure";

export const TYPED_DATE_LENGTH = 10;

const TYPED_DATE = /^(\d\d?)\/(\d\d?)\/((?:19|20)\d\d)$/;

type TypedDate =
  | { day: CalendarDay; problem?: undefined }
  | { day?: undefined; problem: "fieldRequiredText" | "invalidDateText" | "selectDateText" };

/** Month, day and year as typed: a real day after today, or the label of what is wrong. */
export function readTypedDate(typed: string, today: CalendarDay): TypedDate {
  if (!typed) return { problem: "fieldRequiredText" };
  const [, month = "", dayOfMonth = "", year] = TYPED_DATE.exec(typed) ?? [];
  const day = `${year}-${month.padStart(2, "0")}-${dayOfMonth.padStart(2, "0")}`;
  if (!Tempo.strict(day, "YYYY-MM-DD")) return { problem: "invalidDateText" };
  return day > today ? { day } : { problem: "selectDateText" };
}

/** A number pad has no slash, so the next digit brings it; a keyboard's own slash ends a part early. */
export function formatTypedDate(typed: string): string {
  const [, month, slash, day, secondSlash, year] =
    /^(\d{0,2})(\/?)(\d{0,2})(\/?)(\d{0,4})/.exec(typed.replace(/[^\d/]/g, "")) ?? [];
  return `${month}${slash || day ? "/" : ""}${day}${secondSlash || year ? "/" : ""}${year}`;
}

export const typedFormOf = (day: CalendarDay): string => Tempo(day).format("MM/DD/YYYY");

/** "1/5/2027" → "01/05/2027"; all else stays as it was typed. */
export const padTypedDate = (typed: string): string => typed.replace(/^(\d)\/(\d)\/(\d{4})$/, "0$1/0$2/$3");

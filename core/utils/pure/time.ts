import dayjs, { type ConfigType, type Dayjs } from "dayjs";
import "dayjs/locale/es.js";
import customParseFormat from "dayjs/plugin/customParseFormat.js";
import isBetween from "dayjs/plugin/isBetween.js";
import localizedFormat from "dayjs/plugin/localizedFormat.js";
import utc from "dayjs/plugin/utc.js";
import { isoText } from "./dateTexts";

dayjs.extend(customParseFormat);
dayjs.extend(isBetween);
dayjs.extend(localizedFormat);
dayjs.extend(utc);

export const TimeInMs = {
  HALF_SECOND: 500,
  SECOND: 1000,
  TWO_SECONDS: 2000,
  MINUTE: 60_000,
  HOUR: 3_600_000,
  DAY: 86_400_000,
} as const;

export type TempoDate = Dayjs;
export type TempoInput = ConfigType;
/** "2027-03-10": no time and no zone. Days compare with `<` and `===`; `Tempo(day)` is its local midnight. */
export type CalendarDay = string;

const DAY_FORMAT = "YYYY-MM-DD";

/** Milliseconds that come as a text: engines take them for a day in the year 1798, or for none. */
const MILLISECONDS = /^\d{12,13}$/;

function readable<Value>(value: Value) {
  if (typeof value !== "string") return value;
  return MILLISECONDS.test(value) ? Number(value) : isoText(value);
}

const read = (value?: TempoInput, inputFormat?: string): TempoDate =>
  inputFormat ? dayjs(value, inputFormat) : dayjs(readable(value));

/** Dates: now, or from a date, milliseconds or a text. Month and day names are English unless `.locale("es")`. */
export const Tempo = Object.assign(read, {
  utc: (value?: TempoInput, inputFormat?: string): TempoDate =>
    inputFormat ? dayjs.utc(value, inputFormat) : dayjs.utc(readable(value)),

  /** The moment that a server names, in milliseconds; NaN for none. A day without a time begins in UTC. */
  timeOf: (value: string | number | null | undefined): number =>
    new Date(readable(value) ?? Number.NaN).getTime(),

  /** Only a text in exactly this format that names a real day: "02/30/2027" is none. */
  strict(text: string, inputFormat: string): TempoDate | undefined {
    const date = dayjs(text, inputFormat, true);
    return date.isValid() ? date : undefined;
  },

  today: (): CalendarDay => dayjs().format(DAY_FORMAT),

  /** The day of a moment on the customer's calendar, as for a date that they chose. */
  localDay: (moment: Date | TempoDate | number): CalendarDay => dayjs(moment).format(DAY_FORMAT),

  /** The day that a server's date means: its day in UTC, wherever the customer is. */
  serverDay(value: TempoInput): CalendarDay | undefined {
    const date = Tempo.utc(value || null);
    return date.isValid() ? date.format(DAY_FORMAT) : undefined;
  },

  addDays: (day: CalendarDay, count: number): CalendarDay =>
    dayjs.utc(day).add(count, "day").format(DAY_FORMAT),

  /** Negative when `to` is the earlier day. */
  daysBetween: (from: CalendarDay, to: CalendarDay): number => dayjs.utc(to).diff(dayjs.utc(from), "day"),
});

export const getSecondsFromStartTime = (startMs: number) => (Date.now() - startMs) / TimeInMs.SECOND;

/** Remembered searches and the like are dropped after a month. */
export const isDateOlderThan = (timeMs: number, ageMs: number = 30 * TimeInMs.DAY) =>
  Date.now() - timeMs > ageMs;

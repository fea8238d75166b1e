import dayjs, { type ConfigType, type Dayjs } from "dayjs";
import "dayjs/locale/es.js";
import customParseFormat from "dayjs/plugin/customParseFormat.js";
import isBetween from "dayjs/plugin/isBetween.js";
import utc from "dayjs/plugin/utc.js";

dayjs.extend(customParseFormat);
dayjs.extend(isBetween);
dayjs.extend(utc);

export const TimeInMs = {
  HALF_SECOND: 500,
  SECOND: 1000,
  TWO_SECONDS: 2000,
  MINUTE: 60_000,
  DAY: 86_400_000,
} as const;

export type TempoDate = Dayjs;
export type TempoInput = ConfigType;

const read = (value?: TempoInput, inputFormat?: string): TempoDate => dayjs(value, inputFormat);

/** Dates: now, or from a date, milliseconds or a text. Month and day names are English unless `.locale("es")`. */
export const Tempo = Object.assign(read, {
  utc: (value?: TempoInput, inputFormat?: string): TempoDate => dayjs.utc(value, inputFormat),
});

export const getSecondsFromStartTime = (startMs: number) => (Date.now() - startMs) / TimeInMs.SECOND;

/** Remembered searches and the like are dropped after a month. */
export const isDateOlderThan = (timeMs: number, ageMs: number = 30 * TimeInMs.DAY) =>
  Date.now() - timeMs > ageMs;

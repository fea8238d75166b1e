import { type Schedule, WEEKDAYS, type Weekday } from "@quarvel/features/home-network/names";
import { text } from "./texts";
import { compareDowntimeTime, normalizeAmPmString } from "./timeTexts";

const haveSameDays = (one: Weekday[] = [], other: Weekday[] = []) =>
  one.length === other.length && one.every((day) => other.includes(day));

/** Names and switches do not count. */
export const isDuplicateDowntime = (inPlace: Partial<Schedule>[], added: Partial<Schedule>) =>
  inPlace.some(
    ({ days, startTime, endTime }) =>
      haveSameDays(days, added.days) &&
      compareDowntimeTime(startTime, added.startTime) &&
      compareDowntimeTime(endTime, added.endTime),
  );

/** The days with one more or one less, in the order of the week. */
export const toggleDay = (days: Weekday[], toggled: Weekday) =>
  WEEKDAYS.filter((day) => days.includes(day) !== (day === toggled));

/** "Weekdays", or "Mon, Wed, Fri". */
export function daysText(days: Weekday[] = []): string {
  if (haveSameDays(days, [...WEEKDAYS])) return text("downtimes.everyDay");
  if (haveSameDays(days, WEEKDAYS.slice(1, 6))) return text("downtimes.weekdays");
  if (haveSameDays(days, ["Sat", "Sun"])) return text("downtimes.weekends");
  return WEEKDAYS.filter((day) => days.includes(day))
    .map((day) => text(`downtimes.shortDays.${day}`))
    .join(", ");
}

/** "9:30 PM – 7:00 AM". A time that the back end has lost is left out. */
export const hoursText = ({ startTime, endTime }: Partial<Schedule>) =>
  [startTime, endTime].flatMap((time) => (time ? normalizeAmPmString(time) : [])).join(" – ");

import { DAY_MS, dayOf, dayOfMoment, HOUR_MS } from "../../frame/clock";

/** A call is one: its header "native-tz" cuts the hours into days. */
export type Clock = Parameters<typeof dayOf>[0];

/** Hours since 1970, the last one left out. A period never reaches beyond the running hour. */
export interface Period {
  from: number;
  to: number;
  /** The start of an hour; local noon of a day, or of a cycle's first day. */
  dateTimeStamp: number;
}

export interface Day extends Period {
  /** The calendar day at 00:00 UTC: "2027-03-10T00:00:00.000Z". */
  date: string;
}

const runningHour = ({ now }: Clock) => Math.floor(now() / HOUR_MS);

/** Newest first, the running hour in front. */
export function lastHours(clock: Clock, count: number): Period[] {
  const newest = runningHour(clock);
  return Array.from({ length: count }, (_, ago) => newest - ago).map((hour) => ({
    from: hour,
    to: hour + 1,
    dateTimeStamp: hour * HOUR_MS,
  }));
}

export function last24Hours(clock: Clock): Period {
  const to = runningHour(clock) + 1;
  return { from: to - 24, to, dateTimeStamp: (to - 24) * HOUR_MS };
}

/** Oldest first. */
export function lastDays(clock: Clock, count: number, ending: "today" | "yesterday" = "today"): Day[] {
  const first = Date.parse(dayOf(clock, (ending === "today" ? 1 : 0) - count));
  return Array.from({ length: count }, (_, index) => first + index * DAY_MS).map((day) =>
    daysBetween(clock, day, day + DAY_MS),
  );
}

/** Oldest first, the running cycle last: the one that began on `firstDay`. */
export function billCycles(clock: Clock, firstDay: string, count: number): Day[] {
  const first = new Date(firstDay);
  const startOf = (ago: number) =>
    Date.UTC(first.getUTCFullYear(), first.getUTCMonth() - ago, first.getUTCDate());
  return Array.from({ length: count }, (_, index) => count - 1 - index).map((ago) =>
    daysBetween(clock, startOf(ago), startOf(ago - 1)),
  );
}

function daysBetween(clock: Clock, firstDay: number, dayAfter: number): Day {
  const from = firstHourOf(clock, firstDay);
  return {
    from,
    to: Math.min(firstHourOf(clock, dayAfter), runningHour(clock) + 1),
    dateTimeStamp: (from + 12) * HOUR_MS,
    date: new Date(firstDay).toISOString(),
  };
}

/** No zone is more than 14 hours from UTC: halving finds the hour in five looks. */
function firstHourOf({ headers }: Clock, utcMidnight: number): number {
  let [before, within] = [utcMidnight / HOUR_MS - 15, utcMidnight / HOUR_MS + 15];
  while (within - before > 1) {
    const hour = Math.floor((before + within) / 2);
    if (Date.parse(dayOfMoment({ headers }, hour * HOUR_MS)) < utcMidnight) before = hour;
    else within = hour;
  }
  return within;
}

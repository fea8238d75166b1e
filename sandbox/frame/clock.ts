import type { World } from "./world";

export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

/** The customer's time zone comes with each request of the app. */
type Zoned = { headers?: Record<string, string | undefined> };
type Clock = Pick<World, "now"> & Zoned;

/** The customer's calendar day, "2027-03-10", or one some days from it. */
export function dayOf(clock: Clock, daysFromToday = 0): string {
  const today = Date.parse(dayOfMoment(clock, clock.now()));
  return new Date(today + daysFromToday * DAY_MS).toISOString().slice(0, 10);
}

export const dayAfter = (day: string): string =>
  new Date(Date.parse(day) + DAY_MS).toISOString().slice(0, 10);

/** The day on which a moment lies for the customer. */
export const dayOfMoment = ({ headers }: Zoned, moment: number): string =>
  dayIn(headers?.["native-tz"], moment);

function dayIn(timeZone: string | undefined, moment: number): string {
  try {
    return new Date(moment).toLocaleDateString("sv-SE", { timeZone });
  } catch {
    return dayIn(undefined, moment);
  }
}

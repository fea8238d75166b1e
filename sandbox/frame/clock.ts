import type { World } from "./world";

export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

type Clock = Pick<World, "now"> & { headers?: Record<string, string | undefined> };

/** The customer's calendar day, "2027-03-10", or one some days from it. Their time zone comes with the request. */
export function dayOf({ now, headers }: Clock, daysFromToday = 0): string {
  const today = Date.parse(dayIn(headers?.["native-tz"], now()));
  return new Date(today + daysFromToday * DAY_MS).toISOString().slice(0, 10);
}

function dayIn(timeZone: string | undefined, moment: number): string {
  try {
    return new Date(moment).toLocaleDateString("sv-SE", { timeZone });
  } catch {
    return dayIn(undefined, moment);
  }
}

/*
 * Converts between moments and the customer's calendar, using the time zone in the request's
 * headers.
 */
import type { Call } from "../../frame/routes";

type Zoned = Pick<Call, "headers">;

/**
 * Without the header, undefined makes the runtime use its own zone.
 */
const zoneOf = ({ headers }: Zoned) => headers["native-tz"] || undefined;

/** When a calendar day of the customer begins. */
export function midnightOf(call: Zoned, day: string): number {
  const sameTimeInUtc = Date.parse(`${day}T00:00:00Z`);
  // Swedish format is nearly ISO, so it can be parsed again. For July 16 in New York it shows July
  // 15, 20:00; the difference is -4 hours, so midnight is 04:00 UTC.
  const shownThere = new Date(sameTimeInUtc).toLocaleString("sv-SE", { timeZone: zoneOf(call) });
  return sameTimeInUtc - (Date.parse(`${shownThere.replace(" ", "T")}Z`) - sameTimeInUtc);
}

export const timeText = (call: Zoned & Pick<Call, "language">, moment: number): string =>
  new Date(moment).toLocaleTimeString(call.language === "es" ? "es-US" : "en-US", {
    timeZone: zoneOf(call),
    hour: "numeric",
    minute: "2-digit",
  });

/** "Thursday, July 16" */
export const dateText = (call: Zoned & Pick<Call, "language">, moment: number): string =>
  new Date(moment).toLocaleDateString(call.language === "es" ? "es-US" : "en-US", {
    timeZone: zoneOf(call),
    weekday: "long",
    month: "long",
    day: "numeric",
  });

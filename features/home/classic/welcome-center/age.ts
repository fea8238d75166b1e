/*
 * Turns a span of milliseconds into a whole number of days, hours, minutes or seconds.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";

export const TimeUnit = { SECOND: "second", MINUTE: "minute", HOUR: "hour", DAY: "day" } as const;
export type TimeUnit = (typeof TimeUnit)[keyof typeof TimeUnit];

const LARGEST_FIRST = ["DAY", "HOUR", "MINUTE"] as const;

/** A span in the largest unit that it fills. */
export function ageOf(ms: number): { unit: TimeUnit; amount: number } {
  // The first unit that fits wins, so the list's order matters: 90 minutes fill an hour but not a
  // day, and give 1 hour.
  const unit = LARGEST_FIRST.find((name) => ms >= TimeInMs[name]) ?? "SECOND";
  // Rounds down; a negative span gives 0 seconds.
  return { unit: TimeUnit[unit], amount: Math.max(0, Math.floor(ms / TimeInMs[unit])) };
}

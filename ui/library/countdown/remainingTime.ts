/**
 * Splits a time in milliseconds into whole units.
 */
export type TimeUnit = "days" | "hours" | "minutes" | "seconds";

const SECONDS: Record<TimeUnit, number> = { days: 86_400, hours: 3600, minutes: 60, seconds: 1 };

/** Whole units of the time that is left, the largest first. */
export function remainingTime(leftMs: number, showSeconds: boolean): [unit: TimeUnit, count: number][] {
  // Rounds up, so zero shows only once the time is up; a past event also gives zero.
  let seconds = Math.max(0, Math.ceil(leftMs / 1000));
  const units: TimeUnit[] = ["days", "hours", "minutes"];
  if (showSeconds) units.push("seconds");
  return units.map((unit) => {
    const count = Math.floor(seconds / SECONDS[unit]);
    // Each unit leaves its rest to the next, so the order matters.
    seconds -= count * SECONDS[unit];
    return [unit, count];
  });
}

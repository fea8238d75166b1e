import type { TimeZone, Weekday } from "@quarvel/features/home-network/names";

export const CENTRAL_TIME: TimeZone = { id: "America/Chicago", full: "Central Time", abbr: "CT" };

export const TIME_ZONES: Record<"en" | "es", TimeZone[]> = {
  en: [
    { id: "America/New_York", full: "Eastern Time", abbr: "ET" },
    CENTRAL_TIME,
    { id: "America/Denver", full: "Mountain Time", abbr: "MT" },
    { id: "America/Los_Angeles", full: "Pacific Time", abbr: "PT" },
    { id: "America/Anchorage", full: "Alaska Time", abbr: "AKT" },
    { id: "Pacific/Honolulu", full: "Hawaii Time", abbr: "HT" },
  ],
  es: [
    { id: "America/New_York", full: "Hora del Este", abbr: "ET" },
    { ...CENTRAL_TIME, full: "Hora del Centro" },
    { id: "America/Denver", full: "Hora de la Montaña", abbr: "MT" },
    { id: "America/Los_Angeles", full: "Hora del Pacífico", abbr: "PT" },
    { id: "America/Anchorage", full: "Hora de Alaska", abbr: "AKT" },
    { id: "Pacific/Honolulu", full: "Hora de Hawái", abbr: "HT" },
  ],
};

const clocks = new Map<string, Intl.DateTimeFormat>();
const CLOCK_FACE = { weekday: "short", hour: "numeric", minute: "numeric", hourCycle: "h23" } as const;

/** What a clock on the wall shows there: "Mon", and the minutes since midnight. */
export function wallClock(moment: number, { id }: TimeZone): { weekday: Weekday; minute: number } {
  const clock = clocks.get(id) ?? new Intl.DateTimeFormat("en-US", { ...CLOCK_FACE, timeZone: id });
  clocks.set(id, clock);
  const [weekday, hour, minute] = clock.format(moment).split(/\W+/);
  return { weekday: weekday as Weekday, minute: Number(hour) * 60 + Number(minute) };
}

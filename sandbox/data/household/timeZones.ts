/*
 * Lists six US time zones with English and Spanish names, and turns a moment into the weekday and
 * minute a given zone shows. The ids are the same in both lists, so a lookup by id works in either
 * language, and wallClock needs nothing else from a zone.
 */
import type { TimeZone, Weekday } from "@quarvel/features/home-network/names";

export const CENTRAL_TIME: TimeZone = {
  id: "America/Chicago",
  full: "Central Time Zone",
  abbr: "Central (CT)",
};

export const TIME_ZONES: Record<"en" | "es", TimeZone[]> = {
  en: [
    { id: "America/New_York", full: "Eastern Time Zone", abbr: "Eastern (ET)" },
    CENTRAL_TIME,
    { id: "America/Denver", full: "Mountain Time Zone", abbr: "Mountain (MT)" },
    { id: "America/Los_Angeles", full: "Pacific Time Zone", abbr: "Pacific (PT)" },
    { id: "America/Anchorage", full: "Alaska Time Zone", abbr: "Alaska (AKT)" },
    { id: "Pacific/Honolulu", full: "Hawaii Time Zone", abbr: "Hawaii (HT)" },
  ],
  es: [
    { id: "America/New_York", full: "Hora del Este", abbr: "Este (ET)" },
    { ...CENTRAL_TIME, full: "Hora del Centro", abbr: "Centro (CT)" },
    { id: "America/Denver", full: "Hora de la Montaña", abbr: "Montaña (MT)" },
    { id: "America/Los_Angeles", full: "Hora del Pacífico", abbr: "Pacífico (PT)" },
    { id: "America/Anchorage", full: "Hora de Alaska", abbr: "Alaska (AKT)" },
    { id: "Pacific/Honolulu", full: "Hora de Hawái", abbr: "Hawái (HT)" },
  ],
};

/**
 * One formatter per zone id, kept because building an Intl.DateTimeFormat is costly.
 */
const clocks = new Map<string, Intl.DateTimeFormat>();
/**
 * With h23, midnight reads as hour 0, so the minutes run from 0 to 1439.
 */
const CLOCK_FACE = { weekday: "short", hour: "numeric", minute: "numeric", hourCycle: "h23" } as const;

/** What a clock on the wall shows there: "Mon", and the minutes since midnight. */
export function wallClock(moment: number, { id }: TimeZone): { weekday: Weekday; minute: number } {
  const clock = clocks.get(id) ?? new Intl.DateTimeFormat("en-US", { ...CLOCK_FACE, timeZone: id });
  clocks.set(id, clock);
  // Splitting on runs of non-word characters copes with a comma or a space after the weekday.
  const [weekday, hour, minute] = clock.format(moment).split(/\W+/);
  // "Mon 13:05" gives 13 * 60 + 5 = 785.
  return { weekday: weekday as Weekday, minute: Number(hour) * 60 + Number(minute) };
}

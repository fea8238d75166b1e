/*
 * Builds the iCalendar text of one event. The start and end become either whole days or moments in
 * UTC, and then stand among fixed lines, with the customer's texts escaped.
 */
import type { CalendarEvent } from "./types";

/**
 * Line breaks come second: done first, the backslash of their "\n" would itself be doubled. "a;b"
 * becomes "a\;b".
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, "\\$&").replace(/\r?\n/g, "\\n");

const moment = (date: Date) => `${date.toISOString().slice(0, 19).replace(/[-:]/g, "")}Z`;

/** Days have no time zone: the day that the customer sees counts. */
const day = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, "0"))
    .join("");

/** The event as every calendar program reads it. */
export function icsText(event: CalendarEvent, id: string, now = new Date()): string {
  const start = new Date(event.startDate);
  const end = new Date(event.endDate ?? event.startDate);
  // The end of a whole-day event is exclusive, so it moves one day on. The date rolls over by
  // itself: 28 February 2027 gives 1 March.
  if (event.allDay) end.setDate(end.getDate() + 1);
  const times = event.allDay
    ? [`DTSTART;VALUE=DATE:${day(start)}`, `DTEND;VALUE=DATE:${day(end)}`]
    : [`DTSTART:${moment(start)}`, `DTEND:${moment(end)}`];

  // Optional fields that are undefined drop out, while the empty last entry stays and gives the
  // closing line break.
  return [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "PRODID:-//Quarvel//myQuarvel//EN",
    "BEGIN:VEVENT",
    `UID:${id}`,
    `DTSTAMP:${moment(now)}`,
    ...times,
    `SUMMARY:${escaped(event.title)}`,
    event.location && `LOCATION:${escaped(event.location)}`,
    event.notes && `DESCRIPTION:${escaped(event.notes)}`,
    event.url && `URL:${event.url}`,
    "END:VEVENT",
    "END:VCALENDAR",
    "",
  ]
    .filter((line) => line !== undefined)
    .join("\r\n");
}

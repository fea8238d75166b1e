export { presentEventDialog } from "./calendar";
export { type CalendarEvent, type CalendarOutcome, CalendarRefused } from "./types";

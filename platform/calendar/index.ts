export { presentEventDialog } from "./calendar";
export type { CalendarEvent, CalendarOutcome } from "./types";

export type { CalendarEvent } from "@quarvel/platform/calendar";
export { AddToCalendarModule } from "./AddToCalendarModule";
export { addAppointmentToCalendar, onPressAddToCalendar } from "./addToCalendar";
export { EVENT_ADDED_TO_CALENDAR, isEventAddedKey, setEventAsAddedToCalendar } from "./savedEvents";

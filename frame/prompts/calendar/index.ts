export type { CalendarEvent } from "@quarvel/platform/calendar";
export { AddToCalendarModule } from "./AddToCalendarModule";
export { addAppointmentToCalendar, onPressAddToCalendar } from "./addToCalendar";

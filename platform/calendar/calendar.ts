import { createEventInCalendarAsync } from "expo-calendar/legacy";
import type { CalendarEvent, CalendarOutcome } from "./types";

const OUTCOMES: Record<string, CalendarOutcome> = { saved: "saved", canceled: "cancelled" };

/** Opens the system's dialog for a new event, filled in; rejects when the phone refuses. */
export async function presentEventDialog(event: CalendarEvent): Promise<CalendarOutcome> {
  const { action } = await createEventInCalendarAsync({
    ...event,
    startDate: new Date(event.startDate),
    endDate: new Date(event.endDate ?? event.startDate),
  });
  // Android does not tell what became of the event.
  return OUTCOMES[action] ?? "unknown";
}

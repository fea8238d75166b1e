import type { CalendarEvent, CalendarOutcome } from "./types";

/** Opens the system's dialog for a new event, filled in; rejects when the phone refuses. */
export declare function presentEventDialog(event: CalendarEvent): Promise<CalendarOutcome>;

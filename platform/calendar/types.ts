export interface CalendarEvent {
  title: string;
  /** ISO texts. */
  startDate: string;
  endDate?: string;
  allDay?: boolean;
  location?: string;
  notes?: string;
  url?: string;
}

export type CalendarOutcome = "saved" | "cancelled" | "unknown";

/** The customer lets the app change no calendar. */
export class CalendarRefused extends Error {}

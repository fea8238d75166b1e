import type { CalendarEvent } from "@quarvel/platform/calendar";

export const BDRStatus = {
  planned: "planned",
  today: "today",
  delayed: "delayed",
  completed: "completed",
} as const;

export const BDRActionType = { phone: "phone", calendar: "calendar", info: "info" } as const;

export interface BdrAction {
  id: string;
  label?: string;
  action: keyof typeof BDRActionType;
  link?: { url?: string };
  calendarEvent?: CalendarEvent;
}

/** A visit at which the wire to a home is buried. */
export interface BdrDetails {
  header?: string;
  description1?: string;
  description2?: string;
  status?: keyof typeof BDRStatus;
  reminderLabel?: string;
  reminderDescription?: string;
  /** Shown for reference; what is dialled is `contactNumber`. */
  phoneNumberLabel?: string;
  phoneNumber?: string;
  contactNumber?: string;
  serviceDetails?: { label: string; value?: string }[];
  supportContentHeader?: string;
  supportContentDescription?: string;
  additionalContent?: { header?: string; content?: BdrAction[] };
}

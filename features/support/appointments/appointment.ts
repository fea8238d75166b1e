import { Tempo } from "@quarvel/core/utils/pure";
import type { FooterContent } from "@quarvel/features/home-network/support-cards";
import type { CalendarEvent } from "@quarvel/platform/calendar";

export const AppointmentType = { INSTALL: "Install", REPAIR: "Repair" } as const;

export const AppointmentStatusType = { FUTURE: "future", TODAY: "today", DISPATCHED: "dispatched" } as const;

export const AppointmentActionType = {
  reschedule: "reschedule",
  addToCalendar: "addToCalendar",
  phone: "phone",
  cancel: "cancel",
} as const;
export type AppointmentActionType = keyof typeof AppointmentActionType;

export const AppointmentErrorType = {
  ErrorNoAppt: "errorNoAppt",
  ErrorLoad: "errorLoad",
  /** Whether the visit has moved is not known. */
  ErrorGeneric: "errorGeneric",
} as const;
export type AppointmentErrorType = ValueOf<typeof AppointmentErrorType>;

export const OutageIconType = { Alert: "alert", Info: "info", Warning: "warning" } as const;
export type OutageIconType = ValueOf<typeof OutageIconType>;

type ValueOf<Table> = Table[keyof Table];

/** The server's record, which goes back to it unchanged. */
export interface Appointment {
  apptType?: ValueOf<typeof AppointmentType>;
  workOrderId: string;
  externalOrderId?: string;
  apptStatus?: ValueOf<typeof AppointmentStatusType>;
  apptWindow?: string;
  customerRegion?: string;
}

export interface AppointmentSlot {
  id: string;
  date: string;
  startTime: string;
  endTime: string;
  dateStr: string;
  timeStr: string;
}

export interface AvailableAppointments {
  availableAppointments?: AppointmentSlot[];
  /** The days that have a free slot, as "YYYY-MM-DD", the earliest first. Without them any day may have one. */
  availableDates?: string[];
}

export interface AppointmentConfirmation {
  header?: string;
  description?: string;
  dateStr?: string;
  timeStr?: string;
  doneLabel?: string;
  addToCalendarLabel?: string;
  calendarEvent?: CalendarEvent;
}

export interface NameValue {
  name: string;
  value: string;
}

export interface AppointmentAction {
  type: AppointmentActionType;
  label?: string;
}

export interface AppointmentCardData {
  header?: string;
  description?: string;
  statusLabel?: string;
  additionalInfo?: { icon?: string; label: string; value: string; subvalue?: string }[];
  actions?: AppointmentAction[];
}

export interface CancelLabels {
  header?: string;
  subDesc?: string;
  primaryCta?: string;
  secondaryCta?: string;
}

export interface AppointmentInfo {
  /** Missing when the account has none pending. */
  appointment?: Appointment;
  outage?: { icon?: OutageIconType; text: string; linkLabel?: string };
  appointmentCard?: AppointmentCardData;
  calendarEvent?: CalendarEvent;
  phoneNumber?: string;
  technician?: { title?: string; description?: string };
  userDetails?: { detailsHeader?: string; details?: NameValue[]; additionalDetails?: NameValue[] };
  contactInfo?: { label?: string; name?: string; phoneNum?: string; email?: string };
  disclaimer?: { title?: string; description?: string };
  footer?: FooterContent;
  cancelLabels?: Partial<Record<"confirmation" | "progress" | "success", CancelLabels>>;
  /** The words for moving the visit, and for a cancellation that failed. */
  techLabels?: Record<string, string | undefined>;
}

export type PendingAppointmentInfo = AppointmentInfo & { appointment: Appointment };

/** What names an appointment in a request. */
export const idsOf = ({ apptType, workOrderId, externalOrderId }: Appointment) => ({
  apptType,
  workOrderId,
  externalOrderId,
});

/** `undefined` of a visit that doesn't tell its time. Two answers may write the same moment each in its own way. */
export function hasMoved(now: AppointmentInfo, before?: AppointmentInfo): boolean | undefined {
  const shiftMs = Tempo.timeOf(now.calendarEvent?.startDate) - Tempo.timeOf(before?.calendarEvent?.startDate);
  return Number.isNaN(shiftMs) ? undefined : shiftMs !== 0;
}

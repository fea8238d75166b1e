import { keepConfirmed } from "@quarvel/core/sending";
import { getAppSelector } from "@quarvel/core/store";
import type { AppointmentConfirmation, AppointmentInfo, PendingAppointmentInfo } from "./appointment";
import { visitReading } from "./appointmentService";
import { refreshSchedule, selectAppointmentInfo } from "./state";
import { text } from "./texts";

// The summary may tell for a while of the visit as it was: who goes by that waits on the wrong day.

export const visitThing = ({ appointment }: PendingAppointmentInfo) => `visit ${appointment.workOrderId}`;

const common = (ban: string, info: PendingAppointmentInfo) => ({
  thing: visitThing(info),
  reading: visitReading(ban),
  askAgain: () => getAppSelector(selectAppointmentInfo).ban === ban && refreshSchedule(ban),
});

/** The row of the card that tells the time. */
const isTime = ({ icon }: { icon?: string }) => icon?.startsWith("Calendar");

const timeOf = ({ calendarEvent, appointmentCard }: AppointmentInfo) =>
  calendarEvent?.startDate ?? JSON.stringify(appointmentCard?.additionalInfo?.find(isTime));

export function keepMove(ban: string, before: PendingAppointmentInfo, moved: AppointmentConfirmation): void {
  const { dateStr = "", timeStr, calendarEvent } = moved;
  void keepConfirmed<AppointmentInfo>({
    ...common(ban, before),
    isMade: (info) => !info.appointment || timeOf(info) !== timeOf(before),
    lay(info) {
      const rows = info.appointmentCard?.additionalInfo ?? [];
      const old = rows.find(isTime) ?? { icon: "Calendar1", label: text("appointments.time") };
      const time = { ...old, value: dateStr, subvalue: timeStr };
      const additionalInfo = [time, ...rows.filter((row) => row !== old)];
      return { ...info, calendarEvent, appointmentCard: { ...info.appointmentCard, additionalInfo } };
    },
  });
}

export function keepCancellation(ban: string, before: PendingAppointmentInfo): void {
  void keepConfirmed<AppointmentInfo>({
    ...common(ban, before),
    isMade: ({ appointment }) => appointment?.workOrderId !== before.appointment.workOrderId,
    lay: ({ footer }) => ({ footer }),
  });
}

import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { EventCode, Pages, sendEventAnalytics, sendPageLoadAnalytics } from "../analytics";
import {
  type Appointment,
  type AppointmentConfirmation,
  AppointmentErrorType,
  type AppointmentSlot,
  idsOf,
  type PendingAppointmentInfo,
} from "../appointment";
import { getAvailableappointments, makeAppointment } from "../appointmentService";
import { announceOwnChange } from "../state";
import { text } from "../texts";
import { visitAfter } from "../visitAfter";

async function fetchAvailableAppointments(
  appointment: Appointment,
  requestDate: string,
  signal: AbortSignal,
) {
  const [error, available] = await getAvailableappointments({
    appointment: { ...idsOf(appointment), time: { requestDate } },
  });
  if (!error) return available;
  if (!signal.aborted) sendPageLoadAnalytics(Pages.RESCHEDULE_APPOINTMENT_ERROR);
  throw error;
}

async function request(
  { appointment, calendarEvent }: PendingAppointmentInfo,
  { id, date, startTime, endTime, dateStr, timeStr }: AppointmentSlot,
): Promise<ServiceResult<AppointmentConfirmation>> {
  const result = await makeAppointment({
    appointment: idsOf(appointment),
    slot: { id, date, startTime, endTime },
  });
  const now = await visitAfter(result[0]);
  const hasMoved = now?.calendarEvent && now.calendarEvent.startDate !== calendarEvent?.startDate;
  if (!hasMoved) return result;
  return [
    undefined,
    { header: text("appointments.moved"), dateStr, timeStr, calendarEvent: now.calendarEvent },
  ];
}

async function book(info: PendingAppointmentInfo, slot: AppointmentSlot) {
  const { appointment, scheduleLabels } = info;
  const result = await request(info, slot);
  const [error] = result;
  const isSuccess = !error;
  announceOwnChange(error);

  const page = isSuccess ? Pages.APPOINTMENT_CONFIRMATION : Pages.RESCHEDULE_APPOINTMENT_ERROR;
  sendEventAnalytics(scheduleLabels?.scheduleButtonText, page, {
    isSuccess,
    eventCode: EventCode.reschedule,
    data: {
      appointmentType: appointment.apptType ?? "",
      appointmentStatus: "Pending",
      appointmentWindow: "Before",
    },
  });
  sendPageLoadAnalytics(page);
  return result;
}

/** `onAnswered` is called also when the customer has left meanwhile. */
export function useRescheduling(info: PendingAppointmentInfo, onAnswered: () => void) {
  const [requestedDay, setRequestedDay] = useState("");
  const [selectedId, selectSlot] = useState<string>();
  const [confirmation, setConfirmation] = useState<AppointmentConfirmation>();

  const offer = useFetchAll(
    [(signal) => fetchAvailableAppointments(info.appointment, requestedDay, signal)],
    [requestedDay],
  );
  const [available] = offer.data ?? [];
  const slots = available?.availableAppointments ?? [];
  // A slot of another day is out of sight, and must not be booked.
  const selected = slots.find(({ id }) => !!id && id === selectedId);

  const booking = useSend(
    async (slot: AppointmentSlot) => {
      const result = await book(info, slot);
      onAnswered();
      return result;
    },
    { isFinal: true, onSent: setConfirmation },
  );

  let error: AppointmentErrorType | undefined;
  if (booking.state === "failed") error = AppointmentErrorType.ErrorNoAppt;
  else if (offer.hasError) error = AppointmentErrorType.ErrorLoad;

  return {
    isLoading: offer.isLoading,
    isBooking: booking.isSending,
    error,
    slots,
    availableDates: available?.availableDates,
    requestedDay,
    setRequestedDay,
    selected,
    selectSlot,
    confirmation,
    closeConfirmation: () => setConfirmation(undefined),
    scheduleSelAppointment: () => selected && booking.send(selected),
    retry() {
      booking.reset();
      offer.retry();
    },
  };
}

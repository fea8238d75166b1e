import { failureFate, refusalKind, refusalOf } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { failureWords, type Reason } from "@quarvel/frame/failure-words";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { EventCode, Pages, sendEventAnalytics, sendPageLoadAnalytics } from "../analytics";
import {
  type Appointment,
  type AppointmentConfirmation,
  AppointmentErrorType,
  type AppointmentSlot,
  hasMoved,
  idsOf,
  type PendingAppointmentInfo,
} from "../appointment";
import { getAppointmentSummary, getAvailableappointments, makeAppointment } from "../appointmentService";
import { keepMove, visitThing } from "../keepChange";
import { announceOwnChange, fetchIfOutdated, refreshSchedule } from "../state";
import { scheduleLabels } from "../texts";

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

async function book(
  ban: string,
  info: PendingAppointmentInfo,
  slot: AppointmentSlot,
): Promise<ServiceResult<AppointmentConfirmation>> {
  const { appointment } = info;
  const { id, date, startTime, endTime, dateStr, timeStr } = slot;
  const result = await sendOrLook({
    name: { thing: visitThing(info), wish: `${date} ${startTime}` },
    send: () => makeAppointment({ appointment: idsOf(appointment), slot: { id, date, startTime, endTime } }),
    look: () => getAppointmentSummary(ban),
    isMade: hasMoved,
    before: info,
    answerOf: ({ calendarEvent }): AppointmentConfirmation => ({ calendarEvent }),
  });
  const [error] = result;
  const isSuccess = !error;
  const moved = { dateStr, timeStr, ...result[1] };
  if (isSuccess) keepMove(ban, info, moved);
  announceOwnChange(error);

  const page = isSuccess ? Pages.APPOINTMENT_CONFIRMATION : Pages.RESCHEDULE_APPOINTMENT_ERROR;
  sendEventAnalytics(scheduleLabels(info)("scheduleButtonText"), page, {
    isSuccess,
    eventCode: EventCode.reschedule,
    data: {
      appointmentType: appointment.apptType ?? "",
      appointmentStatus: "Pending",
      appointmentWindow: "Before",
    },
  });
  sendPageLoadAnalytics(page);
  return error ? [error, undefined] : [undefined, moved];
}

/** Why a booking has failed. That the time was taken meanwhile is what the page says by itself. */
function failureOf(failure: unknown): { error: AppointmentErrorType; reason?: Reason } {
  const { ErrorGeneric, ErrorLoad, ErrorNoAppt } = AppointmentErrorType;
  const fate = failureFate(failure);
  // The time is still free.
  if (fate === "unsent" || fate === "notMade") return { error: ErrorLoad, reason: failureWords(fate) };
  if (refusalKind(failure) === "notAllowed")
    return { error: ErrorGeneric, reason: failureWords("refused", failure) };
  return { error: fate === "unknown" ? ErrorGeneric : ErrorNoAppt, reason: refusalOf(failure) };
}

export function useRescheduling(ban: string, info: PendingAppointmentInfo) {
  const { goOnInFront } = useOwnPage();
  const isMounted = useIsMounted();
  const stayDuring = useStayDuring();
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
      const result = await stayDuring(book(ban, info, slot));
      // Who has left this page may look at the visit's own.
      if (!isMounted.current) fetchIfOutdated(ban);
      return result;
    },
    { isFinal: true, onSent: (moved) => void goOnInFront(() => setConfirmation(moved)) },
  );

  const failure = booking.state === "failed" ? failureOf(booking.error) : undefined;

  return {
    isLoading: offer.isLoading,
    isBooking: booking.isSending,
    error: failure?.error ?? (offer.hasError ? AppointmentErrorType.ErrorLoad : undefined),
    reason: failure?.reason,
    slots,
    availableDates: available?.availableDates,
    hasNoDays: slots.length === 0 && available?.availableDates?.length === 0,
    canChooseDay: !!available && available.availableDates?.length !== 0,
    requestedDay,
    setRequestedDay,
    selected,
    selectSlot,
    confirmation,
    closeConfirmation: () => setConfirmation(undefined),
    scheduleSelAppointment: () => selected && booking.send(selected),
    retry() {
      // After a failed try the page didn't hear of a change elsewhere, with which the next one is to be compared.
      if (booking.state === "failed") void refreshSchedule(ban);
      booking.reset();
      offer.retry();
    },
  };
}

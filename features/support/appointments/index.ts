export type {
  AppointmentConfirmation,
  AppointmentInfo,
  AppointmentSlot,
  AvailableAppointments,
} from "./appointment";
export { getAppointmentSummary } from "./appointmentService";

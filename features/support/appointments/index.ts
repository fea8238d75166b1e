export {
  type AppointmentConfirmation,
  type AppointmentInfo,
  type AppointmentSlot,
  type AvailableAppointments,
  hasMoved,
} from "./appointment";
export { getAppointmentSummary } from "./appointmentService";

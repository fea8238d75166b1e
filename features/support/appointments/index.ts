export type {
  AppointmentConfirmation,
  AppointmentInfo,
  AppointmentSlot,
  AvailableAppointments,
} from "./appointment";

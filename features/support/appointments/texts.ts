import { labelsOver, registerTexts } from "@quarvel/core/i18n";
import type { AppointmentInfo } from "./appointment";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

export const scheduleLabels = ({ techLabels }: AppointmentInfo) =>
  labelsOver(text, "appointments.schedule", techLabels);
export type ScheduleLabel = ReturnType<typeof scheduleLabels>;

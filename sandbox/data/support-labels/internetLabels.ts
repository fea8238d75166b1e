/*
 * Gives the wording for the service checkup and the technician visit title, in English and
 * Spanish. The checkup has a text for loading, for failure and for trying again.
 */
import type { LabelSet } from "../support/labelSet";

/**
 * The two numbered messages aren't interchangeable: `errorMessage500` puts the trouble on the
 * provider's side, while `errorMessage400` tells customers that their account can't use the
 * checkup.
 */
export default {
  en: {
    daasTechAppointmentTitle: "Quarvel technician visit",
    serviceCheckupTitle: "Service checkup",
    serviceCheckupLoading: "Checking your service…",
    serviceCheckupErrorHeader: "We couldn't check your service",
    errorMessage500: "Something went wrong on our end.",
    errorMessage400: "The checkup isn't available for this account.",
    diagnosticRetryLabel: "Try again",
  },
  es: {
    daasTechAppointmentTitle: "Visita del técnico de Quarvel",
    serviceCheckupTitle: "Revisión del servicio",
    serviceCheckupLoading: "Revisando tu servicio…",
    serviceCheckupErrorHeader: "No pudimos revisar tu servicio",
    errorMessage500: "Algo salió mal de nuestro lado.",
    errorMessage400: "La revisión no está disponible para esta cuenta.",
    diagnosticRetryLabel: "Intentar de nuevo",
  },
} satisfies LabelSet<"internetLabels">;

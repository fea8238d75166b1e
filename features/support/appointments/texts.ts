import { registerTexts } from "@quarvel/core/i18n";

const en = {
  appointments: {
    notLoaded: "We couldn't load your appointment",
    none: "No visit is planned",
    noneDescription: "When you book a technician, the appointment shows here.",
    shortDayFormat: "MMM D",
    done: "Done",
    moved: "Your visit is rescheduled",
    cancel: {
      confirmation: {
        header: "Cancel this appointment?",
        subDesc: "Nobody will come on that day.",
        primaryCta: "Yes, cancel it",
        secondaryCta: "Keep it",
      },
      progress: { header: "Canceling your appointment", subDesc: "", primaryCta: "", secondaryCta: "" },
      success: { header: "Your appointment is canceled", subDesc: "", primaryCta: "Done", secondaryCta: "" },
      error: {
        header: "We couldn't cancel your appointment",
        subDesc: "Please try again.",
        primaryCta: "Try again",
        secondaryCta: "Close",
      },
    },
  },
};

const es: typeof en = {
  appointments: {
    notLoaded: "No pudimos cargar tu cita",
    none: "No hay visitas programadas",
    noneDescription: "Cuando reserves una visita técnica, la cita aparecerá aquí.",
    shortDayFormat: "D MMM",
    done: "Listo",
    moved: "Tu visita cambió de horario",
    cancel: {
      confirmation: {
        header: "¿Cancelar esta cita?",
        subDesc: "Nadie irá ese día.",
        primaryCta: "Sí, cancelarla",
        secondaryCta: "Conservarla",
      },
      progress: { header: "Cancelando tu cita", subDesc: "", primaryCta: "", secondaryCta: "" },
      success: { header: "Tu cita está cancelada", subDesc: "", primaryCta: "Listo", secondaryCta: "" },
      error: {
        header: "No pudimos cancelar tu cita",
        subDesc: "Vuelve a intentarlo.",
        primaryCta: "Intentar de nuevo",
        secondaryCta: "Cerrar",
      },
    },
  },
};

export const text = registerTexts({ en, es });

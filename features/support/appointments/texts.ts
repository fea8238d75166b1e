import { registerTexts } from "@quarvel/core/i18n";

const en = {
  appointments: {
    notLoaded: "We couldn't load your appointment",
    none: "No visit is planned",
    noneDescription: "When you book a technician, the appointment shows here.",
    shortDayFormat: "MMM D",
    done: "Done",
  },
};

const es: typeof en = {
  appointments: {
    notLoaded: "No pudimos cargar tu cita",
    none: "No hay visitas programadas",
    noneDescription: "Cuando reserves una visita técnica, la cita aparecerá aquí.",
    shortDayFormat: "D MMM",
    done: "Listo",
  },
};

export const text = registerTexts({ en, es });

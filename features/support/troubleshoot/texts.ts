import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    troubleshoot: {
      title: "Troubleshoot",
      loading: "Loading the next step",
      failed: "We couldn't load the next step.",
      tryAgain: "Try again",
      visit: "Technician visit",
    },
  },
  es: {
    troubleshoot: {
      title: "Solucionar problemas",
      loading: "Cargando el siguiente paso",
      failed: "No pudimos cargar el siguiente paso.",
      tryAgain: "Intentar de nuevo",
      visit: "Visita del técnico",
    },
  },
});

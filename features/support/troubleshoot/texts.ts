import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    troubleshoot: {
      title: "Troubleshoot",
      loading: "Loading the next step",
      notStarted: "We can't help you troubleshoot right now",
      failed: "We couldn't load the next step.",
      tryAgain: "Try again",
      hasVisit: "A technician's visit is planned for your home. Look at it before you choose a time again.",
      seeVisit: "See your visit",
      visit: "Technician visit",
    },
  },
  es: {
    troubleshoot: {
      title: "Solucionar problemas",
      loading: "Cargando el siguiente paso",
      notStarted: "No podemos ayudarte a solucionarlo en este momento",
      failed: "No pudimos cargar el siguiente paso.",
      tryAgain: "Intentar de nuevo",
      hasVisit:
        "Tu hogar tiene programada la visita de un técnico. Revísala antes de volver a elegir un horario.",
      seeVisit: "Ver tu visita",
      visit: "Visita del técnico",
    },
  },
});

import type { en } from "./texts.en";

export const es: typeof en = {
  walkthrough: {
    step: "{step} de {total}",
    next: "Siguiente",
    done: "Entendido",
    skip: "Omitir",
    cardTitle: "Haz un recorrido rápido",
    cardDescription: "Descubre lo que puedes hacer en myQuarvel.",
    dismissCard: "No volver a mostrar",
  },
};

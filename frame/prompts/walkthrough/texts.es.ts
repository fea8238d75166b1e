/*
 * Holds the Spanish wording of the walkthrough under the same keys as the English one.
 */
import type { en } from "./texts.en";

/**
 * The annotation turns a key that is missing here, or unknown to the English texts, into a compile
 * error.
 */
export const es: typeof en = {
  walkthrough: {
    step: "{step} de {total}",
    next: "Siguiente",
    done: "Entendido",
    skip: "Omitir",
    cardTitle: "Haz un recorrido rápido",
    cardDescription: "Descubre lo que puedes hacer en myQuarvel.",
    dismissCard: "No volver a mostrar",
    home: {
      today: "Tu día de un vistazo",
      todayText: "Lo que requiere tu atención está al comienzo de tu página de inicio.",
      atHand: "Siempre a mano",
      atHandText: "La búsqueda, tu carrito y tus mensajes se quedan en la parte de arriba.",
    },
  },
};

/*
 * Holds the Spanish texts; `typeof en` makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  cardFactory: {
    errorPageTitle: "No podemos cargar esto en este momento",
    refresh: "Intentar de nuevo",
    tryAgainLater: "Vuelve un poco más tarde.",
  },
};

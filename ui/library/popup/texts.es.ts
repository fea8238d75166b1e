/*
 * Spanish words of the popup; the compiler demands the English keys.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  popup: {
    errorTitle: "Algo no funciona del todo bien.",
    errorButton: "Entendido",
    stayOut: "Quedarme fuera",
    goToSupport: "Ir a la página de ayuda",
  },
};

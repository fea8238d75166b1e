/*
 * Holds the Spanish startup texts; a key missing here fails type checking.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  startup: {
    failedTitle: "myQuarvel no funciona en este momento",
    failedText: "Revisa tu conexión e inténtalo de nuevo.",
    tryAgain: "Intentar de nuevo",
  },
};

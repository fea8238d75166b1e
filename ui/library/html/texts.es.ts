/*
 * Holds the Spanish texts; their type makes a missing or extra key a compile error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  pdfViewer: {
    share: "Compartir o guardar",
    notShown: "No podemos mostrar este documento aquí. Guárdalo para leerlo en otra app.",
    missing: "No podemos mostrar este documento en este momento. Ciérralo e inténtalo de nuevo.",
  },
};

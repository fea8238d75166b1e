/*
 * Registers the English and Spanish words for choosing a line and for having none; both languages
 * carry the same keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    lineOfPage: {
      which: "Which line?",
      none: "No wireless lines",
      noneText: "When you have a line with us, it shows here.",
    },
  },
  es: {
    lineOfPage: {
      which: "¿Qué línea?",
      none: "No tienes líneas móviles",
      noneText: "Cuando tengas una línea con nosotros, aparecerá aquí.",
    },
  },
});

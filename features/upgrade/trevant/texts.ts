/*
 * Registers the card's wording in English and Spanish. Both languages carry the same keys, so a
 * new text has to be added to each.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    trevantAnytime: {
      title: "Upgrade earlier with Trevant",
      confirmText: "With Trevant",
      noThanksText: "Without Trevant",
      linkText: "See how it works",
    },
  },
  es: {
    trevantAnytime: {
      title: "Cambia antes con Trevant",
      confirmText: "Con Trevant",
      noThanksText: "Sin Trevant",
      linkText: "Ver cómo funciona",
    },
  },
});

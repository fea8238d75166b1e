/*
 * Registers the product page's own words in English and Spanish, under the same keys in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { fiberProduct: { continue: "Continue", terms: "Plan terms", offerDetails: "Offer details" } },
  es: {
    fiberProduct: {
      continue: "Continuar",
      terms: "Términos del plan",
      offerDetails: "Detalles de la oferta",
    },
  },
});

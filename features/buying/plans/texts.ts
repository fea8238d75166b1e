import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingPlans: {
      offerDetails: "Offer details",
      discounts: "Discounts",
      noStrivoTitle: "Heads up!",
      noStrivo: "This plan isn’t eligible for Quarvel Strivo.",
    },
  },
  es: {
    buyingPlans: {
      offerDetails: "Detalles de la oferta",
      discounts: "Descuentos",
      noStrivoTitle: "¡Atención!",
      noStrivo: "Este plan no permite Quarvel Strivo.",
    },
  },
});

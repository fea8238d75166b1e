import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingPlans: {
      today: "today, plus tax",
      continue: "Continue",
      offerDetails: "Offer details",
      discounts: "Discounts",
      notLoaded: "The plans didn't load",
      noStrivoTitle: "Heads up!",
      noStrivo: "This plan isn’t eligible for Quarvel Strivo.",
    },
  },
  es: {
    buyingPlans: {
      today: "hoy, más impuestos",
      continue: "Continuar",
      offerDetails: "Detalles de la oferta",
      discounts: "Descuentos",
      notLoaded: "Los planes no se cargaron",
      noStrivoTitle: "¡Atención!",
      noStrivo: "Este plan no permite Quarvel Strivo.",
    },
  },
});

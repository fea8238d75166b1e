/*
 * Registers the plan pages' own words in English and Spanish, several of which stand in where the
 * back end sends none.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages need the same keys. `mayBeMissing` names the Continue button, so it has to follow
 * that label, and the tests look for some English texts letter by letter.
 */
export const text = registerTexts({
  en: {
    buyingPlans: {
      offerDetails: "Offer details",
      discounts: "Discounts",
      noStrivoTitle: "Heads up!",
      noStrivo: "This plan isn’t eligible for Quarvel Strivo.",
      missingPlanTitle: "Choose a plan first",
      mayBeMissing: "Your plan may be missing from your cart. Press Continue to try again.",
      addStrivo: "Add Strivo",
      withoutStrivo: "No thanks",
    },
  },
  es: {
    buyingPlans: {
      offerDetails: "Detalles de la oferta",
      discounts: "Descuentos",
      noStrivoTitle: "¡Atención!",
      noStrivo: "Este plan no permite Quarvel Strivo.",
      missingPlanTitle: "Elige primero un plan",
      mayBeMissing: "Es posible que tu plan falte en el carrito. Toca Continuar para intentarlo de nuevo.",
      addStrivo: "Agregar Strivo",
      withoutStrivo: "No, gracias",
    },
  },
});

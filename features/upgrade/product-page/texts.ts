/*
 * Registers the English and Spanish words of the upgrade page. Callers look them up by a dotted
 * path such as "upgradePage.openAccessories", so both languages need the same keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    upgradePage: {
      perMonth: "per month",
      seeDetails: "View device details",
      seeAllPhones: "See all phones",
      openAccessories: "Confirm your accessories first",
      openAccessoriesText: "Or choose “No thanks” there.",
    },
  },
  es: {
    upgradePage: {
      perMonth: "al mes",
      seeDetails: "Ver detalles del equipo",
      seeAllPhones: "Ver todos los teléfonos",
      openAccessories: "Confirma primero tus accesorios",
      openAccessoriesText: "O elige allí «No, gracias».",
    },
  },
});

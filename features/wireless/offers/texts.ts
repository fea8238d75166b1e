/*
 * Registers the error titles, in English and Spanish, for a line that cannot be shown and for
 * upgrade options that did not load.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    upgradeOffers: {
      lineNotLoaded: "We can’t show this line right now",
      notLoaded: "We can’t show your upgrade options right now",
    },
  },
  es: {
    upgradeOffers: {
      lineNotLoaded: "No podemos mostrar esta línea ahora",
      notLoaded: "No podemos mostrar tus opciones de cambio ahora",
    },
  },
});

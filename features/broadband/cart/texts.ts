/*
 * Registers the English and Spanish words for what a broadband cart costs, and exports the
 * function that looks them up.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    broadbandCart: { title: "What you pay", checkOut: "Check out", allCosts: "All costs", close: "close" },
  },
  es: {
    broadbandCart: {
      title: "Lo que pagas",
      checkOut: "Continuar al pago",
      allCosts: "Todos los costos",
      close: "cerrar",
    },
  },
});

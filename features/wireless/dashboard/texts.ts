/*
 * Registers the messages for a line or tab that can't be shown, under the same keys in English and
 * Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { wirelessDashboard: { notLoaded: "We can’t show this line", tabNotLoaded: "We can’t show this tab" } },
  es: {
    wirelessDashboard: {
      notLoaded: "No podemos mostrar esta línea",
      tabNotLoaded: "No podemos mostrar esta pestaña",
    },
  },
});

/*
 * Registers the dashboard's title in English and Spanish, apart from its other texts.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { msdbModalTitles: { dashboard: "Mobile security" } },
  es: { msdbModalTitles: { dashboard: "Seguridad móvil" } },
});

/*
 * Registers the English and Spanish locations title on import.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { locationTitles: { locations: "Device locations" } },
  es: { locationTitles: { locations: "Ubicaciones" } },
});

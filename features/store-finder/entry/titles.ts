/*
 * Registers the details screen's title in both languages and exports the lookup function this
 * returns.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { storeFinderTitles: { details: "Store details" } },
  es: { storeFinderTitles: { details: "Detalles de la tienda" } },
});

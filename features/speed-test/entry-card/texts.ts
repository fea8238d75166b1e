/*
 * Registers the words for the two directions, under the same keys in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { speedEntryCard: { download: "Download", upload: "Upload" } },
  es: { speedEntryCard: { download: "Descarga", upload: "Carga" } },
});

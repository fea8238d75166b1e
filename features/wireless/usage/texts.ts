/*
 * Registers the few words that the usage cards add themselves, under the same keys in each
 * language.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { lineUsage: { information: "information", option: "Option", of: "of" } },
  es: { lineUsage: { information: "información", option: "Opción", of: "de" } },
});

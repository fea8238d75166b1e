/*
 * Registers English and Spanish texts and exports their lookup by key.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { wbbConfiguration: { continue: "Continue" } },
  es: { wbbConfiguration: { continue: "Continuar" } },
});

/*
 * Registers the close button's spoken label in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { promotion: { close: "Close" } },
  es: { promotion: { close: "Cerrar" } },
});

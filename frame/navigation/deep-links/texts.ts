/*
 * Registers the English and Spanish wording under `pushes.name` for lookup by key.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { pushes: { name: "Messages from Quarvel" } },
  es: { pushes: { name: "Mensajes de Quarvel" } },
});

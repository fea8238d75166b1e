/*
 * Registers the header's two titles in English and Spanish, under the same keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { msdbHeader: { title: "Mobile security", fsTitle: "Phone details" } },
  es: { msdbHeader: { title: "Seguridad móvil", fsTitle: "Detalles del teléfono" } },
});

/*
 * Registers the spinner's spoken label in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { internetPage: { loading: "Loading content" } },
  es: { internetPage: { loading: "Cargando contenido" } },
});

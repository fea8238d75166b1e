/*
 * Registers the English and Spanish wording of these pages and exports its lookup.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { plainPage: { loading: "Loading content", home: "Go to Home" } },
  es: { plainPage: { loading: "Cargando contenido", home: "Ir a Inicio" } },
});

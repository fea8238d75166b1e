/*
 * Spanish words of the summary. The type checks the keys but not the placeholders: `{{lines}}`
 * must be spelled as in English.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  securitySummary: {
    title: "Seguridad móvil",
    allBlocking: "Las llamadas de spam y fraude se bloquean en todas tus líneas.",
    oneLineBlocking: "Las llamadas de spam y fraude se bloquean.",
    oneNotBlocking: "El bloqueo de llamadas está desactivado en 1 línea.",
    notBlocking: "El bloqueo de llamadas está desactivado en {{lines}} líneas.",
  },
};

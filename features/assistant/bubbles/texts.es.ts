/*
 * Gives the Spanish section texts, type-checked against the keys of `en`.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  assistantSections: { loading: "Cargando", tryAgain: "Inténtalo de nuevo." },
};

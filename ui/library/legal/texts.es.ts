/*
 * Spanish texts, typed by the English ones, so that a missing key fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  legal: { notLoaded: "No pudimos cargar este texto.", tryAgain: "Intentar de nuevo", details: "Detalles" },
};

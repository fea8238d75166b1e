/*
 * Spanish words of the text fields; the type demands the same keys as in English.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  textInputView: { information: "información", clear: "Borrar texto" },
};

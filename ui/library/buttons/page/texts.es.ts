/*
 * Spanish wording; the type demands the same keys, and the placeholders must keep their names.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  bottomPanel: { selected: "Seleccionado.", position: "pestaña {index} de {total}." },
};

/*
 * Spanish wording; `typeof en` makes a missing key a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  modalHeader: { share: "Compartir", next: "Siguiente", dialog: "Cuadro de diálogo" },
};

/*
 * Spanish texts; the type demands every key that English has.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  modal: { close: "Cerrar", dialog: "Diálogo", resize: "Agrandar o achicar la hoja" },
};

/*
 * Registers the empty home's texts in both languages and exports the function that looks them up
 * by dotted key, as in "emptyHome.title".
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    emptyHome: {
      title: "You have no active service",
      text: "Once you have one, your bills, phones and internet show here.",
      shop: "Visit the shop",
    },
  },
  es: {
    emptyHome: {
      title: "No tienes ningún servicio activo",
      text: "Cuando tengas uno, verás aquí tus facturas, tus teléfonos y tu internet.",
      shop: "Visitar la tienda",
    },
  },
});

/*
 * Registers the English and Spanish wording of these pieces under the same keys; callers look a
 * text up by its path, such as shopPieces.close.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    shopPieces: {
      offerDetails: "Offer details",
      gotIt: "Got it",
      perMonth: "/mo.",
      close: "close",
      cancel: "Cancel",
    },
  },
  es: {
    shopPieces: {
      offerDetails: "Detalles de la oferta",
      gotIt: "Entendido",
      perMonth: "/mes",
      close: "cerrar",
      cancel: "Cancelar",
    },
  },
});

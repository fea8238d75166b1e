/*
 * Registers the English and Spanish wording of the buying pieces under one namespace; both
 * languages hold the same keys, so a new key belongs in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingPieces: {
      deviceImages: "Device images carousel",
      perMonth: "/mo.",
      onYourBill: "/mo. on your bill",
      today: "today, plus tax",
      continue: "Continue",
    },
  },
  es: {
    buyingPieces: {
      deviceImages: "Imágenes del equipo",
      perMonth: "/mes",
      onYourBill: "/mes en tu factura",
      today: "hoy, más impuestos",
      continue: "Continuar",
    },
  },
});

import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingPieces: {
      deviceImages: "Device images carousel",
      perMonth: "/mo.",
      today: "today, plus tax",
      continue: "Continue",
    },
  },
  es: {
    buyingPieces: {
      deviceImages: "Imágenes del equipo",
      perMonth: "/mes",
      today: "hoy, más impuestos",
      continue: "Continuar",
    },
  },
});

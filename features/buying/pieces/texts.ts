import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { buyingPieces: { deviceImages: "Device images carousel", perMonth: "/mo." } },
  es: { buyingPieces: { deviceImages: "Imágenes del equipo", perMonth: "/mes" } },
});

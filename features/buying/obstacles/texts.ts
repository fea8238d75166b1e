import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingObstacles: {
      noPrice: "The price hasn’t loaded",
      noPriceText: "Wait a moment or go back, then try again.",
      soldOut: "This one is sold out",
      soldOutText: "Choose another color or storage size.",
      notOnSale: "Coming soon",
    },
  },
  es: {
    buyingObstacles: {
      noPrice: "El precio aún no ha cargado",
      noPriceText: "Espera un momento o vuelve atrás e inténtalo de nuevo.",
      soldOut: "Este está agotado",
      soldOutText: "Elige otro color u otro almacenamiento.",
      notOnSale: "Muy pronto",
    },
  },
});

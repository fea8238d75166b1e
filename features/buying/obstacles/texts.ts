/*
 * Registers the English and Spanish words for obstacles to buying and exports the `text` function
 * that looks them up.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * `tellPhoneObstacle` puts its keys together from the obstacle's name, so `notLoaded`, `noPrice`
 * and `soldOut` each need a partner ending in `Text`. A renamed key has to change there and in
 * both languages.
 */
export const text = registerTexts({
  en: {
    buyingObstacles: {
      notLoaded: "Not everything has loaded",
      notLoadedText: "Wait a moment or go back, then try again.",
      goOnWithout: "Go on without it",
      noPrice: "This one has no price yet",
      noPriceText: "Choose another color or storage size.",
      soldOut: "This one is sold out",
      soldOutText: "Choose another color or storage size.",
      notOnSale: "Coming soon",
    },
  },
  es: {
    buyingObstacles: {
      notLoaded: "Aún no se ha cargado todo",
      notLoadedText: "Espera un momento o vuelve atrás e inténtalo de nuevo.",
      goOnWithout: "Seguir sin eso",
      noPrice: "Este aún no tiene precio",
      noPriceText: "Elige otro color u otro almacenamiento.",
      soldOut: "Este está agotado",
      soldOutText: "Elige otro color u otro almacenamiento.",
      notOnSale: "Muy pronto",
    },
  },
});

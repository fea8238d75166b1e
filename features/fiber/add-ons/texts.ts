import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    fiberAddOns: {
      notAdded: "Your cart didn't get your choices",
      tryAgain: "They are still here. Please try again.",
    },
  },
  es: {
    fiberAddOns: {
      notAdded: "Tu carrito no recibió lo que elegiste",
      tryAgain: "Todo sigue aquí. Inténtalo de nuevo.",
    },
  },
});

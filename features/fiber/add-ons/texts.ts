import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    fiberAddOns: {
      cartNotOpened: "We couldn't open your cart",
      tryAgain: "Your choices are still here. Please try again.",
    },
  },
  es: {
    fiberAddOns: {
      cartNotOpened: "No pudimos abrir tu carrito",
      tryAgain: "Lo que elegiste sigue aquí. Inténtalo de nuevo.",
    },
  },
});

import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingToCart: {
      goToCart: "Go to Cart",
      offline: "You’re offline",
      offlineText: "Nothing has changed in your cart. Connect, then try again.",
    },
  },
  es: {
    buyingToCart: {
      goToCart: "Ir al carrito",
      offline: "No tienes conexión",
      offlineText: "Nada ha cambiado en tu carrito. Conéctate e inténtalo de nuevo.",
    },
  },
});

import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buyingToCart: {
      goToCart: "Go to Cart",
      offline: "You’re offline",
      offlineText: "Nothing has changed in your cart. Connect, then try again.",
      unknownText: "Your cart may not hold what you chose. Try again before you check out.",
      morePurchases: "Your cart now holds {{count}} purchases",
      extrasOpen: "Check your cart",
      extrasOpenText: "Its protection and accessories may not be those you chose.",
    },
  },
  es: {
    buyingToCart: {
      goToCart: "Ir al carrito",
      offline: "No tienes conexión",
      offlineText: "Nada ha cambiado en tu carrito. Conéctate e inténtalo de nuevo.",
      unknownText:
        "Es posible que tu carrito no tenga lo que elegiste. Inténtalo de nuevo antes de continuar al pago.",
      morePurchases: "Ahora tu carrito tiene {{count}} compras",
      extrasOpen: "Revisa tu carrito",
      extrasOpenText: "La protección y los accesorios pueden no ser los que elegiste.",
    },
  },
});

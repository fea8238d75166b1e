import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { buyingToCart: { goToCart: "Go to Cart" } },
  es: { buyingToCart: { goToCart: "Ir al carrito" } },
});

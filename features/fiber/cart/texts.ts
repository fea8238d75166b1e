import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { fiberCartPage: { title: "Your cart" } },
  es: { fiberCartPage: { title: "Tu carrito" } },
});

/*
 * Registers the cart's texts in English and Spanish, worded by none, one or many.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { cart: { empty: "Cart", oneItem: "Cart, 1 item", items: "Cart, {{count}} items" } },
  es: { cart: { empty: "Carrito", oneItem: "Carrito, 1 artículo", items: "Carrito, {{count}} artículos" } },
});

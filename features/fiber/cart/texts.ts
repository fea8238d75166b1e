/*
 * Registers the cart's title and the payment label in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { fiberCartPage: { title: "Your cart", pay: "Go to payment" } },
  es: { fiberCartPage: { title: "Tu carrito", pay: "Ir al pago" } },
});

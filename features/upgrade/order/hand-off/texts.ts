/*
 * Registers the English and Spanish wording for an upgrade that was refused or whose outcome is
 * unknown; `text` looks it up by dotted key.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    upgradeOrder: {
      refused: "Your upgrade isn’t in your cart",
      refusedText: "Please try again.",
      unknown: "We couldn’t tell whether it’s in your cart",
    },
  },
  es: {
    upgradeOrder: {
      refused: "Tu cambio de equipo no está en el carrito",
      refusedText: "Inténtalo de nuevo.",
      unknown: "No sabemos si llegó a tu carrito",
    },
  },
});

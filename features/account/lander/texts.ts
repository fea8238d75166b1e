/*
 * Registers the lander's words in English and Spanish. Both languages carry the same keys, so a
 * text added to one needs its counterpart in the other.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    accountLander: {
      locked: "Locked",
      unlocked: "Unlocked",
      empty: {
        title: "You have no active account",
        text: "Once you have one, your bills and payments show here.",
      },
    },
  },
  es: {
    accountLander: {
      locked: "Bloqueada",
      unlocked: "Sin bloqueo",
      empty: {
        title: "No tienes ninguna cuenta activa",
        text: "Cuando tengas una, verás aquí tus facturas y tus pagos.",
      },
    },
  },
});

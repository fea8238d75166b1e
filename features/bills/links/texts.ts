/*
 * Registers the English and Spanish words shown when a payment link names an account that isn't
 * found, or when the user has none to pay for. Both languages carry the same keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    paymentLinks: {
      unknown: "We can't find this account",
      unknownText: "It isn't among yours.",
      seeBills: "See your bills",
      none: "You have no account to pay for",
      noneText: "None is linked to your user ID.",
    },
  },
  es: {
    paymentLinks: {
      unknown: "No encontramos esta cuenta",
      unknownText: "No está entre las tuyas.",
      seeBills: "Ver tus facturas",
      none: "No tienes ninguna cuenta que pagar",
      noneText: "Ninguna está vinculada a tu ID de usuario.",
    },
  },
});

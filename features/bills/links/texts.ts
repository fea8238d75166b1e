import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    paymentLinks: {
      unknown: "We can't find this account",
      unknownText: "It isn't among yours.",
      seeBills: "See your bills",
      none: "There is no account to pay for",
      noneText: "None belongs to your user ID.",
    },
  },
  es: {
    paymentLinks: {
      unknown: "No encontramos esta cuenta",
      unknownText: "No está entre las tuyas.",
      seeBills: "Ver tus facturas",
      none: "No hay ninguna cuenta que pagar",
      noneText: "Ninguna pertenece a tu ID de usuario.",
    },
  },
});

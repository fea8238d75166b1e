import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    paymentLinks: {
      unknown: "We can't find this account",
      unknownText: "It isn't among yours.",
      seeBills: "See your bills",
    },
  },
  es: {
    paymentLinks: {
      unknown: "No encontramos esta cuenta",
      unknownText: "No está entre las tuyas.",
      seeBills: "Ver tus facturas",
    },
  },
});

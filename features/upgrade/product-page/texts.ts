import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    upgradePage: {
      perMonth: "per month",
      openAccessories: "Confirm your accessories first",
      openAccessoriesText: "Or choose “No thanks” there.",
    },
  },
  es: {
    upgradePage: {
      perMonth: "al mes",
      openAccessories: "Confirma primero tus accesorios",
      openAccessoriesText: "O elige allí «No, gracias».",
    },
  },
});

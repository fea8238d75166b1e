import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    tradeInOption: {
      worthNothing: "Our partner pays nothing for it in this condition",
      pricedLater: "Our partner names its value once it has seen it",
    },
  },
  es: {
    tradeInOption: {
      worthNothing: "Nuestro socio no paga nada por él en este estado",
      pricedLater: "Nuestro socio dirá su valor cuando lo haya visto",
    },
  },
});

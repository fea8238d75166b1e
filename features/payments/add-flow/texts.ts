/*
 * Registers the English and Spanish words for an empty list of methods; text looks them up by keys
 * such as addFlow.noneTitle.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    addFlow: {
      noneTitle: "You can't add a payment method here",
      noneText: "This account takes no more payment methods. If it should, call us.",
    },
  },
  es: {
    addFlow: {
      noneTitle: "Aquí no puedes agregar una forma de pago",
      noneText: "Esta cuenta no acepta más formas de pago. Si debería aceptarlas, llámanos.",
    },
  },
});

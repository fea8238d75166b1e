import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    addFlow: {
      noneTitle: "Nothing can be added here",
      noneText: "This account takes no other payment methods. If it should, call us.",
    },
  },
  es: {
    addFlow: {
      noneTitle: "Aquí no se puede agregar nada",
      noneText: "Esta cuenta no acepta otras formas de pago. Si debería, llámanos.",
    },
  },
});

import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    shopAvailability: {
      title: "What can you get at home?",
      subtitle: "Enter your address to see the internet plans there.",
      buttonLabel: "Check address",
    },
  },
  es: {
    shopAvailability: {
      title: "¿Qué hay para tu hogar?",
      subtitle: "Escribe tu dirección para ver los planes de internet.",
      buttonLabel: "Consultar dirección",
    },
  },
});

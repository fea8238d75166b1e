import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    iotExceptions: {
      notLoaded: "We couldn't load your exceptions",
      notBlocked: "We couldn't block this address. Try again.",
    },
  },
  es: {
    iotExceptions: {
      notLoaded: "No pudimos cargar tus excepciones",
      notBlocked: "No pudimos bloquear esta dirección. Inténtalo de nuevo.",
    },
  },
});

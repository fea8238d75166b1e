/*
 * Registers the words of the service checkup's error card in English and Spanish; both languages
 * carry the same keys, which the card asks for by name.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    serviceCheckup: {
      errorMessage400: "We can't check this service right now.",
      errorMessage500: "Something went wrong on our end.",
      diagnosticRetryLabel: "Try again",
    },
  },
  es: {
    serviceCheckup: {
      errorMessage400: "No podemos revisar este servicio ahora.",
      errorMessage500: "Algo salió mal de nuestro lado.",
      diagnosticRetryLabel: "Intentar de nuevo",
    },
  },
});

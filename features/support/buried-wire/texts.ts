import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    buriedWire: {
      notLoaded: "We couldn't load your visit",
      errorCode: "Error code {code}",
      none: "No visit is planned",
      noneDescription: "When we're going to bury a wire at your home, the visit shows here.",
    },
  },
  es: {
    buriedWire: {
      notLoaded: "No pudimos cargar tu visita",
      errorCode: "Código de error {code}",
      none: "No hay ninguna visita programada",
      noneDescription: "Cuando vayamos a enterrar un cable en tu casa, la visita aparecerá aquí.",
    },
  },
});

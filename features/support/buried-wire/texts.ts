import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { buriedWire: { notLoaded: "We couldn't load your visit", errorCode: "Error code {code}" } },
  es: { buriedWire: { notLoaded: "No pudimos cargar tu visita", errorCode: "Código de error {code}" } },
});

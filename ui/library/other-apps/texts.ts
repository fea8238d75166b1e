import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { otherApps: { notOpened: "Nothing on this device can open that link." } },
  es: { otherApps: { notOpened: "Nada en este dispositivo puede abrir ese enlace." } },
});

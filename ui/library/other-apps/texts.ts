/*
 * Registers the failure messages in English and Spanish and exports their lookup, which takes
 * dotted keys such as "otherApps.notOpened". A key added to one language belongs in the other too.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    otherApps: {
      notOpened: "Nothing on this device can open that link.",
      notShared: "We couldn't share this",
      needsSpace: "Check that this device has free space, then try again.",
    },
  },
  es: {
    otherApps: {
      notOpened: "Nada en este dispositivo puede abrir ese enlace.",
      notShared: "No pudimos compartir esto",
      needsSpace: "Comprueba que este dispositivo tenga espacio libre e inténtalo de nuevo.",
    },
  },
});

/*
 * Registers the screen titles in both languages and exports the lookup, which takes a path such as
 * `moreTitles.more` and is called when a title is needed.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: {
    moreTitles: {
      more: "More",
      settings: "Settings",
      policies: "Policies",
      guestOptions: "Guest options",
      apps: "More Quarvel apps",
      license: "License agreement",
    },
  },
  es: {
    moreTitles: {
      more: "Más",
      settings: "Configuración",
      policies: "Políticas",
      guestOptions: "Opciones de invitado",
      apps: "Más apps de Quarvel",
      license: "Acuerdo de licencia",
    },
  },
});

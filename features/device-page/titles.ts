/*
 * Registers the page's titles in both languages under the same keys. {name} has to stay in both
 * versions of upgradeOf.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: {
    devicePageTitles: {
      upgrade: "Your upgrade",
      upgradeOf: "{name}’s upgrade",
      newLine: "Your new line",
      phone: "Your new phone",
    },
  },
  es: {
    devicePageTitles: {
      upgrade: "Tu cambio de equipo",
      upgradeOf: "Cambio de equipo de {name}",
      newLine: "Tu línea nueva",
      phone: "Tu teléfono nuevo",
    },
  },
});

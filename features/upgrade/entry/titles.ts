/*
 * Registers the title of the upgrade entry in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { upgradeTitles: { entry: "Upgrade" } },
  es: { upgradeTitles: { entry: "Cambio de equipo" } },
});

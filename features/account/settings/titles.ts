/*
 * Registers the settings page's header title in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { accountSettingsTitles: { Settings: "Settings" } },
  es: { accountSettingsTitles: { Settings: "Configuración" } },
});

/*
 * Registers the title of the settings in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { notificationSettingsTitles: { settings: "Notification settings" } },
  es: { notificationSettingsTitles: { settings: "Notificaciones" } },
});

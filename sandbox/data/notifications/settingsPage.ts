/*
 * Words the notification settings page in the language asked for; its links and report names are
 * the same in both languages.
 */
import type { NotificationSettingsPage } from "@quarvel/features/notifications/preferences";
import type { Language } from "../../frame/language";

/**
 * Looked up directly by language, with no fallback, so a further language needs its own entry with
 * the same three keys.
 */
const words = {
  en: { push: "Push Notifications", emailAndSMS: "Email and text settings", account: "Account" },
  es: {
    push: "Notificaciones push",
    emailAndSMS: "Configuración de correo y mensajes de texto",
    account: "Cuenta",
  },
};

export const settingsPage = (language: Language): NotificationSettingsPage => ({
  pushNotificationTitle: {
    title: words[language].push,
    link: "/acctmgmt/myprofile/overview?flow=communications",
  },
  emailAndSMSSettings: {
    title: words[language].emailAndSMS,
    analytics: { linkClick: { linkName: "EmailAndTextSettings" } },
  },
  accountTitle: words[language].account,
});

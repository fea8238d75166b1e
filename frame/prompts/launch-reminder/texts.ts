/*
 * Registers the reminder card's own words in English and Spanish under shared keys.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { launchReminder: { remindMe: "Remind me", saved: "The day is in your calendar" } },
  es: { launchReminder: { remindMe: "Recordármelo", saved: "El día está en tu calendario" } },
});

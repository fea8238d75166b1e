/*
 * Registers the title of the chat list in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { assistantTitles: { threads: "Your chats" } },
  es: { assistantTitles: { threads: "Tus chats" } },
});

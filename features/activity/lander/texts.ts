/*
 * Registers a sign-in prompt in English and Spanish, read through `text`.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: { activityLander: { signInFirst: "Sign in to see your devices" } },
  es: { activityLander: { signInFirst: "Inicia sesión para ver tus dispositivos" } },
});

/*
 * Keeps the screen titles apart, so that registering the screens doesn't pull in the other words.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { caseTitles: { list: "Your cases", details: "Case details", activity: "Activity" } },
  es: { caseTitles: { list: "Tus casos", details: "Detalles del caso", activity: "Actividad" } },
});

/*
 * Registers the flow's header title in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { byodTitles: { bringYourDevice: "Bring your device" } },
  es: { byodTitles: { bringYourDevice: "Trae tu equipo" } },
});

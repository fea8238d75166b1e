/*
 * Registers the page's title in two languages, with and without a line's name.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { upgradePageTitles: { page: "Your upgrade", ofLine: "{name}’s upgrade" } },
  es: { upgradePageTitles: { page: "Tu cambio de equipo", ofLine: "Equipo de {name}" } },
});

/*
 * Registers the header titles of the plan and device pages.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { deviceHubTitles: { plan: "Plan", device: "Device" } },
  es: { deviceHubTitles: { plan: "Plan", device: "Equipo" } },
});

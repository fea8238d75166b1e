/*
 * Registers the plan pages' titles in English and Spanish, apart from their other texts.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { buyingPlansTitles: { wireless: "Quarvel Wireless", plan: "Choose a plan" } },
  es: { buyingPlansTitles: { wireless: "Quarvel Wireless", plan: "Elige un plan" } },
});

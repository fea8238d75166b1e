/*
 * Registers the page's header title, the same word in both languages.
 */
import { registerTexts } from "@quarvel/core/i18n";

const titles = { headerTitles: { ZidaruduKindrelBenefitsPage: "Benefits" } };

export const title = registerTexts({ en: titles, es: titles });

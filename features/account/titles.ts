/*
 * Registers the account screen's header title in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { accountTitles: { account: "Account" } },
  es: { accountTitles: { account: "Cuenta" } },
});

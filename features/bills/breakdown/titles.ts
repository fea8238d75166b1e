/*
 * Registers the page title of the bill breakdown in English and Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { billBreakdownTitles: { page: "Bill Breakdown" } },
  es: { billBreakdownTitles: { page: "Desglose de la factura" } },
});

/*
 * Registers the page titles in English and Spanish, under the same keys in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { shopTitles: { landing: "Shop", wireless: "Wireless", internet: "Internet", store: "Find a store" } },
  es: { shopTitles: { landing: "Tienda", wireless: "Móvil", internet: "Internet", store: "Tiendas" } },
});

export { Language, Locale } from "@quarvel/core/i18n";
export { i18n, translate } from "./tabTitles";

export { getDeviceLanguageCode, i18n, registerTexts, translate } from "./i18n";
export { labelsOver, wordsOver } from "./labelsOver";
export { getCurrentLanguage, getCurrentLocale, isCurrentLanguageSpanish, Language, Locale } from "./language";
export {
  createTranslator,
  type TextKey,
  type Texts,
  type Translate,
  type TranslateOptions,
} from "./translator";

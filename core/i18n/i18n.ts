import { locales } from "@quarvel/platform/locale";
import { en } from "./texts.en";
import { es } from "./texts.es";
import { createTranslator, type TextKey, type Texts, type TranslateOptions } from "./translator";

export const i18n = createTranslator({ en, es });

/** Texts of every room that handed its own over; a key that nobody brought is given back as it is. */
export const translate = i18n.translate;

/**
 * Hands a room's texts over. The answer is `translate` held to these texts: a room that exports it from its
 * `texts.ts` and uses it in its components has its texts registered in time and misspells no key.
 */
export function registerTexts<English extends object>(texts: { en: English; es: NoInfer<English> }) {
  i18n.add(texts as unknown as { en: Texts; es: Texts });
  return translate as (key: TextKey<English>, options?: TranslateOptions) => string;
}

/** The device's first language as the system writes it. */
export const getDeviceLanguageCode = (): string => locales()[0]?.languageCode ?? i18n.locale;

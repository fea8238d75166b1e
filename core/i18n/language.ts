import { androidLocaleId, locales } from "@quarvel/platform/locale";

export const Language = { ENGLISH: "en", SPANISH: "es" } as const;
export type Language = (typeof Language)[keyof typeof Language];

export const Locale = { ENGLISH: "en-US", SPANISH: "es-US" } as const;
export type Locale = (typeof Locale)[keyof typeof Locale];

/** Spanish when the device speaks Spanish, else English; asked anew each time. */
export function getCurrentLanguage(): Language {
  // Android tells the language of the app itself; its preferred list may start with another one.
  const code = androidLocaleId()?.slice(0, 2) || locales()[0]?.languageCode;
  return code?.toLowerCase() === Language.SPANISH ? Language.SPANISH : Language.ENGLISH;
}

export const isCurrentLanguageSpanish = () => getCurrentLanguage() === Language.SPANISH;

/** The locale that the back end and the content paths are told. */
export const getCurrentLocale = (): Locale => (isCurrentLanguageSpanish() ? Locale.SPANISH : Locale.ENGLISH);

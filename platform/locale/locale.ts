import { getCalendars, getLocales } from "expo-localization";
import { Platform } from "react-native";
import type { DeviceLocale } from "./types";

/** The languages that the customer prefers, most preferred first, read anew at each call. */
export function locales(): DeviceLocale[] {
  return getLocales().map(({ languageCode, languageTag, regionCode }) => ({
    languageCode: languageCode ?? "en",
    languageTag,
    countryCode: regionCode ?? undefined,
  }));
}

/** Android's own name of the locale, such as "en_US"; nothing elsewhere. */
export function androidLocaleId(): string | undefined {
  return Platform.OS === "android" ? getLocales()[0].languageTag.replaceAll("-", "_") : undefined;
}

/** Such as "America/Chicago". */
export function timeZone(): string {
  return getCalendars()[0].timeZone ?? "UTC";
}

import type { DeviceLocale } from "./types";

export function locales(): DeviceLocale[] {
  const tags = typeof navigator === "undefined" ? [] : (navigator.languages ?? [navigator.language]);
  return (tags.length > 0 ? tags : ["en-US"]).map((languageTag) => {
    const [languageCode = "en", ...parts] = languageTag.split("-");
    return { languageCode, languageTag, countryCode: parts.find((part) => /^[A-Z]{2}$/.test(part)) };
  });
}

export function androidLocaleId(): string | undefined {
  return undefined;
}

export function timeZone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}

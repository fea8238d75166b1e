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

/** The first date format of a page takes a slow phone a tenth of a second: newer browsers know the zone without. */
export function timeZone(): string {
  return globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
}

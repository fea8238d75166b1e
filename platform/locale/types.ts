export interface DeviceLocale {
  /** Such as "es". */
  languageCode: string;
  /** Such as "es-US". */
  languageTag: string;
  countryCode?: string;
}

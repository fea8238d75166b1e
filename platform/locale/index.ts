export { androidLocaleId, locales, timeZone } from "./locale";
export type { DeviceLocale } from "./types";

import type { DeviceLocale } from "./types";

/** The languages that the customer prefers, most preferred first, read anew at each call. */
export declare function locales(): DeviceLocale[];
/** Android's own name of the locale, such as "en_US"; nothing elsewhere. */
export declare function androidLocaleId(): string | undefined;
/** Such as "America/Chicago". */
export declare function timeZone(): string;

/**
 * String constants for internet offers, each set with a union type derived from its values.
 */
export const AddInternetServiceFragment = {
  HOME: "slimAddInternet",
  FIBER_NATIVE_VIEW: "AddInternetNativeView",
  FIBER_WEB_VIEW: "AddInternetWebView",
} as const;
export type AddInternetServiceFragment =
  (typeof AddInternetServiceFragment)[keyof typeof AddInternetServiceFragment];

/**
 * Take the strings from here instead of building them from the key: FIBER gives
 * "CrossSellOfferFiberView", but VELORA gives "CrossSellOfferVELORAView".
 */
export const CrossSellOfferServiceFragment = {
  FIBER: "CrossSellOfferFiberView",
  VELORA: "CrossSellOfferVELORAView",
  HSIA: "CrossSellOfferHSIAView",
} as const;
export type CrossSellOfferServiceFragment =
  (typeof CrossSellOfferServiceFragment)[keyof typeof CrossSellOfferServiceFragment];

/**
 * The values are lower case, so comparing one with its key, "wbb" with "WBB", fails.
 */
export const OfferTypes = { WBB: "wbb", FIBER: "fiber", HSIA: "hsia" } as const;
export type OfferTypes = (typeof OfferTypes)[keyof typeof OfferTypes];

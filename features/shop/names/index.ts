/** The four pages also ask for their cards under these names. */
export const ShopMakeoverStackScreenName = {
  SHOP_MAKEOVER_LANDING: "ShopMakeoverLanding",
  SHOP_MAKEOVER_WIRELESS: "ShopMakeoverWireless",
  SHOP_MAKEOVER_INTERNET: "ShopMakeoverInternet",
  SHOP_MAKEOVER_CKAV: "ShopMakeoverCkav",
  SHOP_MAKEOVER_FIND_A_STORE: "ShopMakeoverFindStore",
  SHOP_MAKEOVER_STORE_DETAILS: "ShopMakeoverStoreDetails",
  GUEST_OPTIONS: "GuestOptions",
} as const;

/**
 * A union of the values and not of the keys: "ShopMakeoverLanding" fits, "SHOP_MAKEOVER_LANDING"
 * does not. The other screens are left out, so using one of them as the name of a feed page fails
 * to compile.
 */
export type ShopPageName = (typeof ShopMakeoverStackScreenName)[
  | "SHOP_MAKEOVER_LANDING"
  | "SHOP_MAKEOVER_WIRELESS"
  | "SHOP_MAKEOVER_INTERNET"
  | "SHOP_MAKEOVER_FIND_A_STORE"];

/**
 * These ids begin with a small letter where the screen names have a capital: "shopMakeoverLanding"
 * here, "ShopMakeoverLanding" there. The two are not interchangeable.
 */
export const ShopMakeoverSkeletonId = {
  SHOP_MAKEOVER_INTERNET: "shopMakeoverInternet",
  SHOP_MAKEOVER_WIRELESS: "shopMakeoverWireless",
  SHOP_MAKEOVER_WIRELESS_NEW: "shopMakeoverWirelessNew",
  SHOP_MAKEOVER_LANDING: "shopMakeoverLanding",
  SHOP_MAKEOVER_STORE: "shopMakeoverStore",
} as const;

/** Pages of the shop that other tabs hold too. */
export const ShopMakeoverExternalPagesScreenName = {
  SHOP_MAKEOVER_INTERNET_PAGE: ShopMakeoverStackScreenName.SHOP_MAKEOVER_INTERNET,
} as const;

export const ShopMakeoverTemplateNames = {
  SHOP_WIRELESS_ACTION_BUTTON_TEMPLATE: "shopWirelessActionButtonTemplate",
} as const;

/**
 * Two entries take their value from the shop's own screen names, so both objects lead to the same
 * finder and the same internet page. Only the landing is the lander's own.
 */
export const ShopLanderV2StackScreenNames = {
  SHOP_LANDER_V2_LANDING: "ShopLanderV2Landing",
  SHOP_MAKEOVER_FIND_A_STORE: ShopMakeoverStackScreenName.SHOP_MAKEOVER_FIND_A_STORE,
  SHOP_MAKEOVER_INTERNET: ShopMakeoverStackScreenName.SHOP_MAKEOVER_INTERNET,
} as const;

export const ShopLanderV2SkeletonId = { SHOP_LANDER_V2: "shopLanderV2" } as const;

/**
 * `cards.look.tsx` writes three of these values out as plain strings, so a changed value must be
 * changed there too.
 */
export const ShopMakeoverCardName = {
  SHOP_LANDING_CARD: "SHOP_LANDING_CARD",
  SHOP_WIRELESS_ACTION_BUTTONS_CARD: "SHOP_WIRELESS_ACTION_BUTTONS_CARD",
  SHOP_WIRELESS_COMBINED_CARD: "SHOP_WIRELESS_COMBINED_CARD",
  SHOP_DEVICE_LAUNCH_CARD: "SHOP_DEVICE_LAUNCH_CARD",
  SHOP_WIRELESS_PROMO_CAROUSEL_CARD: "SHOP_WIRELESS_PROMO_CAROUSEL_CARD",
  SHOP_FIND_STORE_BUTTON_CARD: "SHOP_FIND_STORE_BUTTON_CARD",
  SHOP_INTERNET_CONTENT_CARD: "SHOP_INTERNET_CONTENT_CARD",
  SHOW_NEW_FIND_A_STORE: "SHOW_NEW_FIND_A_STORE",
} as const;

/**
 * Key and value are the same word except for the benefits card. Take names from this object, as
 * the bare key of that card would not name the lander's one.
 */
export const ShopLanderV2CardNames = {
  WAYS_TO_SAVE_CARD: "WAYS_TO_SAVE_CARD",
  BUTTONS_COMBINED_CARD: "BUTTONS_COMBINED_CARD",
  FIND_STORE_BUTTON_CARD: "FIND_STORE_BUTTON_CARD",
  FIND_THE_PHONE_CARD: "FIND_THE_PHONE_CARD",
  // The benefits feature has a card of the plain name.
  KINDREL_BENEFITS_CARD: "SHOP_LANDER_KINDREL_BENEFITS_CARD",
} as const;

/**
 * Must stay equal to the `WaitingRoom` key in `Screens` below.
 */
export const WAITING_ROOM_SCREEN = "WaitingRoom";

/** What a link may ask of the internet page. */
export interface InternetPageParams {
  /** Opens with the availability check on top. */
  checkAvailability?: boolean;
  addHeaderHeightPadding?: boolean;
}

/**
 * Adds the shop's screens to the navigation's own `Screens` interface by declaration merging, so
 * their params can be checked when compiling; nothing is added at run time. The keys repeat the
 * string values above by hand, so a renamed screen must be renamed here as well. `undefined` in a
 * type means that the screen can be opened without params.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    ShopLanderV2Landing: object | undefined;
    ShopMakeoverLanding: { isGuest?: boolean } | undefined;
    ShopMakeoverWireless: { addHeaderHeightPadding?: boolean } | undefined;
    ShopMakeoverInternet: InternetPageParams | undefined;
    ShopMakeoverFindStore: undefined;
    WaitingRoom: undefined;
  }
}

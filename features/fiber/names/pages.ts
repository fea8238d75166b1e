// Pages and cards as the page service names them.

export const fiberPdpSkeletonPageConfig = {
  skeletonPageName: "fiberpdppage",
  skeletonPageId: "fiberPdp",
} as const;
/**
 * Name and id are the same text here, while the classic page above has two different ones.
 * `FiberModule` registers the error card by `skeletonPageName`.
 */
export const fiberPdpSkeletonPageConfigFS = {
  skeletonPageName: "FIBER_PRODUCT_DETAILS_PAGE_FS",
  skeletonPageId: "FIBER_PRODUCT_DETAILS_PAGE_FS",
} as const;

/**
 * Each page goes with an add-ons screen whose key lacks the `_PAGE`:
 * `FIBER_ADDONS_NO_LUMARO_PRO_PAGE` belongs to `FIBER_ADDONS_NO_LUMARO_PRO`, the screen
 * "FiberAddonsNoLumaroPro".
 */
export const FiberAddonsSkeletonPageName = {
  FIBER_ADDONS_NO_LUMARO_PRO_PAGE: "FIBER_ADDONS_NO_LUMARO_PRO_PAGE",
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE: "FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE",
  FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE: "FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE",
} as const;

/** The newer generation's pages have the same names with this at their end. */
export const FIBER_FS_SUFFIX = "_FS";

/**
 * The cart has a page for each way of installation, as it has a screen for each in
 * `FiberCartScreenName`.
 */
export const fiberCartSelfInstallSkeletonPage = {
  skeletonPageName: "fiberSelfInstallCart",
  skeletonPageId: "fiber-self-install-cart-skeleton",
} as const;
/**
 * Written out because `FIBER_FS_SUFFIX` doesn't lead here: the name ends in "Fs", not "_FS", and
 * the id has its "-fs-" before "skeleton".
 */
export const fiberCartFsSelfInstallSkeletonPage = {
  skeletonPageName: "fiberSelfInstallCartFs",
  skeletonPageId: "fiber-self-install-cart-fs-skeleton",
} as const;
export const fiberCartTechInstallSkeletonPage = {
  skeletonPageName: "fiberTechInstallCart",
  skeletonPageId: "fiber-tech-install-cart-skeleton",
} as const;
export const fiberCartFsTechInstallSkeletonPage = {
  skeletonPageName: "fiberTechInstallCartFs",
  skeletonPageId: "fiber-tech-install-cart-fs-skeleton",
} as const;

export const fiberCheckoutSkeletonId = "fiberCheckout";

export const FiberLumaroProDetailsSkeletonPageName = {
  FIBER_LUMARO_PRO_DETAILS_PAGE: "FIBER_LUMARO_PRO_DETAILS_PAGE",
} as const;

export const FiberVexlonDetailsSkeletonPageName = {
  FIBER_VEXLON_DETAILS_PAGE: "FIBER_VEXLON_DETAILS_PAGE",
} as const;

/**
 * "Extender" is singular here and in the screen's name, though the stack's key for that screen is
 * `FIBER_EXTENDERS_DETAILS`.
 */
export const FiberExtenderDetailsSkeletonPageName = {
  FIBER_EXTENDER_DETAILS_PAGE: "FIBER_EXTENDER_DETAILS_PAGE",
} as const;

/**
 * Cannot be derived from the screen's name, which is "FiberIncludedServices".
 */
export const fiberIncludedServicesSkeletonId = "fiberWhatsIncluded";

/** Lead on to another place instead of drawing anything. */
export const FIBER_WEB_REDIRECTION_ERROR_CARD = "FIBER_WEB_REDIRECTION_ERROR_CARD";

/** Both generations of the product page have these, each in its own look. */
export const FIBER_PDP_SERVICE_ADDRESS_CARD_ID = "FIBER_PDP_SERVICE_ADDRESS_CARD";
/**
 * `FiberPdpCardsFS` takes this same id over, so a change here reaches both generations.
 */
export const FIBER_PDP_PRICE_SUMMARY_CARD_ID = "FIBER_PDP_PRICE_SUMMARY_CARD";

/**
 * This id and the three after it are not in `FiberPdpCardsFS`. Plan selection has an id of its own
 * there.
 */
export const FIBER_PDP_INTERNET_CARD_ID = "FIBER_PDP_INTERNET_CARD";
export const FIBER_PDP_SERVICE_INFO_CARD_ID = "FIBER_PDP_SERVICE_INFO_CARD";
export const FIBER_PDP_REWARD_CARD_ID = "FIBER_PDP_REWARD_CARD";
export const FIBER_PDP_PLAN_SELECTION_CARD_ID = "FIBER_PDP_PLAN_SELECTION_CARD";

/**
 * The constants here put `FS` and `ID` in differing order, or have no `ID`, but each text ends in
 * "_CARD_FS".
 */
export const FIBER_PDP_PLAN_SELECTION_CARD_FS_ID = "FIBER_PDP_PLAN_SELECTION_CARD_FS";
export const FIBER_PDP_HERO_CARD_ID_FS = "FIBER_PDP_HERO_CARD_FS";
export const FIBER_PDP_SPECIAL_OFFERS_CARD_FS = "FIBER_PDP_SPECIAL_OFFERS_CARD_FS";
export const FIBER_PDP_INCLUDED_SERVICES_CARD_FS_ID = "FIBER_PDP_INCLUDED_SERVICES_CARD_FS";

/**
 * Go by the values, not the keys: `FIBER_PDP_SFS_CARD_FS` stands for "FIBER_PDP_SFS_CARD", without
 * the ending. The service address card's id is not in this list.
 */
export const FiberPdpCardsFS = {
  FIBER_PDP_PRICE_SUMMARY_CARD: FIBER_PDP_PRICE_SUMMARY_CARD_ID,
  FIBER_PDP_HERO_CARD_FS: FIBER_PDP_HERO_CARD_ID_FS,
  FIBER_PDP_INCLUDED_SERVICES_CARD_FS: FIBER_PDP_INCLUDED_SERVICES_CARD_FS_ID,
  FIBER_PDP_PLAN_SELECTION_CARD_FS: FIBER_PDP_PLAN_SELECTION_CARD_FS_ID,
  FIBER_PDP_SFS_CARD_FS: "FIBER_PDP_SFS_CARD",
  FIBER_PDP_SPECIAL_OFFERS_CARD_FS,
  FIBER_PDP_NATIVE_REDIRECT_CARD: "FIBER_PDP_NATIVE_REDIRECT_CARD",
} as const;

/**
 * `FiberModule` registers the card of included items under this name.
 */
export const FIBER_WHATS_INCLUDED_CARD = "FIBER_WHATS_INCLUDED_CARD";

export const FiberAddonsSkeletonCards = {
  FIBER_ADDONS_TITLE_CARD: "FIBER_ADDONS_TITLE_CARD",
  FIBER_ADDONS_SERVICE_ADDRESS_CARD: "FIBER_ADDONS_SERVICE_ADDRESS_CARD",
  FIBER_ADDONS_LUMARO_PRO_CARD: "FIBER_ADDONS_LUMARO_PRO_CARD",
  FIBER_ADDONS_EXTENDERS_CARD: "FIBER_ADDONS_EXTENDERS_CARD",
  FIBER_ADDONS_HOME_TECH_PROTECTION_CARD: "FIBER_ADDONS_HOME_TECH_PROTECTION_CARD",
  FIBER_ADDONS_VEXLON_CARD: "FIBER_ADDONS_VEXLON_CARD",
  FIBER_ADDONS_INSTALLATION_CARD: "FIBER_ADDONS_INSTALLATION_CARD",
  FIBER_ADDONS_COST_SUMMARY_CARD: "FIBER_ADDONS_COST_SUMMARY_CARD",
} as const;

/**
 * Add-on, delivery and installation items have a counterpart in `FiberCardsFS`; the address and
 * the cost summary have none there.
 */
export const FiberCartSkeletonCards = {
  FIBER_CART_SERVICE_ADDRESS_CARD: "FIBER_CART_SERVICE_ADDRESS_CARD",
  FIBER_CART_DELIVERY_ITEMS_CARD: "FIBER_CART_DELIVERY_ITEMS_CARD",
  FIBER_CART_INSTALLATION_ITEMS_CARD: "FIBER_CART_INSTALLATION_ITEMS_CARD",
  FIBER_CART_ADDON_ITEMS_CARD: "FIBER_CART_ADDON_ITEMS_CARD",
  FIBER_CART_COST_SUMMARY_CARD: "FIBER_CART_COST_SUMMARY_CARD",
} as const;

/**
 * Each is the classic cart card's id with "_FS" at its end: "FIBER_CART_ADDON_ITEMS_CARD" becomes
 * "FIBER_CART_ADDON_ITEMS_CARD_FS".
 */
export const FiberCardsFS = {
  FIBER_CART_ADDON_ITEMS_CARD_FS: "FIBER_CART_ADDON_ITEMS_CARD_FS",
  FIBER_CART_DELIVERY_ITEMS_CARD_FS: "FIBER_CART_DELIVERY_ITEMS_CARD_FS",
  FIBER_CART_INSTALLATION_ITEMS_CARD_FS: "FIBER_CART_INSTALLATION_ITEMS_CARD_FS",
} as const;

export const FiberVexlonDetailsSkeletonCards = {
  FIBER_VEXLON_DETAILS_CARD: "FIBER_VEXLON_DETAILS_CARD",
} as const;

export const FiberLumaroProDetailsSkeletonCards = {
  FIBER_LUMARO_PRO_DETAILS_CARD: "FIBER_LUMARO_PRO_DETAILS_CARD",
} as const;

/** Every internet flow's checkout names its address cards so. */
export const FIBER_CHECKOUT_SERVICE_ADDRESS_CARD = "BROADBAND_CHECKOUT_SERVICE_ADDRESS_CARD";
export const FIBER_CHECKOUT_DELIVERY_ADDRESS_CARD = "BROADBAND_CHECKOUT_DELIVERY_ADDRESS_CARD";
/**
 * Begins with "FIBER", unlike the two address cards, whose texts begin with "BROADBAND".
 */
export const FIBER_CHECKOUT_PRICE_CARD = "FIBER_CHECKOUT_PRICE_CARD";

export const FiberExtenderDetailsSkeletonCards = {
  FIBER_EXTENDER_DETAILS_CARD: "FIBER_EXTENDER_DETAILS_CARD",
} as const;

/**
 * The type of an item in the cart, not the id of a page or card, and its text is shorter than the
 * constant's name.
 */
export const FIBER_CART_INTERNET_LUMARO_PRO_ITEM_TYPE = "LUMARO_PRO";

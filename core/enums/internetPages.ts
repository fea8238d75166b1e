// Pages and cards as the page service names them.

export const FiberAddonsSkeletonPageName = {
  FIBER_ADDONS_NO_LUMARO_PRO_PAGE: "FIBER_ADDONS_NO_LUMARO_PRO_PAGE",
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE: "FIBER_ADDONS_OPTIONAL_LUMARO_PRO_PAGE",
  FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE: "FIBER_ADDONS_INCLUDED_LUMARO_PRO_PAGE",
} as const;
/**
 * Derived from the object above, so a page added there joins the union without a change here.
 */
export type FiberAddonsSkeletonPageName =
  (typeof FiberAddonsSkeletonPageName)[keyof typeof FiberAddonsSkeletonPageName];

/**
 * With a single entry, the union below comes down to that one literal; a variable typed as
 * `string` must be narrowed before it fits.
 */
export const FiberLumaroProDetailsSkeletonPageName = {
  FIBER_LUMARO_PRO_DETAILS_PAGE: "FIBER_LUMARO_PRO_DETAILS_PAGE",
} as const;
export type FiberLumaroProDetailsSkeletonPageName =
  (typeof FiberLumaroProDetailsSkeletonPageName)[keyof typeof FiberLumaroProDetailsSkeletonPageName];

/**
 * This names the page; the card has its own constant further down, ending in CARD instead of PAGE,
 * and the two types do not accept each other's values.
 */
export const FiberVexlonDetailsSkeletonPageName = {
  FIBER_VEXLON_DETAILS_PAGE: "FIBER_VEXLON_DETAILS_PAGE",
} as const;
export type FiberVexlonDetailsSkeletonPageName =
  (typeof FiberVexlonDetailsSkeletonPageName)[keyof typeof FiberVexlonDetailsSkeletonPageName];

export const FiberExtenderDetailsSkeletonPageName = {
  FIBER_EXTENDER_DETAILS_PAGE: "FIBER_EXTENDER_DETAILS_PAGE",
} as const;
/**
 * The type is gone at run time, so a name that arrives as data is not checked by it.
 */
export type FiberExtenderDetailsSkeletonPageName =
  (typeof FiberExtenderDetailsSkeletonPageName)[keyof typeof FiberExtenderDetailsSkeletonPageName];

/**
 * Each key repeats its value exactly, so a lookup by the received name finds the same string. Keep
 * both sides alike when adding a card.
 */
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
 * Unlike a TypeScript `enum`, this union also accepts the bare literal, such as
 * "FIBER_ADDONS_TITLE_CARD".
 */
export type FiberAddonsSkeletonCards =
  (typeof FiberAddonsSkeletonCards)[keyof typeof FiberAddonsSkeletonCards];

/**
 * The service address and cost summary cards exist for the add-ons too; only the prefix,
 * FIBER_CART or FIBER_ADDONS, tells them apart, so the sets are not interchangeable.
 */
export const FiberCartSkeletonCards = {
  FIBER_CART_SERVICE_ADDRESS_CARD: "FIBER_CART_SERVICE_ADDRESS_CARD",
  FIBER_CART_DELIVERY_ITEMS_CARD: "FIBER_CART_DELIVERY_ITEMS_CARD",
  FIBER_CART_INSTALLATION_ITEMS_CARD: "FIBER_CART_INSTALLATION_ITEMS_CARD",
  FIBER_CART_ADDON_ITEMS_CARD: "FIBER_CART_ADDON_ITEMS_CARD",
  FIBER_CART_COST_SUMMARY_CARD: "FIBER_CART_COST_SUMMARY_CARD",
} as const;
export type FiberCartSkeletonCards = (typeof FiberCartSkeletonCards)[keyof typeof FiberCartSkeletonCards];

export const FiberVexlonDetailsSkeletonCards = {
  FIBER_VEXLON_DETAILS_CARD: "FIBER_VEXLON_DETAILS_CARD",
} as const;
export type FiberVexlonDetailsSkeletonCards =
  (typeof FiberVexlonDetailsSkeletonCards)[keyof typeof FiberVexlonDetailsSkeletonCards];

export const FiberExtenderDetailsSkeletonCards = {
  FIBER_EXTENDER_DETAILS_CARD: "FIBER_EXTENDER_DETAILS_CARD",
} as const;
/**
 * Once a second card is added above, a `switch` over this type that is checked for completeness
 * will ask for the new case.
 */
export type FiberExtenderDetailsSkeletonCards =
  (typeof FiberExtenderDetailsSkeletonCards)[keyof typeof FiberExtenderDetailsSkeletonCards];

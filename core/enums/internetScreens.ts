/**
 * Names the navigation pages for fiber details and add-ons, each group as a constant object with a
 * type of the same name beside it.
 */
export const FiberVexlonDetailsNavigationPageName = { FIBER_VEXLON_DETAILS: "FiberVexlonDetails" } as const;
/**
 * Indexing the object's type with its own keys gives the union of its values, here the single
 * literal "FiberVexlonDetails". That rests on `as const`: without it the value would widen to
 * `string`, and the type would accept text of whatever kind.
 */
export type FiberVexlonDetailsNavigationPageName =
  (typeof FiberVexlonDetailsNavigationPageName)[keyof typeof FiberVexlonDetailsNavigationPageName];

export const FiberLumaroProDetailsNavigationPageName = {
  FIBER_LUMARO_PRO_DETAILS: "FiberLumaroProDetails",
} as const;
export type FiberLumaroProDetailsNavigationPageName =
  (typeof FiberLumaroProDetailsNavigationPageName)[keyof typeof FiberLumaroProDetailsNavigationPageName];

export const FiberExtenderDetailsNavigationPageName = {
  FIBER_EXTENDER_DETAILS: "FiberExtenderDetails",
} as const;
export type FiberExtenderDetailsNavigationPageName =
  (typeof FiberExtenderDetailsNavigationPageName)[keyof typeof FiberExtenderDetailsNavigationPageName];

export const FiberAddonsNavigationPageName = {
  FIBER_ADDONS_NO_LUMARO_PRO: "FiberAddonsNoLumaroPro",
  FIBER_ADDONS_OPTIONAL_LUMARO_PRO: "FiberAddonsOptionalLumaroPro",
  FIBER_ADDONS_INCLUDED_LUMARO_PRO: "FiberAddonsIncludedLumaroPro",
} as const;
export type FiberAddonsNavigationPageName =
  (typeof FiberAddonsNavigationPageName)[keyof typeof FiberAddonsNavigationPageName];

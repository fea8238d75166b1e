/**
 * Lists the values for upgrade options and for the sale status of a device.
 */
export const DefaultUpgradeOption = {
  REGULAR: "REGULAR",
  TRADEIN: "TRADEIN",
  NOT_ELIGIBLE: "NOT_ELIGIBLE",
} as const;
export type DefaultUpgradeOption = (typeof DefaultUpgradeOption)[keyof typeof DefaultUpgradeOption];

/**
 * "TRADEIN" also belongs to `DefaultUpgradeOption`. Both types are plain unions of strings, so
 * that one value fits either, while "PAYUP" fits this one alone.
 */
export const UpgradeEligibilityOption = { TRADEIN: "TRADEIN", PAYUP: "PAYUP", PAYOFF: "PAYOFF" } as const;
export type UpgradeEligibilityOption =
  (typeof UpgradeEligibilityOption)[keyof typeof UpgradeEligibilityOption];

export const SpoSaleStatus = {
  COMING_SOON: "comingsoon",
  PRE_ORDER: "preorder",
  PRE_PRE_ORDER: "prepreorder",
  BUY_NOW: "buynow",
} as const;
export type SpoSaleStatus = (typeof SpoSaleStatus)[keyof typeof SpoSaleStatus];

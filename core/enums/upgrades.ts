export const DefaultUpgradeOption = {
  REGULAR: "REGULAR",
  TRADEIN: "TRADEIN",
  NOT_ELIGIBLE: "NOT_ELIGIBLE",
} as const;
export type DefaultUpgradeOption = (typeof DefaultUpgradeOption)[keyof typeof DefaultUpgradeOption];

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

export const NativeUpgradeCardsGroupNames = { DEVICE_DETAILS_CARDS: "deviceDetailsCards" } as const;
export type NativeUpgradeCardsGroupNames =
  (typeof NativeUpgradeCardsGroupNames)[keyof typeof NativeUpgradeCardsGroupNames];

export const NativeUpgradeCards = {
  NATIVE_UPGRADE_CAROUSEL_CARD: "NATIVE_UPGRADE_CAROUSEL_CARD",
  NATIVE_UPGRADE_DETAILS_CARD: "NATIVE_UPGRADE_DETAILS_CARD",
  NATIVE_UPGRADE_LEGAL_DETAILS_CARD: "NATIVE_UPGRADE_LEGAL_DETAILS_CARD",
  NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD: "NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD",
  NATIVE_UPGRADE_COLOR_CAPACITY_CARD: "NATIVE_UPGRADE_COLOR_CAPACITY_CARD",
  NATIVE_UPGRADE_INSTALLMENTS_CARD: "NATIVE_UPGRADE_INSTALLMENT_CARD",
  NATIVE_UPGRADE_TREVANT_CARD: "NATIVE_UPGRADE_TREVANT_CARD",
  NATIVE_UPGRADE_TRADE_IN_CARD: "NATIVE_UPGRADE_TRADE_IN_CARD",
  NATIVE_UPGRADE_INSURANCE_CARD: "NATIVE_UPGRADE_INSURANCE_CARD",
  NATIVE_UPGRADE_ACCESSORIES_CARD: "NATIVE_UPGRADE_ACCESSORIES_CARD",
  NATIVE_UPGRADE_PRICE_SUMMARY_CARD: "NATIVE_UPGRADE_PRICE_SUMMARY_CARD",
} as const;
export type NativeUpgradeCards = (typeof NativeUpgradeCards)[keyof typeof NativeUpgradeCards];

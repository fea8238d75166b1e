export const nativeUpgradeAddOnPageSkeletonId = "nativeUpgradeAddOnsPdp";
export const aalAddOnPageSkeletonId = "aalAddOnsPdp";
export const wirelessAddOnsFSPageSkeletonId = "wireless-add-ons-fs-skeleton";

/** The newer page's cards. */
export const WirelessAddOnsFSCards = {
  WIRELESS_ADD_ONS_INSURANCE_CARD: "WIRELESS_ADD_ONS_INSURANCE_CARD",
  WIRELESS_ADD_ONS_ACCESSORIES_CARD: "WIRELESS_ADD_ONS_ACCESSORIES_CARD",
  WIRELESS_ADD_ONS_PRICE_CARD: "WIRELESS_ADD_ONS_PRICE_CARD",
} as const;

/** What the steps before know of the purchase. */
export interface AddOnsContext {
  ban?: string;
  /** The line that is upgraded. */
  subscriber?: string;
  productKey?: string;
  selectedSku?: string;
  /** The cart's line of the device. */
  losgId?: string;
  /** The same, as some of them spell it. */
  losgID?: string;
  /** One of `AddOnCardFlowTypes`. */
  flowType?: string;
  /** In dollars. */
  pdpOnetimePrice?: number;
  pdpMonthlyPrice?: number;
  /** Where the site goes on, as the step before was told. */
  pdpHandoff?: string;
  isUpSellEnabled?: boolean;
  /** The customer has no wireless service yet. */
  isNonWirelessUser?: boolean;
  /** From an early-order link. */
  deepLinkPpoParam?: string;
  model?: string;
  manufacturer?: string;
  selectedColor?: { name?: string } | string;
  selectedCapacity?: string;
  /** An address or a path of the site; empty when there is no picture. */
  deviceIcon?: string;
  [known: string]: unknown;
}

export interface AddOnsStepParams {
  /** A link may bring the fields themselves instead. */
  context?: AddOnsContext;
  /** The product page's prices of the device; a new line has none. */
  priceData?: unknown;
  [known: string]: unknown;
}

/** The cart's line that the page adds to. */
export function lineOf({ context, ...fields }: AddOnsStepParams = {}): string | undefined {
  const { losgId, losgID }: AddOnsContext = context ?? fields;
  return losgId ?? losgID;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    AddOnPage: AddOnsStepParams;
    WirelessAddOnsFSPage: AddOnsStepParams;
  }
}

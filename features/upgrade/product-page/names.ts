import type { EarlyOrder } from "@quarvel/features/shop/entry";
import type { TradeInFlowParams } from "@quarvel/features/trade-in/offers";
import type { SelectedDeviceParams } from "@quarvel/features/upgrade/state";

export const nativeUpgradePdpSkeletonId = "nativeUpgradePdp";

export interface UpgradePageParams extends EarlyOrder {
  /** The line that gets the phone. */
  selectedDeviceParams?: SelectedDeviceParams;
  /** The phone that a link has named; otherwise the back end offers one. */
  skuId?: string;
  /** Comes along with a phone from the catalogue. */
  productKey?: string;
  /** One of `SelectedTrevant`, where it was chosen before. */
  selectedTrevant?: string;
  /** A phone on offer, in the place of that one. */
  promoSkuId?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    NativeUpgradePdp: UpgradePageParams | undefined;
    TradeInFlow: Partial<TradeInFlowParams> | undefined;
  }
}

/** The cards of the page, by the names that the back end gives them. */
export const NativeUpgradeCardNames = {
  NATIVE_UPGRADE_CAROUSEL_CARD: "NATIVE_UPGRADE_CAROUSEL_CARD",
  NATIVE_UPGRADE_DETAILS_CARD: "NATIVE_UPGRADE_DETAILS_CARD",
  NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD: "NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD",
  NATIVE_UPGRADE_COLOR_CAPACITY_CARD: "NATIVE_UPGRADE_COLOR_CAPACITY_CARD",
  // The back end knows one installment.
  NATIVE_UPGRADE_INSTALLMENTS_CARD: "NATIVE_UPGRADE_INSTALLMENT_CARD",
  NATIVE_UPGRADE_TREVANT_CARD: "NATIVE_UPGRADE_TREVANT_CARD",
  NATIVE_UPGRADE_TRADE_IN_CARD: "NATIVE_UPGRADE_TRADE_IN_CARD",
  NATIVE_UPGRADE_INSURANCE_CARD: "NATIVE_UPGRADE_INSURANCE_CARD",
  NATIVE_UPGRADE_ACCESSORIES_CARD: "NATIVE_UPGRADE_ACCESSORIES_CARD",
  NATIVE_UPGRADE_PRICE_SUMMARY_CARD: "NATIVE_UPGRADE_PRICE_SUMMARY_CARD",
  NATIVE_UPGRADE_LEGAL_DETAILS_CARD: "NATIVE_UPGRADE_LEGAL_DETAILS_CARD",
} as const;

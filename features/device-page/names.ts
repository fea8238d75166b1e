import type { AgnosticIntent } from "@quarvel/features/buying/names";
import type { EarlyOrder } from "@quarvel/features/shop/entry";
import type { TradeInFlowParams } from "@quarvel/features/trade-in/offers";

/** The cards of the product page. Both generations answer to the same names: only one of them may hold each. */
export const AgnosticCardNames = {
  AGNOSTIC_INTENT_CARD: "AGNOSTIC_INTENT_CARD",
  AGNOSTIC_DEVICE_IMAGES_CARD: "AGNOSTIC_DEVICE_IMAGES_CARD",
  AGNOSTIC_MODELS_CARD: "AGNOSTIC_MODELS_CARD",
  AGNOSTIC_CARD_WITH_PROMO: "AGNOSTIC_CARD_WITH_PROMO",
  AGNOSTIC_COLOR_CAPACITY_CARD: "AGNOSTIC_COLOR_CAPACITY_CARD",
  AGNOSTIC_INSTALLMENTS_CARD: "AGNOSTIC_INSTALLMENTS_CARD",
  AGNOSTIC_TREVANT_CARD: "AGNOSTIC_TREVANT_CARD",
  AGNOSTIC_TRADE_IN_CARD: "AGNOSTIC_TRADE_IN_CARD",
  AGNOSTIC_NUMBER_PORT_IN_CARD: "AGNOSTIC_NUMBER_PORT_IN_CARD",
  AGNOSTIC_FULFILLMENT_CARD: "AGNOSTIC_FULFILLMENT_CARD",
  AGNOSTIC_DEVICE_DETAILS_CARD: "AGNOSTIC_DEVICE_DETAILS_CARD",
  AGNOSTIC_LEGAL_CARD: "AGNOSTIC_LEGAL_CARD",
  AGNOSTIC_PRICE_SUMMARY_CARD: "AGNOSTIC_PRICE_SUMMARY_CARD",
} as const;

export const agnosticPdpSkeletonId = "agnostic";
export const agnosticPdpFSSkeletonId = "agnostic-pdp-fs-page-skeleton";

/** What "AgnosticPdp" is opened with. All of it is known to the page's cards. */
export interface AgnosticPdpParams extends EarlyOrder {
  /** Without it the page asks what the phone is for. */
  agnosticIntent?: AgnosticIntent;
  /** The customer has wireless service. Links bring a text; without it the login is asked. */
  isWirelessUser?: boolean | string;
  /** The line that is upgraded, and its account. */
  subscriber?: string;
  ban?: string;
  /** Whose line it is: "Theo". */
  lineName?: string;
  /** The phone that the line has now. */
  userDeviceSkuId?: string;
  currentDeviceMake?: string;
  ratePlanSoc?: string;
  sdgSoc?: string;
  categoryName?: string;
  /** The phone to begin with; otherwise the back end offers one. */
  newDeviceProductKey?: string;
  newDeviceSkuId?: string;
  planGroupId?: string;
  /** One of `SelectedTrevant`, where it was chosen before. */
  selectedTrevant?: string;
  [known: string]: unknown;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    AgnosticPdp: AgnosticPdpParams | undefined;
    /** Trade-in over the product page, in its older and its newer look. */
    AgnosticTradeInFlow: Partial<TradeInFlowParams> | undefined;
    AgnosticTradeInFlowFS: Partial<TradeInFlowParams> | undefined;
  }
}

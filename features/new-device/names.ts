import type { AgnosticIntent } from "@quarvel/features/buying/names";
import type { EarlyOrder } from "@quarvel/features/shop/entry";
import type { TradeInFlowParams } from "@quarvel/features/trade-in/offers";
import type { Nested } from "@quarvel/frame/navigation/screens";

/** What the way into the flow knows, and all of its pages hand on. Links bring texts. */
export interface NewDeviceVisit extends EarlyOrder {
  /** The customer has no wireless service yet. Without it the login is asked. */
  isNonWirelessUser?: boolean | string;
  referralFlow?: unknown;
  [known: string]: unknown;
}

export const DeviceSelectionsDisplayType = { OVERLAY: "overlay", NAVIGATION: "navigation" } as const;
export type DeviceSelectionsDisplayType =
  (typeof DeviceSelectionsDisplayType)[keyof typeof DeviceSelectionsDisplayType];

export interface DeviceSelectionParams extends NewDeviceVisit {
  /** For the product page that upgrades and new lines share. */
  agnosticData?: { agnosticIntent?: AgnosticIntent; [known: string]: unknown };
  /** Asks for the phones of an upgrade instead of those for a new line. */
  upgradeDeviceCatalogParams?: Record<string, unknown>;
  displayType?: DeviceSelectionsDisplayType;
  /** The page over which the phones lie: it gets the chosen one. */
  previousRoute?: string;
  planGroupId?: string;
  /** The brand to begin with. */
  brand?: string;
}

export interface DeviceConfigurationParams extends NewDeviceVisit {
  productKey?: string;
  skuId?: string;
  UUID?: string;
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  planGroupId?: string;
}

/** The cards of the device's page, next to the one that asks for a number. */
export const BuyANewDeviceCardName = {
  IMAGE_CAROUSEL_CARD: "AAL_IMAGE_CAROUSEL_CARD",
  DEVICE_DETAILS_CARD: "AAL_DEVICE_DETAILS_CARD",
  COLORS_CARD: "AAL_COLORS_CARD",
  CAPACITIES_CARD: "AAL_CAPACITIES_CARD",
  PAYMENT_OPTIONS_CARD: "AAL_PAYMENT_OPTIONS_CARD",
  TRADE_IN_CARD: "AAL_TRADE_IN_CARD",
  CTA_SUMMARY_CARD: "AAL_CTA_SUMMARY_CARD",
} as const;

export const CARD_WITH_PROMO = "CARD_WITH_PROMO";

export const PRICING_OPTIONS_DETAILS_LONG_LEGAL_ACTION_SHEET = "PRICING_DETAILS_LONG_LEGAL_ACTION_SHEET";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    BuyANewDevice:
      | NewDeviceVisit
      | Nested<
          "BuyANewDeviceCategories" | "BuyNewDeviceCategoriesFS" | "DeviceSelection" | "DeviceConfiguration"
        >
      | undefined;
    BuyANewDeviceCategories: NewDeviceVisit | undefined;
    BuyNewDeviceCategoriesFS: NewDeviceVisit | undefined;
    DeviceSelection: DeviceSelectionParams | undefined;
    DeviceConfiguration: DeviceConfigurationParams | undefined;
    BuyNewDeviceTradeInFlow: TradeInFlowParams | undefined;
  }
}

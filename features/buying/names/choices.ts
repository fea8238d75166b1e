/** What a customer buys a phone for. */
export const AgnosticIntent = { UPGRADE: "UPGRADE", AAL: "AAL" } as const;
export type AgnosticIntent = (typeof AgnosticIntent)[keyof typeof AgnosticIntent];

/** What happens to the line that an item of the cart belongs to: it is upgraded, added, or the account's first. */
export const FlowType = { AL: "AL", UP: "UP", NEW: "NEW" } as const;
export type FlowType = (typeof FlowType)[keyof typeof FlowType];

/** The kind of a purchase as the add-ons step is told it. */
export const AddOnCardFlowTypes = { AAL: "AAL", NATIVE_UPGRADE: "UPGRADE" } as const;
export type AddOnCardFlowTypes = (typeof AddOnCardFlowTypes)[keyof typeof AddOnCardFlowTypes];

/** How a phone is paid, as the rows of payment options name it. */
export const PaymentOptionType = { INSTALLMENT: "installment", PAY_IN_FULL: "payInFull" } as const;
export type PaymentOptionType = (typeof PaymentOptionType)[keyof typeof PaymentOptionType];

/** The same choice as a key of a variant's prices. */
export const SelectedInstallment = { MONTHLY: "monthly", ONETIME: "onetime" } as const;
export type SelectedInstallment = (typeof SelectedInstallment)[keyof typeof SelectedInstallment];

/** The price under the upgrade programme, or the plain one: a key of a variant's monthly prices. */
export const SelectedTrevant = { TREVANT: "trevant", BASEPRICE: "base" } as const;
export type SelectedTrevant = (typeof SelectedTrevant)[keyof typeof SelectedTrevant];

export const NumberPortInSelectionEnum = {
  KEEP_MY_NUMBER: "KEEP_MY_NUMBER",
  NEW_NUMBER: "NEW_NUMBER",
  NOTHING_SELECTED: "NOTHING_SELECTED",
} as const;
export type NumberPortInSelectionEnum =
  (typeof NumberPortInSelectionEnum)[keyof typeof NumberPortInSelectionEnum];

/** How the discount for a kept number is counted. */
export const PortInOfferDiscountType = { FLAT_OFF: "flat-off", PERCENTAGE: "percentage" } as const;
export type PortInOfferDiscountType = (typeof PortInOfferDiscountType)[keyof typeof PortInOfferDiscountType];

/** An eSIM that the phone loads, or a card by mail. */
export const FulfillmentSelection = {
  ON_DEMAND_ACTIVATION: "ON_DEMAND_ACTIVATION",
  MAIL_ME_A_SIM: "MAIL_ME_A_SIM",
  UNKNOWN: "UNKNOWN",
} as const;
export type FulfillmentSelection = (typeof FulfillmentSelection)[keyof typeof FulfillmentSelection];

export const DeviceSaleStatus = {
  AVAILABLE: "AVAILABLE",
  PRE_ORDER_AVAILABLE: "PRE_ORDER_AVAILABLE",
  /** Only who comes by an early-order link can buy it. */
  DEEP_LINK_PRE_ORDER_AVAILABLE: "DEEP_LINK_PRE_ORDER_AVAILABLE",
  COMING_SOON: "COMING_SOON",
} as const;
export type DeviceSaleStatus = (typeof DeviceSaleStatus)[keyof typeof DeviceSaleStatus];

/** The `action` of an early-order link, for an upgrade and for a new line. */
export const DEEP_LINK_PPO = "ppo";
export const DEEP_LINK_PPO_AAL = "ppoaal";

/** The offer id of the choice that declines device protection. */
export const NO_THANKS_OPTION = "no_thanks";

/** A continue that went well, as its form response reports it. */
export const FlagCodes = { SUCCESS_FLAG: "1", STATUS_CODE: "0" } as const;

/** Where the back end sends a purchase next. */
export interface NextStep {
  /** A native URL, an absolute address or a path of the site. */
  url?: string;
  /** A web page that opens behind the shop's own loader. */
  isWebLoader?: boolean;
  params?: Record<string, unknown>;
}

/** The product pages that ask which number the new line gets, by the names that their cards carry. */
export const ScreenName = {
  AAL_PDP_PAGE: "aalNativePDPPage",
  BYOD_PDP_PAGE: "byodnativepdppage",
  AGNOSTIC_PDP_PAGE: "AgnosticPdp",
} as const;
export type ScreenName = (typeof ScreenName)[keyof typeof ScreenName];

/** The status of a cart's answer for a phone of one's own that does not go together with what the cart holds. */
export const CART_BYOD_CONFLICT_CLEAR_CART_STATUS = "WIRELESS_UP_BYOD_CONFLICT_CLEAR_CART";

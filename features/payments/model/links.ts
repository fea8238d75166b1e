import type { NavigationAction } from "@quarvel/frame/navigation/url-handler";

/** A page of the web site: reached by its steps where it has some, else by its address. */
export interface WebLink {
  title?: string;
  url?: string;
  handoffType?: string;
  actions?: NavigationAction[];
}

/** A card's button. */
export interface Cta {
  title?: string;
  /** Its other wording, for callers that ask for it. */
  titleB?: string;
  url?: string;
  nativeFlowId?: string;
  handoffType?: string;
  ctaActions?: NavigationAction[];
  adb_reporting?: { linkDestinationUrl?: string; linkName?: string; [field: string]: unknown };
}

export const NavigationTypes = { NATIVE: "native", WEB: "web", CUSTOM: "custom" } as const;
export type NavigationTypes = (typeof NavigationTypes)[keyof typeof NavigationTypes];

export const BillAndPayActionIcon = {
  BILL_DETAILS_ICON: "BillDetailsIcon",
  AUTOPAY_ICON: "AutopaySetupIcon",
  AUTOPAY_ICON_DISABLED: "AutopaySetupIconDisabled",
  MANAGE_PAYMENT_ICON: "ManagePaymentIcon",
  MAKE_PAYMENT_ICON: "MakePaymentIcon",
  PAYMENT_HISTORY_ICON: "PaymentHistoryIcon",
  BILLING_SUPPORT_ICON: "BillingSupportIcon",
} as const;
export type BillAndPayActionIcon = (typeof BillAndPayActionIcon)[keyof typeof BillAndPayActionIcon];

/** What an action of the type "custom" names in place of an address. */
export const BillAndPayCustomUrls = {
  BILL_DETAILS: "billDetailsCallback",
  SETUP_AUTOPAY: "setUpAutoPayCallback",
  SETUP_AUTOPAY_DISABLED: "setUpAutoPayCallbackDisabled",
  MANAGE_AUTOPAY: "manageAutoPayCallback",
  MAKE_PAYMENT: "makePaymentCallback",
  MANAGE_PAYMENT_METHODS: "managePaymentMethodsCallback",
  ZELVO_VA: "zelvoVaCallback",
} as const;
export type BillAndPayCustomUrls = (typeof BillAndPayCustomUrls)[keyof typeof BillAndPayCustomUrls];

export const VovovavazPrimaryCta = {
  MAKE_PAYMENT_CTA: "makePaymentCTA",
  SEE_BILLING_OVERVIEW_CTA: "seeBillingOverviewCTA",
  MANAGE_AUTOPAY_CTA: "manageAutoPayCTA",
} as const;
export type VovovavazPrimaryCta = (typeof VovovavazPrimaryCta)[keyof typeof VovovavazPrimaryCta];

/** Which page asks for payment methods. */
export const FlowID = {
  AUTOPAY: "autopay",
  MAKE_PAYMENT: "make_payment",
  MANAGE_PAYMENT_METHODS: "manage_payment_methods",
  /** The checkout of something that its buyer has no account for yet. */
  PURCHASE: "purchase",
} as const;
export type FlowID = (typeof FlowID)[keyof typeof FlowID];

/** Which kind of flow adds a method; `WBB` for every account of the fixed-wireless billing system. */
export const FlowType = { ONE_CLICK_PAYMENT: 0, WBB: 1, MANAGE_AUTOPAY: 2 } as const;
export type FlowType = (typeof FlowType)[keyof typeof FlowType];

export const CVV_ACTION_SHEET = "cvvActionSheet";
export const CHECK_BANK_ACCOUNT_NUMBER_ACTION_SHEET = "checkBankAccountNumberActionSheet";
export const CHECK_ROUTING_NUMBER_ACTION_SHEET = "checkRoutingNumberActionSheet";
export const EDIT_PAYMENT_AMOUNT_ACTION_SHEET = "editPaymentAmountActionSheet";
export const EDIT_SPECIFY_PAYMENT_AMOUNT_ACTION_SHEET = "editSpecifyPaymentAmountActionSheet";
export const PAYMENT_METHOD_SELECTION_ACTION_SHEET = "paymentMethodSelectionActionSheet";

/** How often the stored-methods page offers another try, and how long it waits for one, in milliseconds. */
export const retryNumber = 3;
export const retryTimeout = 5000;

/** A bill of many pages is made at the moment of asking. */
export const BILL_PDF_TIMEOUT_MS = 40_000;

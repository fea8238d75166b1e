/** What kind of thing an offer holds, and what the cart is told to take. */
export const CartItemType = {
  WBB_OFFER: "WBB_Offer",
  WBB_PLAN: "WBB_Plan",
  COVERAGE: "Coverage",
  EQUIPMENT: "Equipment",
  RENTED_EQUIPMENT: "Rented_Equipment",
  DELIVERY_METHOD: "Delivery_Method",
  REWARD_CARD: "Reward_Card",
} as const;
export type CartItemType = (typeof CartItemType)[keyof typeof CartItemType];

export const CartType = { DEFAULT: "DEFAULT" } as const;
export const CartState = { IN_PROGRESS: "inProgress" } as const;

export const WBBLegalTypes = {
  ELECTRONIC_CONSENT: "ECONSENT",
  COMSUMER_SERVICE: "CSA",
  AUTOPAY: "AP",
  PAPERLESS: "PAPERLESS_DISCLOSURE",
} as const;
export type WBBLegalTypes = (typeof WBBLegalTypes)[keyof typeof WBBLegalTypes];

export const ChannelName = { SELF_SERVICE: "SelfService" } as const;
export const Channel = { MYQUARVELAPP: "MYQUARVELAPP" } as const;

export const CheckoutSectionType = {
  PAYMENT_INFO: "paymentInfo",
  TERMS_AND_CONDITIONS: "termsAndConditions",
  TYPED_LEGAL_CHECKBOXES: "typedLegalCheckboxes",
  TYPED_LEGAL_MODALS: "typedLegalModals",
} as const;
export type CheckoutSectionType = (typeof CheckoutSectionType)[keyof typeof CheckoutSectionType];

/** The customer has another of our internet services there, or none. */
export const WbbFlowType = { MIGRATION: "MIGRATION", CROSS_SELL: "CROSS_SELL" } as const;
export type WbbFlowType = (typeof WbbFlowType)[keyof typeof WbbFlowType];

export const MissingInfoSuccessToastMsgs = {
  NONE: "noneValue",
  EMAIL: "emailValue",
  PHONE_NUMBER: "phoneNumber",
  EMAIL_AND_PHONE: "emailAndPhone",
} as const;
export type MissingInfoSuccessToastMsgs =
  (typeof MissingInfoSuccessToastMsgs)[keyof typeof MissingInfoSuccessToastMsgs];

export const AttachmentName = { MORE_ABOUT: "Moreabout", DETAILS: "Details" } as const;
export const AttachmentType = { URL: "URL" } as const;

/** The checkout's sections whose places the page remembers. */
export const CoordinateComponentName = { PAYMENT_INFO: "paymentInfo" } as const;
export type CoordinateComponentName = (typeof CoordinateComponentName)[keyof typeof CoordinateComponentName];

export const MoveToCheckoutLoadingState = {
  IDLE: "idle",
  LOADING: "loading",
  SUCCESS: "success",
  FAILURE: "failure",
} as const;
export type MoveToCheckoutLoadingState =
  (typeof MoveToCheckoutLoadingState)[keyof typeof MoveToCheckoutLoadingState];

/** The product page's "let's go" leads to the checkout itself where there is nothing to configure. */
export const CheckoutNavigationSource = { LETS_GO: "letsGo", CONTINUE: "continue" } as const;
export type CheckoutNavigationSource =
  (typeof CheckoutNavigationSource)[keyof typeof CheckoutNavigationSource];

/** The list price, or what is left of it after discounts. */
export const PriceKind = { REGULAR: 0, FINAL: 1 } as const;
export type PriceKind = (typeof PriceKind)[keyof typeof PriceKind];

export const PriceType = { REOCCURRING: "RC", ONE_CHARGE: "OC" } as const;
export type PriceType = (typeof PriceType)[keyof typeof PriceType];

export const ReoccurringChargePeriod = { MONTH: "month" } as const;

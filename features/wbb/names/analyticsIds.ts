// The feed's reports are looked up by these ids.

export const WbbAnalyticsPageIds = {
  PDP: "pdp",
  Terms: "terms",
  FactSheet: "factSheet",
  WhatsIncluded: "whatsIncluded",
  ContactSupport: "contactSupport",
  MissingInfo: "missingInfo",
  MissingInfoPinVerification: "missingInfoPinVerification",
  NoServiceAddress: "noServiceAddress",
  Configuration: "configuration",
  BoosterServiceInfo: "boosterServiceInfo",
  QuestionnaireSpinnerPage: "questionnaireSpinnerPage",
  Checkout: "checkout",
  ChangeAddress: "changeAddress",
  PaymentMethodSelection: "paymentMethodSelection",
  ElectronicConsentTC: "electronicConsentTC",
  ConsumerServiceAgreementTC: "consumerServiceAgreementTC",
  PaperlessBillingTC: "paperlessBillingTC",
  AutopayTC: "autopayTC",
  Confirmation: "confirmation",
} as const;
/**
 * Has the constant's name, so one import serves as value and as type. The union is made of the
 * values and not the keys: it holds "factSheet" but not "FactSheet", and an entry added above
 * joins it by itself.
 */
export type WbbAnalyticsPageIds = (typeof WbbAnalyticsPageIds)[keyof typeof WbbAnalyticsPageIds];

/**
 * Grouped by page, mostly under the keys of WbbAnalyticsPageIds; RewardModal and CheckoutTC have
 * no page id of that name. An id is unique only within its group: "close" occurs under Terms,
 * FactSheet, ContactSupport and CheckoutTC, so it needs its page beside it to tell which button
 * was meant.
 */
export const WbbAnalyticsComponentIds = {
  PDP: {
    EquipmentDetails: "equipmentDetails",
    ServiceAddress: "serviceAddress",
    LetsGo: "letsGo",
    DisabledLetsGo: "disabledLetsGo",
    Terms: "terms",
    FactSheet: "factSheet",
    RewardBanner: "rewardBanner",
  },
  Terms: { Close: "close" },
  FactSheet: { Close: "close", Call: "call" },
  ContactSupport: { Support: "support", Close: "close" },
  MissingInfo: { DragGesture: "dragGesture", XClose: "xClose", NewPhone: "newPhone" },
  MissingInfoPinVerification: { EmailVerification: "emailVerification" },
  RewardModal: { closeX: "closeX", backArrow: "backArrow", closeDrawer: "closeDrawer" },
  NoServiceAddress: { BackArrow: "backArrow", OkButton: "okButton" },
  Configuration: {
    ServiceAddress: "serviceAddress",
    BoosterServiceInfo: "boosterServiceInfo",
    HelpMeDecide: "helpMeDecide",
    AddBoosterService: "addBoosterService",
    NoBoosters: "noBoosters",
  },
  Checkout: {
    EditAddress: "editAddress",
    EditPayment: "editPayment",
    ElectronicConsentTC: "electronicConsentTC",
    ConsumerServiceAgreementTC: "consumerServiceAgreementTC",
    PaperlessBillingTC: "paperlessBillingTC",
    AutopayTC: "autopayTC",
  },
  CheckoutTC: { Close: "close", IAgree: "iAgree" },
  Confirmation: { Phone: "phone", Bell: "bell" },
} as const;

export const WbbAnalyticsImpressionEventIds = {
  Checkout: { rewardBannerImpression: "rewardBannerImpression" },
} as const;

/**
 * The id is not the impression's with "Click" added: "rewardsBanner" has an s here that
 * "rewardBannerImpression" lacks. Take each from its own constant and do not build one from the
 * other.
 */
export const WbbAnalyticsImpressionClickEventIds = {
  Checkout: { rewardsBannerImpressionClick: "rewardsBannerImpressionClick" },
} as const;

export const WbbAnalyticsSystemEventIds = { Confirmation: { SubmitSuccess: "submitSuccess" } } as const;

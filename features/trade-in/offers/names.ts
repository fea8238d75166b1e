import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/** The steps of a trade-in. Both generations draw them in a stack of their own. */
export const TradeInStack = {
  SELECT_BRAND_PAGE: "SelectBrandPage",
  SELECT_MODEL_PAGE: "SelectModelPage",
  SELECT_CAPACITY_PAGE: "SelectCapacityPage",
  QUALIFYING_QUESTIONS_PAGE: "QualifyingQuestionsPage",
  NON_HYLA_CHECK_YOUR_DEVICE_PAGE: "NonHylaCheckYourDevicePage",
  HYLA_CHECK_YOUR_DEVICE_PAGE: "HylaCheckYourDevicePage",
  DEVICE_CONDITIONS_PAGE: "DeviceConditionsPage",
  INFO_PAGE: "InfoPage",
  IMEI_PAGE: "IMEI_Page",
  HTML_CONTENT: "HtmlContent",
} as const;
export type TradeInStack = (typeof TradeInStack)[keyof typeof TradeInStack];

export const TradeInDeviceCondition = {
  GOOD_CONDITION: "Good Condition",
  BAD_CONDITION: "Bad Condition",
} as const;
export type TradeInDeviceCondition = (typeof TradeInDeviceCondition)[keyof typeof TradeInDeviceCondition];

/** What a list of phones shows. */
export const Category = { IMEI: "Imei", BRAND: "Brand", MODEL: "Model", CAPACITY: "Capacity" } as const;
export type Category = (typeof Category)[keyof typeof Category];

/** Priced by a tier that the phone belongs to, or by one value of its own. */
export const TradeInType = { TIER: "Tiered", STAND_ALONE: "Single" } as const;
export type TradeInType = (typeof TradeInType)[keyof typeof TradeInType];

/** Paid as credits on the bill, or with a reward card. */
export const PromoType = { TRADE_IN: "tradein", REWARD_CARD: "generictradein" } as const;
export type PromoType = (typeof PromoType)[keyof typeof PromoType];

/** The choice on the product page that opened the steps. */
export const TradeInCard = {
  CURRENT_DEVICE: "current device",
  DIFFERENT_DEVICE: "different device",
  NO_TRADE_IN: "no trade in",
  STAND_ALONE: "stand alone",
  NONE: "none",
} as const;
export type TradeInCard = (typeof TradeInCard)[keyof typeof TradeInCard];

/** What the new phone is bought for, as the back end and reporting know it. */
export const TradeInFlowRoot = { AAL: "DSAAL", UpgradeDevice: "DSUP" } as const;
export type TradeInFlowRoot = (typeof TradeInFlowRoot)[keyof typeof TradeInFlowRoot];

export const ANSWER_YES = "Yes";

/** The sheet with a trade-in's full terms. */
export const TRADE_IN_LONG_LEGAL_ACTION_SHEET = "TradeInLongLegalActionSheet";

/** How long the toast of a failed offer waits for another try, in seconds: for as long as its page is open. */
export const HylatimeOut = 60_000;

/** The phone, its model, its capacity, its conditions, and each of them by itself. */
export const TOTAL_STEPS = 5;

/** Where each page stands among them. A phone that is known by its IMEI skips two. */
export const STEP_OF: Partial<Record<string, number>> = {
  [TradeInStack.IMEI_PAGE]: 1,
  [TradeInStack.SELECT_BRAND_PAGE]: 1,
  [TradeInStack.SELECT_MODEL_PAGE]: 2,
  [TradeInStack.SELECT_CAPACITY_PAGE]: 3,
  [TradeInStack.DEVICE_CONDITIONS_PAGE]: 4,
  [TradeInStack.QUALIFYING_QUESTIONS_PAGE]: 4,
  [TradeInStack.HYLA_CHECK_YOUR_DEVICE_PAGE]: 5,
  [TradeInStack.NON_HYLA_CHECK_YOUR_DEVICE_PAGE]: 5,
};

const SPEC = "trade_in_device_brand_spec_id";
const HEADER = "trade_in_device_header_id";

export const tradeInDeviceSpecTestIds = {
  brandSpecContainer: getGeneratedTestID("brand_spec_container", SPEC),
  modelSpecContainer: getGeneratedTestID("model_spec_container", SPEC),
  capacitySpecContainer: getGeneratedTestID("capacity_spec_container", SPEC),
  notEligibleItemText: getGeneratedTestID("not_eligible_item_text", SPEC),
  itemTextCard: getGeneratedTestID("item_text_wide_card", SPEC),
  headerContainer: getGeneratedTestID("container", HEADER),
  headerBackBtnWrapper: getGeneratedTestID("back_btn_wrapper", HEADER),
  headerCancelBtnWrapper: getGeneratedTestID("cancel_btn_wrapper", HEADER),
  headerCancelBtnOpacity: getGeneratedTestID("cancel_btn_opacity", HEADER),
  headerProgressTracker: getGeneratedTestID("Progress_Tracker", HEADER),
  priceCard: getGeneratedTestID("price_card", HEADER),
  questionToggle: getGeneratedTestID("question_toggle", HEADER),
};

export const getIndexedItemTextCard = (index: number): string =>
  `${tradeInDeviceSpecTestIds.itemTextCard}_${index}`;

export { getMonthlyDiscountedPrice, getPrice } from "@quarvel/features/buying/price";
export {
  PromoType,
  TRADE_IN_LONG_LEGAL_ACTION_SHEET,
  TradeInCard,
  TradeInDeviceCondition,
  TradeInFlowRoot,
  TradeInStack,
  TradeInType,
} from "./names";
export { TradeInContext } from "./TradeInContext";
export type {
  ConditionAnswer,
  ConditionQuestion,
  GoToNextStep,
  HylaBrand,
  HylaModel,
  HylaOffer,
  HylaOfferDetails,
  OnTradeInSubmit,
  QuestionsAndTips,
  TradeInFlowParams,
  TradeInInitialRoute,
  TradeInLabels,
  TradeInLegalDetails,
  TradeInModelDetails,
  TradeInParent,
  TradeInStepParams,
} from "./types";

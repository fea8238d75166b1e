export { getMonthlyDiscountedPrice, getPrice } from "@quarvel/features/buying/price";
export { getQuestionsAndTips, hasTips, isQuestionAnsweredYes } from "./answers";
export type { HylaOfferAnswer, HylaOfferBody } from "./hylaOffer";
export { getTradeInOffer, tradeInLabelsOver, validateTradeInLabels } from "./labels";
export {
  getIndexedItemTextCard,
  HylatimeOut,
  PromoType,
  STEP_OF,
  TOTAL_STEPS,
  TRADE_IN_LONG_LEGAL_ACTION_SHEET,
  TradeInCard,
  TradeInDeviceCondition,
  TradeInFlowRoot,
  TradeInStack,
  TradeInType,
  tradeInDeviceSpecTestIds,
} from "./names";
export { inspectionTipsLoad, reportMissedOffer, useTradeInPageLoad } from "./reports";
export { setTradeInTarget, targetModelDetailsSelector } from "./state";
export { TradeInContext } from "./TradeInContext";
export { TradeInHtmlContent } from "./TradeInHtmlContent";
export { type TradeInPages, TradeInSteps } from "./TradeInSteps";
export { setTargetAndGetOffer } from "./target";
export { text as tradeInText } from "./texts";
export { formatTipText, getAccessibilityLabel } from "./tips";
export { tradeInScreen } from "./tradeInScreen";
export type {
  ConditionAnswer,
  GoToNextStep,
  HylaBrand,
  HylaModel,
  HylaOffer,
  HylaOfferDetails,
  OnTradeInSubmit,
  QuestionsAndTips,
  TradeInDevice,
  TradeInFlowParams,
  TradeInInitialRoute,
  TradeInLabels,
  TradeInLegalDetails,
  TradeInModelDetails,
  TradeInParent,
  TradeInStepParams,
  TradeInStepProps,
} from "./types";
export { useCheckYourDevice, useDeviceConditions, useQualifyingQuestions } from "./useCondition";
export { useSelectBrandPage, useSelectCapacityPage, useSelectModelPage } from "./useDeviceLists";
export { askForOffer } from "./useHylaOffer";
export { useOfferRetry } from "./useOfferRetry";

import type { PageLoad } from "@quarvel/core/analytics";
import type { PromoType, TradeInCard, TradeInDeviceCondition, TradeInStack } from "./names";

/** A question about a phone's condition, answered. */
export interface ConditionAnswer {
  answerText: string;
  /** "Y" or "N". */
  skuCode: string;
  questionCode: string;
}

interface ConditionQuestion {
  question?: string;
  questionSubtitle?: string;
  /** How to find out, one paragraph each. */
  tips?: string[];
}

/** By the question's code, in the order in which they are asked. */
export type QuestionsAndTips = Record<string, ConditionQuestion>;

/** A phone that is handed in, as the partner's catalogue has it. */
export interface TradeInModelDetails {
  name?: string;
  /** "128GB" */
  capacity?: string;
  modelCode?: string;
  /** What the partner pays for a whole one, in dollars; absent where it has to see the phone first. */
  modelPrice?: number;
  image?: string;
  /** Where a phone has questions of its own. */
  conditionsQuestionsAndTips?: QuestionsAndTips;
}

/** A phone that the customer has named, by its IMEI or from the lists. */
export interface TradeInDevice extends TradeInModelDetails {
  brandName?: string;
}

export interface HylaModel {
  name: string;
  image?: string;
  /** The model in each of its capacities. */
  productFamily?: TradeInModelDetails[];
}

export interface HylaBrand {
  brandName: string;
  models: HylaModel[];
}

/** What the partner and the carrier give for a phone together. */
export interface HylaOffer {
  promoType?: PromoType;
  /** In dollars. */
  discount?: number;
  hylaOfferCode?: string;
  /** The partner's own part of it. */
  hylaMarketValue?: number;
}

/** The offer for the phone that the customer's line has now. */
export interface HylaOfferDetails {
  productFamily?: TradeInModelDetails;
  promotions?: HylaOffer[];
}

/** The full terms of a trade-in. */
export interface TradeInLegalDetails {
  longLegalPath?: string;
}

/**
 * The trade-in's texts, which come with the card that offers it. Double square brackets hold places to fill.
 */
export interface TradeInLabels {
  // The card.
  /** "Trade in [[your phone]]" */
  tradeInADevice?: string;
  estimatedTradeInValue?: string;
  estimatedGiftCardValue?: string;
  currency?: string;
  tradeInCreditLegalText?: string;
  tradeInRewardCardLegalText?: string;
  tradeInDetailsTitle?: string;
  accessibilityHintText?: string;
  // The lists.
  selectABrand?: string;
  selectAModel?: string;
  selectCapacity?: string;
  notEligiblePhone?: string;
  notEligiblePhoneModel?: string;
  // The phone's condition.
  deviceConditionYesBtnText?: string;
  deviceConditionNoBtnText?: string;
  checkDeviceQuestionsAndTips?: QuestionsAndTips;
  deviceConditionsTipsLink?: string;
  // The offer.
  deviceConditionsEstimatedTradeInValue?: string;
  deviceConditionsEstimatedGiftCardInValue?: string;
  infoBlockPromotional?: string;
  infoBlockPromotionalDescription?: string;
  infoBlockCreditBill?: string;
  deviceConditionError?: { title?: string; message?: string; tryAgainCtaText?: string };
  doneBtnText?: string;
}

/** What a finished trade-in tells the card that opened it. */
export type OnTradeInSubmit = (
  isFromCurrentDeviceFlow: boolean,
  submittedCard: TradeInCard,
  brandName: string,
  modelName: string,
  capacity: string,
  tradeInDeviceCondition: TradeInDeviceCondition,
  promoType: PromoType | undefined,
  finalDiscount: number,
  questions: ConditionAnswer[],
  /** Empty where the partner gives no price before it has seen the phone. */
  hylaOfferCode: string,
  modelDetails: TradeInModelDetails,
  productSKU: string,
  legalDetails?: TradeInLegalDetails,
) => void;

/** What the card that opened the steps shares with them. */
export interface TradeInParent {
  labels?: TradeInLabels;
  /** What the card offered before. */
  tradeInInitialDeviceData?: { promoType?: PromoType };
  onSubmit?: OnTradeInSubmit;
  /** The customer goes on without a trade-in. */
  onDecline?: () => void;
}

/** What the steps hand on to each other. */
export interface TradeInStepParams {
  /** The phone that is bought: offers are made for it. */
  newSkuId?: string;
  newProductId?: string;
  promotions?: HylaOffer[];
  /** A `TradeInFlowRoot`. */
  flowCode?: string;

  hylaBrands?: HylaBrand[];
  hylaBrandsNames?: string[];
  currentCategory?: string;
  models?: HylaModel[];

  /** The phone that is handed in. */
  brandName?: string;
  modelName?: string;
  modelDetails?: TradeInModelDetails;
  capacityName?: string;
  submittedCard?: TradeInCard;
  isFromCurrentDeviceFlow?: boolean;

  currency?: string;
  promoType?: PromoType;
  tradeInDiscount?: number;
  offerCode?: string;
  /** From an earlier visit. */
  deviceConditionAnswers?: ConditionAnswer[];
  legalDetails?: TradeInLegalDetails;

  htmlContent?: string;
  /** Of the page with that content. */
  pageLoad?: PageLoad;
}

/** Opens the next step of the stack that a step stands in. */
export type GoToNextStep = (routeName: TradeInStack, params: TradeInStepParams) => void;

/** What each step gets from the stack that it stands in. */
export interface TradeInStepProps {
  routeParams: TradeInStepParams & { goToNextStep?: GoToNextStep };
}

/** The step that a trade-in begins with: its name, or the name with what it needs to know. */
export type TradeInInitialRoute =
  TradeInStack | { routeName: TradeInStack; navigationArgs?: TradeInStepParams };

/** What the screens that host the steps are opened with. */
export interface TradeInFlowParams {
  initialRoute?: TradeInInitialRoute;
  propsFromParent?: TradeInParent;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens extends Record<TradeInStack, TradeInStepParams | undefined> {}
}

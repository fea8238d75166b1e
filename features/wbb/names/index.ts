// The flow's words and records of its screens. This room imports types alone, so that every room and the sandbox can.
import type { Nested } from "@quarvel/frame/navigation/screens";
import type { PdpInfoItem, Specifications, WbbAddress } from "./records";

export {
  WbbAnalyticsComponentIds,
  WbbAnalyticsImpressionClickEventIds,
  WbbAnalyticsImpressionEventIds,
  WbbAnalyticsPageIds,
  WbbAnalyticsSystemEventIds,
} from "./analyticsIds";
export type {
  PdpInfoData,
  PdpInfoDescription,
  PdpInfoDetails,
  PdpInfoItem,
  PdpInfoListCard,
  PdpInfoWarningCard,
  Specifications,
  SpecificationsCard,
  WbbAddress,
  WbbFullAddress,
} from "./records";
export {
  AttachmentName,
  AttachmentType,
  CartItemType,
  CartState,
  CartType,
  Channel,
  ChannelName,
  CheckoutNavigationSource,
  CheckoutSectionType,
  CoordinateComponentName,
  MissingInfoSuccessToastMsgs,
  MoveToCheckoutLoadingState,
  PriceKind,
  PriceType,
  ReoccurringChargePeriod,
  WBBLegalTypes,
  WbbFlowType,
} from "./values";

export const WbbStackScreenName = {
  /** The flow itself, over the main page. */
  VELORA_BUY_FLOW: "VeloraBuyFlow",
  WBB_HOME: "WbbHome",
  WBB_PDP_INFO: "WbbPdpInfo",
  WBB_SPECIFICATIONS: "WbbSpecifications",
  BOOSTERS_STACK: "WbbBoostersStack",
  WBB_CONFIGURATION: "WbbConfiguration",
  WBB_CHECKOUT: "WbbCheckout",
  WBB_CONFIRMATION: "WbbConfirmation",
} as const;
export type WbbStackScreenName = (typeof WbbStackScreenName)[keyof typeof WbbStackScreenName];

/** Of the questionnaire's own stack. */
export const WbbQuestionerStackScreenName = {
  QUESTION: "WbbQuestion",
  RECOMMENDATIONS: "recommendations",
} as const;

export const GET_WBB_FEED_CACHE_KEY = "wbbFeed";
export const IDM_SEARCH_IDENTITY_KEY = "wbbSearchIdentity";
export const BOOSTER_SERVICE_ACTION_SHEET = "wbbBoosterService";
export const CHECKOUT_TS_AND_CS_ACTION_SHEET = "wbbCheckoutTerms";
/** From this font scale on, rows of the bill and the order stack. */
export const RUDU_FONT_SCALE_THRESHOLD = 1.3;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** Without an address the back end looks for the customer's own. */
    VeloraBuyFlow: { address?: WbbAddress } | ({ address?: WbbAddress } & Nested<WbbStep>) | undefined;
    WbbHome: undefined;
    WbbPdpInfo: { title?: string; pdpInfoData?: PdpInfoItem["data"]; index: number };
    WbbSpecifications: { title?: string; specifications?: Specifications };
    /** With the number of times that it has failed since the customer came to the configuration. */
    WbbBoostersStack: { questionerFailuresCount?: number } | undefined;
    WbbQuestion: { index: number };
    recommendations: { isBoosterRecommended: boolean };
    WbbConfiguration: { userAcceptedRecommendation?: boolean; questionerFailuresCount?: number } | undefined;
    WbbCheckout: undefined;
    WbbConfirmation: undefined;
  }
}

type WbbStep =
  | "WbbHome"
  | "WbbPdpInfo"
  | "WbbSpecifications"
  | "WbbBoostersStack"
  | "WbbConfiguration"
  | "WbbCheckout"
  | "WbbConfirmation";

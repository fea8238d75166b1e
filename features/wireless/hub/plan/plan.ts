import { filterHtmlTags, parseHtmlEntities } from "@quarvel/core/utils/pure";
import type { KindrelSubscriptionType } from "@quarvel/features/benefits/membership";
import type { HubLink, LinkReport } from "@quarvel/features/wireless/hub-parts";
import type { CostDetailsData } from "./costDetails";

/** Both texts come from the content system and may hold HTML. */
export interface PlanFeatureRecord {
  title?: string;
  description?: string;
}

export type PlanFeaturesDictionary = Record<string, PlanFeatureRecord>;

export interface MonthlyAmount {
  currency?: string;
  monthlyAmount?: string | number;
  monthlyAmountText?: string;
}

export interface PlanSummary {
  planName?: string;
  /** `featureRudu` is what a screen reader says before the feature. */
  featureKeys?: { featureKey: string; featureRudu?: string }[];
  planFeaturesDictionary?: PlanFeaturesDictionary;
  /** Stand in place of the dictionary's features. */
  planHighlights?: { title: string }[];
  kindrelDetails?: {
    subscriptionType?: KindrelSubscriptionType;
    planDetailsLabel?: string;
    iconRuduTextTapToGo?: string;
  };
  mounthlyPaymentDetails?: MonthlyAmount;
  planMessage?: string;
}

export interface PlanDetailsData {
  header?: string;
  subHeader?: string;
  featureKeys?: string[];
}

export const RecommendationIconType = { CUSTOMER: "C", KINDREL: "K", APPRECIATION: "A" } as const;

export interface ContextMessageData {
  title?: string;
  text?: string;
  recommendationType?: (typeof RecommendationIconType)[keyof typeof RecommendationIconType];
}

export interface PlanError {
  title?: string;
  message?: string;
}

export interface PlanCardData extends PlanSummary {
  title?: string;
  /** The plan could not be read: the card says so instead. */
  error?: PlanError;
  contextMessage?: ContextMessageData;
  planDetails?: PlanDetailsData;
  costDetails?: CostDetailsData & { error?: PlanError };
  changePlanCTA?: HubLink;
  cancelServiceCTA?: HubLink;
  callServiceCTA?: { title?: string; phoneNumber?: string };
  adb_reporting?: LinkReport;
}

/** Texts from the content system carry line breaks and a closing "<br>". */
export const removeAemHtmlLeftovers = (text: string) => text.replace(/[\r\n]/g, "").replace(/<br>$/, "");

export const cleanContent = (text = "") => parseHtmlEntities(removeAemHtmlLeftovers(text));

/** A feature's title where no HTML is drawn. */
export const plainTitle = (title = "") =>
  filterHtmlTags(removeAemHtmlLeftovers(title).replace(/<br\s*\/?>/gi, " ")).join("");

export const hasDescription = ({ description }: PlanFeatureRecord) =>
  Boolean(description) && description !== "<empty />";

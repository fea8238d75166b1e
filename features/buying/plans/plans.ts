import type { FormResponse, Impression, LinkClick } from "@quarvel/core/analytics";
import type { SelectedStrivo } from "@quarvel/features/buying/choice";
import type { PlanStepParams } from "@quarvel/features/buying/names";
import { createSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";

/** What the back end sends of a plan page's cards, and what these share. */

export interface PlanPrice {
  dollar?: string;
  /** "75.00" */
  monthlyAmount?: string;
  /** "/mo." */
  mo?: string;
  /** The former amount, where there is a discount. */
  strikedAmount?: string;
}

export interface PlanFeature {
  icon?: string;
  title: string;
  description?: string;
}

export interface PlanDiscount {
  icon?: string;
  title?: string;
  discountAmount?: { sign?: string; dollar?: string; amount?: string };
}

export interface PlanAddOn {
  title: string;
  icon?: string;
  description?: string;
  urlToNav?: { label?: string; link?: string };
}

export interface AdditionalPlanData {
  title?: string;
  subTitle?: string;
  displayName?: string;
  description?: string;
  imageSource?: string;
}

/** One plan that the customer can have. */
export interface Plan {
  planDetails?: {
    planName?: string;
    planOfferId: string;
    planProductSku?: string;
    /** Its fact sheet is known by it. */
    billCode?: string;
  };
  /** The classic page's box of the plan. */
  typeButtonLabel: string;
  price?: PlanPrice;
  /** An offer that comes with the plan. */
  promoFlag?: { heading?: string };
  bannerImageUrl?: string;
  planFeatures?: PlanFeature[];
  discounts?: PlanDiscount[];
  /** HTML. */
  discountTerms?: string;
  /** HTML; the classic page shows it. */
  offerDetails?: string;
  /** Where the newer page asks for the same. */
  longLegalPath?: string;
  addons?: { title?: string; items?: PlanAddOn[] };
  additionalPlanData?: AdditionalPlanData;
  /** Said when the plan can't take Strivo; a plan without can. */
  addonsDetails?: { noAddOnLabels?: { title?: string; subTitle?: string } };
}

/** One that can be chosen, and ordered. */
export type PlanToChoose = Plan & Required<Pick<Plan, "planDetails">>;

interface PlanGroupData {
  offerId?: string;
  skuId?: string;
  isLLP?: boolean;
  isMnM?: boolean;
}

export interface PlansOffersCardData {
  title?: string;
  description?: string;
  plans?: Plan[];
  planGroupData?: PlanGroupData;
  labels?: { seeDiscountsLabel?: string; seeOfferDetailsLabel?: string; discountsTitle?: string };
}

export interface PlansOffersCardAnalytics {
  planSelectLinkClick?: LinkClick;
  seeDiscountsLinkClick?: LinkClick;
}

export interface PlanPriceCardData {
  labels?: {
    continueLabel?: string;
    /** Beside the amount that is due today. */
    todayLabel?: string;
    goToCartLabel?: string;
    /** Said when no plan is chosen yet. */
    missingPlanTitle?: string;
  };
  /** The line can have accessories and protection. */
  isAddOnsElligible?: boolean;
}

export interface PlanPriceCardAnalytics {
  addToCartFormEvent?: { data?: FormResponse };
  pageGroupAnalytics?: { impressionClick?: Impression };
}

export interface PlanPriceCardProps {
  data?: PlanPriceCardData;
  analytics?: PlanPriceCardAnalytics;
}

export interface SelectedPlan {
  planName?: string;
  price?: PlanPrice;
  planOfferId: string;
  planProductSku?: string;
  addonsDetails?: Plan["addonsDetails"];
}

export interface PlanPageState extends PlanStepParams {
  selectedPlan?: Partial<SelectedPlan>;
  planGroupData?: PlanGroupData;
  selectedStrivo?: SelectedStrivo;
  /** By which the cart knows Strivo, wanted or not. */
  strivoSku?: string;
}

export const toSelectedPlan = ({ planDetails, price, addonsDetails }: PlanToChoose): SelectedPlan => ({
  planName: planDetails.planName,
  planOfferId: planDetails.planOfferId,
  planProductSku: planDetails.planProductSku,
  price,
  addonsDetails,
});

/** Nothing before the customer has chosen: a page opens with an empty record. */
export const selectPlan = createSkeletonSelector<SelectedPlan | undefined>(({ selectedPlan }) =>
  selectedPlan?.planOfferId ? selectedPlan : undefined,
);

/** A plan that can't take Strivo leaves it out, although it was wanted with another one. */
export const selectStrivo = createSkeletonSelector<SelectedStrivo | undefined>(
  ({ selectedPlan, selectedStrivo }) => (canHaveStrivo(selectedPlan) ? selectedStrivo : undefined),
);

export const canHaveStrivo = (plan: Pick<Plan, "addonsDetails"> | undefined): boolean =>
  !plan?.addonsDetails?.noAddOnLabels;

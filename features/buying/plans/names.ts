/*
 * Gathers the ids by which the plan pages' cards, skeletons and test elements are found. The newer
 * page's card map takes three of its ids from the older map, so a change there reaches both pages.
 * One list of element names feeds both test id maps, which keeps their keys alike.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { PlansNativeCards } from "@quarvel/features/buying/names";

/** The newer plan page's cards. Price, Strivo and fact sheet have the older cards' names. */
export const WirelessPlansFSCards = {
  WIRELESS_PLAN_FS_HEADER_CARD: "WIRELESS_PLAN_FS_HEADER_CARD",
  WIRELESS_PLAN_FS_PLANS_OFFERS_CARD: "WIRELESS_PLAN_FS_PLANS_OFFERS_CARD",
  WIRELESS_PLAN_FACT_SHEET_CARD: PlansNativeCards.WIRELESS_PLAN_FACT_SHEET_CARD,
  WIRELESS_PLAN_CONF_STRIVO_CARD: PlansNativeCards.WIRELESS_PLAN_CONF_STRIVO_CARD,
  WIRELESS_PLAN_FS_HELP_CARD: "WIRELESS_PLAN_FS_HELP_CARD",
  WIRELESS_PLAN_CONF_PRICE_CARD: PlansNativeCards.WIRELESS_PLAN_CONF_PRICE_CARD,
} as const;

export const planSfsId = "plan";
export const classicSkeletonId = "wirelessPlanConfiguration";
export const fullScreenSkeletonId = "wireless-plan-fs-skeleton";

const elements = [
  "priceCard",
  "priceCardContinueBtn",
  "priceCardMonthlyPrice",
  "priceCardTodayPrice",
  "planPercentageView",
  "wirelessPlan",
  "discountsModalBtn",
  "planSelectionNoColor",
  "longLegalModal",
  "planBoxesContainer",
  "wirelessPlanDiscountLegalModal",
  "planServiceFactSheetContainer",
  "planDiscountTerms",
  "discountsModalIcon",
] as const;

/**
 * Both maps come from the same list, so an element added there is known on either page, and
 * `PlanTestIds` grows with it.
 */
export const wirelessPlanConfTestIds = createIdsMap(elements, "WirelessPlanConf");
export const wirelessPlanFSTestIds = createIdsMap(elements, "WirelessPlanFS");
export type PlanTestIds = typeof wirelessPlanFSTestIds;

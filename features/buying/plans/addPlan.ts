import { appConfig, QUERY_API_ROUTES } from "@quarvel/core/config";
import type { SelectedStrivo } from "@quarvel/features/buying/choice";
import { type CartOutcome, putOnLine } from "@quarvel/features/buying/to-cart";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { formatPrice } from "@quarvel/ui/library/price-summary";
import type { PlanPageState, PlanPrice, SelectedPlan } from "./plans";

const { baseUrl, addToCart } = QUERY_API_ROUTES.WIRELESS_PLAN_CONFIGURATION;

export interface AddPlanRequest {
  groupOfferId?: string;
  groupSkuId?: string;
  isLLP?: boolean;
  isMnM?: boolean;
  losgId?: string;
  planGroupId?: string;
  planOfferId?: string;
  planProductSku?: string;
  isByod?: boolean;
  isNonWirelessUser?: boolean;
  /** Strivo, if it is wanted. */
  addOnSkuId?: string;
  addOnOfferId?: string;
}

export interface AddPlanAnswer {
  /** The site's page that goes on with the purchase. Without it nothing was added. */
  handOff?: string;
}

export function addPlanRequestOf(page: PlanPageState, strivo?: SelectedStrivo): AddPlanRequest {
  const { selectedPlan, planGroupData } = page;
  return {
    groupOfferId: planGroupData?.offerId,
    groupSkuId: planGroupData?.skuId,
    isLLP: planGroupData?.isLLP,
    isMnM: planGroupData?.isMnM,
    losgId: page.losgID,
    planGroupId: page.planGroupId,
    planOfferId: selectedPlan?.planOfferId,
    planProductSku: selectedPlan?.planProductSku,
    isByod: page.isByod,
    isNonWirelessUser: page.isNonWirelessUser,
    ...(strivo && { addOnSkuId: strivo.addOnSkuId, addOnOfferId: strivo.addOnOfferId }),
  };
}

/**
 * Puts the plan on its line, and answers with the hand-off. Of a plan that only the cart shows that is empty: there it
 * is the one that was sent if Strivo, too, lies there only if it is wanted. An earlier press may have added both.
 */
export function addPlanItemToCart(
  body: AddPlanRequest,
  strivoSku = body.addOnSkuId ?? "",
): Promise<CartOutcome<string>> {
  const { planProductSku = "", addOnSkuId } = body;
  return putOnLine({
    losgId: body.losgId,
    path: `${baseUrl}/${addToCart}`,
    body,
    read: (answer: AddPlanAnswer | undefined): CartOutcome<string> =>
      answer?.handOff ? { kind: "added", added: answer.handOff } : { kind: "unknown", reason: "no hand-off" },
    find: (skuIds) =>
      skuIds.includes(planProductSku) && skuIds.includes(strivoSku) === !!addOnSkuId ? "" : undefined,
  });
}

/** Where the site goes on with the purchase. */
export const handOffUrl = (handOff: string, ppo?: string): string =>
  addPPODeeplinkParamUrl(appConfig.brenlowBaseUrl + handOff, ppo);

export function calculateMonthlyPrice(base = 0, planPrice?: PlanPrice, addOnAmount = 0) {
  const calculatedMonthlyPrice = base + (Number(planPrice?.monthlyAmount) || 0) + addOnAmount;
  return { calculatedMonthlyPrice, calculatedMonthlyFormattedPrice: formatPrice(calculatedMonthlyPrice) };
}

/** What was added, as analytics report it. */
export function createAnalyticItemsObject(plan: SelectedPlan | undefined, strivo?: Partial<SelectedStrivo>) {
  const planItem = {
    itemCategory: "Plan",
    itemQty: "1",
    itemSku: plan?.planProductSku,
    itemName: plan?.planName,
    itemProductId: plan?.planOfferId,
    itemRecurringPrice: plan?.price?.monthlyAmount,
  };
  if (!strivo?.addOnSkuId || !strivo.addOnOfferId || !strivo.monthlyPrice) return { items: [planItem] };
  const strivoItem = {
    itemCategory: "AddOns",
    itemQty: "1",
    itemSku: strivo.addOnSkuId,
    itemName: "Quarvel Strivo",
    itemProductId: strivo.addOnOfferId,
    itemRecurringPrice: strivo.monthlyPrice,
  };
  return { items: [planItem, strivoItem] };
}

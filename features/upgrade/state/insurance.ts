/*
 * Reads a phone's protection plans from the upgrade payload, which has either a tiered or a legacy
 * form, and gives callers one view of both. getInsuranceData puts the plans under common keys.
 * Price, name and order data are then read from a single plan, after a check of which generation
 * it is.
 */
import { logger } from "@quarvel/core/logger";
import type {
  DeviceUpgradePayload,
  LegacyInsurancePlan,
  TieredInsurancePlan,
  TieredInsuranceProduct,
} from "./payload";
import { isInsuranceTiered } from "./payloadChecks";

/** How a phone can be protected, or not. */
export const InsuranceType = {
  guardovaFor1: "guardovaFor1",
  guardovaFor4: "guardovaFor4",
  mobileInsurance: "mobileInsurance",
  noThanks: "noThanks",
  noSelection: "noSelection",
} as const;
export type InsuranceType = (typeof InsuranceType)[keyof typeof InsuranceType];

export const InsuranceTieredType = {
  TIERED_GUARDOVA_FOR_1: "MPP",
  TIERED_GUARDOVA_FOR_4: "MDPP",
  TIERED_MOBILE_INSURANCE: "MI",
} as const;
export type InsuranceTieredType = (typeof InsuranceTieredType)[keyof typeof InsuranceTieredType];

export type InsurancePlan = TieredInsuranceProduct | LegacyInsurancePlan;

/** The plans that a phone can have, of either generation. */
type InsuranceData = Partial<Record<InsuranceType, InsurancePlan>>;

/**
 * The presence of the key alone decides, so a legacy plan must not carry insuranceType, not even
 * as undefined.
 */
export const isInsuranceTieredProduct = (plan: InsurancePlan): plan is TieredInsuranceProduct =>
  "insuranceType" in plan;

const isInsuranceTieredType = (type: string): type is InsuranceTieredType =>
  Object.values<string>(InsuranceTieredType).includes(type);

export function getInsuranceTieredBySkuId(
  sku: string,
  { content }: DeviceUpgradePayload,
): Partial<Record<InsuranceTieredType, TieredInsurancePlan>> {
  const { devices, insurances = {} } = content.wireless;
  // Takes the first phone that has the SKU. An unknown SKU leaves no variant, so every plan is
  // skipped and the result is empty.
  const variant = Object.values(devices).find(({ variants }) => variants?.[sku])?.variants?.[sku];
  const plans: Partial<Record<InsuranceTieredType, TieredInsurancePlan>> = {};
  for (const [key, plan] of Object.entries(insurances)) {
    if (!variant?.applicableInsurances?.includes(key)) continue;
    const type = plan.product.insuranceType;
    // Of two applicable plans of one type the later one stays. A type outside the three known ones
    // is logged and left out, without stopping the rest.
    if (isInsuranceTieredType(type)) plans[type] = plan;
    else logger.error(`skuId:${sku} - Invalid tiered insurance type: ${type}`);
  }
  return plans;
}

export function getInsuranceData(sku: string, payload: DeviceUpgradePayload): InsuranceData {
  // The SKU plays no part for legacy plans. The copy keeps added or removed keys out of the
  // payload, and missing plans give an empty object.
  if (!isInsuranceTiered(payload)) return { ...payload.content.wireless.insurance };
  const { MPP, MDPP, MI } = getInsuranceTieredBySkuId(sku, payload);
  // All three keys are present even where a plan is missing, so callers have to test the values
  // and not the keys.
  return { guardovaFor1: MPP?.product, guardovaFor4: MDPP?.product, mobileInsurance: MI?.product };
}

/** A month, in dollars. */
export function getInsurancePrice(plan: InsurancePlan | undefined): number {
  const price = plan && (isInsuranceTieredProduct(plan) ? plan.price.mrc : plan.monthlyPrice);
  // Zero also stands for a missing plan or a price that is not a number.
  return typeof price === "number" ? price : 0;
}

export const getInsuranceName = (plan: InsurancePlan): string =>
  isInsuranceTieredProduct(plan) ? plan.displayName : plan.itemName;

/** A plan as an order takes it. One without a price, an id or a SKU cannot be ordered. */
export function orderedInsurance(plan: InsurancePlan | undefined) {
  const price = getInsurancePrice(plan);
  const offerId = plan && (isInsuranceTieredProduct(plan) ? plan.productId : plan.offerId);
  // A price of 0 counts as none, so a plan that costs nothing gives undefined as well.
  return plan?.skuId && offerId && price ? { skuId: plan.skuId, offerId, price } : undefined;
}

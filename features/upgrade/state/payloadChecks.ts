import { checker, eachOf, listOf, number, optional, record, text } from "@quarvel/core/checks";
import { type FeatureFlagKey, featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { validateTradeInLabels } from "@quarvel/features/trade-in/offers";
import type { DeviceSelectionData } from "./lines";
import type {
  DeviceUpgradePayload,
  InsuranceLabels,
  LegacyInsurancePlans,
  SentUpgradeDetails,
  TieredInsurancePlans,
} from "./payload";

const device = record({
  productKey: text,
  manufacturer: text,
  model: text,
  variants: optional(eachOf(record({ price: optional(listOf(record({ type: text }))) }))),
});

const legacyPlan = record({
  itemName: text,
  monthlyPrice: number,
  offerId: text,
  skuId: text,
  legalInfo: record({
    additionalInfo: text,
    deductibles: text,
    moreInfo: text,
    plainDetails: text,
    restored: text,
  }),
});

const tieredPlan = record({
  product: record({
    insuranceType: text,
    displayName: text,
    productId: text,
    skuId: text,
    price: record({}),
  }),
});

/** Details of one more phone come without the words and terms that are there already. */
export const readDeviceUpgradePayload = checker<SentUpgradeDetails>(
  "DeviceUpgradePayload",
  record({
    labels: optional(record({})),
    content: record({
      wireless: record({
        devices: optional(eachOf(device)),
        reference: optional(listOf(record({ productKey: text }))),
      }),
    }),
  }),
);

export const readSelectDeviceDetails = checker<DeviceSelectionData>(
  "SelectDeviceDetailsModel",
  record({ items: listOf(record({ subscriberNumber: text, ban: text })) }),
);

const readInsuranceLabels = checker<InsuranceLabels>(
  "InsuranceLabels",
  record({ guardovaTab: text, basicInsuranceTab: text, noThanks: text, pricingLabel: text }),
);

const readLegacyInsurancePlans = checker<LegacyInsurancePlans>(
  "LegacyInsurancePlans",
  record({ guardovaFor1: legacyPlan, guardovaFor4: legacyPlan, mobileInsurance: optional(legacyPlan) }),
);

const readTieredInsurancePlans = checker<TieredInsurancePlans>("TieredInsurancePlans", eachOf(tieredPlan));

/** The flags by which an answer is judged, as they were when it came. */
export type PayloadFlags = Partial<Record<FeatureFlagKey, boolean>>;

export const payloadFlags = (): PayloadFlags => ({
  SVC_DEVICE_CONFIG_INSURANCE: featureFlagsManager.getFeatureFlag("SVC_DEVICE_CONFIG_INSURANCE"),
  SVC_DEVICE_CONFIG_TRADE_IN: featureFlagsManager.getFeatureFlag("SVC_DEVICE_CONFIG_TRADE_IN"),
});

export const shouldShowInsurance = (flags: PayloadFlags) => !!flags.SVC_DEVICE_CONFIG_INSURANCE;
export const isNewTradeIn = (flags: PayloadFlags) => !!flags.SVC_DEVICE_CONFIG_TRADE_IN;

/** Protection comes in two generations: plans by tier, and the older ones by kind. The flag chooses between them. */
export function isInsuranceTiered({ content }: DeviceUpgradePayload): boolean {
  const { insurances, insurance } = content.wireless;
  if (!insurances || !insurance) return !insurance;
  return featureFlagsManager.getFeatureFlag("SVC_TIERED_INSURANCE");
}

/** Whether protection must not be offered. The rest of the answer is fine without it. */
export function validateInsurance(payload: DeviceUpgradePayload, flags: PayloadFlags): boolean {
  const { labels, content } = payload;
  if (!shouldShowInsurance(flags)) return true;
  try {
    if (isInsuranceTiered(payload)) readTieredInsurancePlans(content.wireless.insurances);
    else {
      readInsuranceLabels(labels.insurance);
      readLegacyInsurancePlans(content.wireless.insurance);
    }
    return false;
  } catch (error) {
    logger.warn("Insurance validation failed: ", error);
    return true;
  }
}

/** Whether a trade-in must not be offered, because its words are not whole. */
export function validateTradeIn({ labels }: DeviceUpgradePayload, flags: PayloadFlags): boolean {
  if (!isNewTradeIn(flags)) return true;
  try {
    validateTradeInLabels(labels.tradeIn);
    return false;
  } catch (error) {
    logger.warn("Trade-in validation failed: ", error);
    return true;
  }
}

import { featureFlagsManager } from "@quarvel/core/flags";
import { DEEP_LINK_PPO, SelectedInstallment } from "@quarvel/features/buying/names";
import {
  getAccessoriesPrice,
  getMonthlyPrice,
  getVariantPriceDetails,
  isDeviceAvailableBySaleStatus,
} from "@quarvel/features/buying/price";
import type { ComingSoon } from "@quarvel/features/device-page";
import type { PriceData } from "@quarvel/features/upgrade/order/hand-off";
import type { UpgradePageContext } from "../pageContext";

export interface PriceSummaryData extends PriceData {
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  /** Variants that are sold out. */
  soldOut?: string[];
  labels?: { continue?: string; today?: string; comingSoon?: ComingSoon };
}

/** In dollars: the phone with protection each month, and what accessories or a payment at once cost today. */
export function totalsOf(page: UpgradePageContext, { variants }: PriceData) {
  const { selectedInstallment, selectedTrevant, selectedTradeIn, selectedInsurance } = page;
  const skuId = page.selectedSku ?? page.defaultSkuId;
  const full = getVariantPriceDetails(variants, skuId, selectedInstallment, selectedTrevant)?.price ?? 0;
  const isMonthly = selectedInstallment === SelectedInstallment.MONTHLY;
  const protection = selectedInsurance?.price ?? 0;
  const accessories = getAccessoriesPrice(page.selectedAccessory?.selectedAccessories) ?? 0;
  // A reward card lowers no price.
  const credit = { tradeInPrice: selectedTradeIn?.totalDiscount };
  const monthly = isMonthly ? getMonthlyPrice(variants, skuId, credit, selectedTrevant, undefined) : 0;
  return {
    monthlyPrice: monthly + protection,
    formerMonthlyPrice: (isMonthly ? full : 0) + protection,
    todayPrice: (isMonthly ? 0 : full) + accessories,
  };
}

/** What keeps a customer from going on. */
export type Obstacle = "noPrice" | "notOnSale" | "soldOut" | "openAccessories";

export function obstacleOf(
  page: UpgradePageContext,
  { variants, saleStatus, soldOut = [] }: PriceSummaryData,
  deepLinkAction: string | undefined,
): Obstacle | undefined {
  const skuId = page.selectedSku ?? "";
  if (!page.ban || !page.subscriber || !variants?.[skuId]) return "noPrice";
  const isFiltered = featureFlagsManager.getFeatureFlag("SVC_ENABLE_FILTER_UPGRADE_DEVICE_SALE_STATUS");
  if (isFiltered && !isDeviceAvailableBySaleStatus(deepLinkAction === DEEP_LINK_PPO, saleStatus))
    return "notOnSale";
  if (soldOut.includes(skuId)) return "soldOut";
  // The order takes them as they stand.
  return page.selectedAccessory?.isValid === false ? "openAccessories" : undefined;
}

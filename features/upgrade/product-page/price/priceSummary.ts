/*
 * Finds what keeps the order from going on, if anything does. `obstacleOf` weighs the page's
 * shared state against the card's data and returns the first obstacle in a fixed order, so a
 * customer hears of one at a time.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { extrasOf } from "@quarvel/features/buying/choice";
import { DEEP_LINK_PPO } from "@quarvel/features/buying/names";
import type { ComingSoon } from "@quarvel/features/buying/obstacles";
import { isDeviceAvailableBySaleStatus } from "@quarvel/features/buying/price";
import { getVariantPrice, type PriceData } from "@quarvel/features/upgrade/order/hand-off";
import type { UpgradePageContext } from "../pageContext";

export interface PriceSummaryData extends PriceData {
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  /** Variants that are sold out. */
  soldOut?: string[];
  labels?: { continueLabel?: string; todayLabel?: string; comingSoon?: ComingSoon };
}

/** What keeps a customer from going on. */
export type Obstacle = "notLoaded" | "noPrice" | "notOnSale" | "soldOut" | "openAccessories";

/**
 * The card's own sale status wins; the page's stands in only where the card gives none.
 */
export function obstacleOf(
  page: UpgradePageContext,
  { variants, saleStatus = page.saleStatus, soldOut = [] }: PriceSummaryData,
  deepLinkAction: string | undefined,
): Obstacle | undefined {
  // A default SKU is not enough here: until `selectedSku` is set, the answer is "notLoaded".
  if (!page.ban || !page.subscriber || !page.selectedSku) return "notLoaded";
  // A price of 0 counts as a price.
  if (getVariantPrice(page, { variants })?.price === undefined) return "noPrice";
  const isFiltered = featureFlagsManager.getFeatureFlag("SVC_ENABLE_FILTER_UPGRADE_DEVICE_SALE_STATUS");
  // With the flag off, the sale status is not looked at and the check for sold-out variants comes
  // next.
  if (isFiltered && !isDeviceAvailableBySaleStatus(deepLinkAction === DEEP_LINK_PPO, saleStatus))
    return "notOnSale";
  // Comes before the accessories, so a sold-out phone with an invalid accessory gives "soldOut".
  // An accessory holds the order up only where `isValid` is exactly `false`; a missing one does
  // not.
  if (soldOut.includes(page.selectedSku ?? "")) return "soldOut";
  // The order takes them as they stand.
  return extrasOf(page).selectedAccessory?.isValid === false ? "openAccessories" : undefined;
}

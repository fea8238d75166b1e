import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { createIdsMap, getGeneratedTestID, toDollars } from "@quarvel/core/utils/pure";
import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";

/** A way to protect the phone, or to decline it: that one has no price. */
export interface ProtectionOption {
  productId?: string;
  skuId?: string;
  offerId?: string;
  title?: string;
  description?: string;
  /** "$14.00" */
  priceFormatted?: string;
  longPerMonth?: string;
  /** The line has it already, or its purchase in the cart. */
  isCurrent?: boolean;
}

/** One explanation. The phone's price takes the place of "[[devicePrice]]" in its HTML. */
export interface ProtectionTooltip {
  heading?: string;
  content?: string;
}

export interface ProtectionCardData {
  title?: string;
  description?: string;
  /** Words of which those in "[[…]]" open the details. */
  extraInfo?: string;
  insurances?: ProtectionOption[];
  details?: {
    linkLabel?: string;
    title?: string;
    subtitle?: string;
    tooltips?: ProtectionTooltip[];
    deductibleLabel?: string;
    deductibleTitle?: string;
    /** HTML: what the customer pays for each claim. */
    deductible?: string;
    continueLabel?: string;
  };
  fullRetailPrice?: string;
}

export interface ProtectionCardAnalytics {
  selectLinkClick?: LinkClick;
  detailsPageLoad?: PageLoad;
}

/** What the order and the price read of an option. */
export function orderedAs({ productId, skuId, offerId = productId, priceFormatted }: ProtectionOption) {
  const [amount] = /\d[\d,]*(\.\d+)?/.exec(priceFormatted ?? "") ?? [];
  return { skuId, offerId, price: toDollars(amount) };
}

/** Nothing is ordered without a SKU, or at a price that nobody has seen. */
export function isOrderable(option: ProtectionOption): boolean {
  const { skuId, offerId, price } = orderedAs(option);
  return offerId === NO_THANKS_OPTION || (!!skuId && !!offerId && price !== undefined);
}

const DEVICE_PRICE_PLACEHOLDER = "[[devicePrice]]";

/** By title, and the way to decline comes last. */
export function insurancesCompareFunction(a: ProtectionOption, b: ProtectionOption): number {
  if (a.productId === NO_THANKS_OPTION) return 1;
  if (b.productId === NO_THANKS_OPTION) return -1;
  return (a.title ?? "").localeCompare(b.title ?? "");
}

export const withDevicePrice = (content = "", fullRetailPrice = ""): string =>
  content.replace(DEVICE_PRICE_PLACEHOLDER, () => fullRetailPrice);

export const InsurancesActionSheetIds = {
  INSURANCE_CONTENT_MODAL: "INSURANCE_CONTENT_MODAL",
  DEDUCTIBLE_SCREEN: "DEDUCTIBLE_SCREEN",
} as const;

export const insurancesScreenWrapperId = getGeneratedTestID(
  "insurancesScreenWrapperId",
  "Insurances",
  "View",
);
export const insuranceButtonTestId = (name = "itemName", suffix = "") =>
  getGeneratedTestID(name, "Insurances", suffix);
export const insuranceDetailsTestIds = createIdsMap(
  ["title", "header", "description", "actionSheetView", "continueButton"],
  "InsuranceDetailsScreen",
);

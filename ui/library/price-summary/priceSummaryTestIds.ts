/*
 * Builds the test ids that the price card and the template put on their parts.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const nativePdpPriceSummaryTestIds = createIdsMap(
  ["wrapper", "price", "label", "taxesLabel", "button"],
  "NativePdpPriceSummaryCard",
);

export const priceSummaryCardTestIds = createIdsMap(
  ["CtaSummaryCard", "CtaSummaryCardContinueButton"],
  "PriceSummaryCard",
);

export { requireBroadbandDefaultRouterAsset } from "./assets";
export {
  BroadbandAddonsServiceAddressCard,
  type BroadbandAddonsServiceAddressCardProps,
} from "./BroadbandAddonsServiceAddressCard";
export { BroadbandAddonsInstallationCard } from "./installation/BroadbandAddonsInstallationCard";
export {
  BroadbandAddonsInstallationCardFs,
  fiberAddOnsTechInstallImageContainerTestId,
  PAGE_FS_NON_FIRST_CARD_TOP_MARGIN,
  PAGE_FS_SKELETON_TOP_MARGIN,
} from "./installation/BroadbandAddonsInstallationCardFs";
export { getSelfInstallImageUrl, getTechInstallImageUrl } from "./installation/illustrations";
export type { BroadbandAddonsInstallationCardProps } from "./installation/useBroadbandAddonsInstallationCardLogic";
export { BroadbandCostSummary } from "./prices/BroadbandCostSummary";
export {
  BroadbandCartCostSummaryDiscountsView,
  CostSummaryDiscountsLargeFontScale,
  ExpandedOneTimePriceSummaryView,
} from "./prices/classicPrices";
export {
  BroadbandCartCostSummaryDiscountsViewFS,
  CostSummaryDiscountsLargeFontScaleFS,
  ExpandedOneTimePriceSummaryViewFS,
} from "./prices/newerPrices";
export { PriceRow, PriceRowFS } from "./prices/PriceRow";
export type { ExpandedCostSummary, OneTimePriceSummary, PriceLine } from "./prices/records";

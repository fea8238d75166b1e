export { formatPrice } from "./formatPrice";
export {
  MAIN_CONTAINER_MARGIN_BOTTOM,
  MAIN_CONTAINER_MARGIN_TOP,
  PriceSummaryCard,
  type PriceSummaryCardProps,
  PriceSummaryTemplate,
  type PriceSummaryTemplateProps,
} from "./PriceSummary";
export { nativePdpPriceSummaryTestIds, priceSummaryCardTestIds } from "./priceSummaryTestIds";
export {
  BOTTOM_BORDER_TEST_ID,
  DEFAULT_SCROLL_EVENT_THROTTLE,
  SCROLL_VIEW_TEST_ID,
  ScrollWithBordersLines,
  type ScrollWithBordersLinesProps,
  TOP_BORDER_TEST_ID,
} from "./ScrollWithBordersLines";

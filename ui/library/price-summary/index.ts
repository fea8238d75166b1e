export { formatPrice } from "./formatPrice";
export {
  MAIN_CONTAINER_MARGIN_BOTTOM,
  MAIN_CONTAINER_MARGIN_TOP,
  PriceSummaryCard,
  PriceSummaryTemplate,
} from "./PriceSummary";
export { nativePdpPriceSummaryTestIds, priceSummaryCardTestIds } from "./priceSummaryTestIds";
export {
  BOTTOM_BORDER_TEST_ID,
  DEFAULT_SCROLL_EVENT_THROTTLE,
  SCROLL_VIEW_TEST_ID,
  ScrollWithBordersLines,
  TOP_BORDER_TEST_ID,
} from "./ScrollWithBordersLines";

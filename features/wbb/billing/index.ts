export { BillingSummary } from "./BillingSummary";
export {
  type AutopayAnswer,
  getAutopaySavings,
  getPriceToday,
  handleBillingPrices,
  summaryOfCart,
} from "./priceTexts";

export { BillingSummary } from "./BillingSummary";
export { type AutopayAnswer, handleBillingPrices, summaryOfCart } from "./priceTexts";

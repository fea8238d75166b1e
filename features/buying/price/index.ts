export {
  getAccessoriesPrice,
  getAllLabels,
  getMonthlyPriceText,
  getMonthlyPriceWithAddOns,
  getOnetimePrice,
  getTodayPrice,
  isFree,
  isFreeWithAddOns,
  isProtected,
  type PriceLabels,
} from "./addOnPrices";
export { contractOf } from "./contract";
export { usePagePrices, usePaymentAsOffered, useSharePrices } from "./pagePrices";
export { creditedPriceOf, listedPriceOf, type Payment, paymentFor } from "./payment";
export { isContinueButtonEnabled, isDeviceAvailableBySaleStatus } from "./saleStatus";
export { ShortLegalPriceParams, termPricesOf } from "./termPrices";
export { getMonthlyDiscountedPrice, getPrice } from "./tradeInPrices";
export {
  getMonthlyPrice,
  getMonthlyTradeInDiscount,
  getPhonePrices,
  getPortInDiscount,
  getVariantPriceDetails,
  type PhonePrices,
  type PortInOffer,
  type PriceRecord,
  type Variant,
  type Variants,
} from "./variantPrices";

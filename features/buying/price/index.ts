export {
  getAccessoriesPrice,
  getAllLabels,
  getMonthlyPriceText,
  getMonthlyPriceWithAddOns,
  getOnetimePrice,
  getTodayPrice,
  isFree,
  isProtected,
  type PriceLabels,
} from "./addOnPrices";
export { isContinueButtonEnabled, isDeviceAvailableBySaleStatus } from "./saleStatus";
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

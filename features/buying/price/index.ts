export {
  getAccessoriesPrice,
  getAllLabels,
  getMonthlyPriceText,
  getMonthlyPriceWithAddOns,
  getOnetimePrice,
  getTodayPrice,
  isFree,
  type PriceBlockLabels,
  type PriceLabels,
} from "./addOnPrices";
export { isContinueButtonEnabled, isDeviceAvailableBySaleStatus } from "./saleStatus";
export { getMonthlyDiscountedPrice, getPrice } from "./tradeInPrices";
export {
  getMonthlyPrice,
  getMonthlyTradeInDiscount,
  getPortInDiscount,
  getVariantPriceDetails,
  type PortInOffer,
  type PriceRecord,
  type Variant,
  type Variants,
} from "./variantPrices";

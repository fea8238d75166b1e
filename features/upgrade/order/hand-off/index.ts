export type { NativeUpgradePdpContext, PriceData } from "./context";
export { goToWebAndSendAnalytics, navigateToAddOnsAndSendAnalytics } from "./goOn";
export {
  getAccessoriesCartItems,
  getDeviceItem,
  getInsuranceCartItem,
  getTradeInCartItem,
  type UpgradeOrderItem,
} from "./items";
export {
  type ByPayment,
  getVariantObjectLegal,
  getVariantPrice,
  refusalOf,
  submitOrder,
  type UpgradeOrderAnswer,
  type UpgradeOrderRequest,
} from "./order";

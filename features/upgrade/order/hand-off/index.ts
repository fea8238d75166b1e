export type { NativeUpgradePdpContext, PriceData } from "./context";
export { contextOf, goToWebAndSendAnalytics, navigateToAddOnsAndSendAnalytics } from "./goOn";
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
  submitOrder,
  type UpgradeOrderAnswer,
  type UpgradeOrderRequest,
} from "./order";
export { tellNotOrdered } from "./tellNotOrdered";
export { totalsOf } from "./totals";

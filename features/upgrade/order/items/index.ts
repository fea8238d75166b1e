export {
  getItemsArrayChooseNewDevice,
  type NewDeviceChoice,
  type UpgradeAnalyticsItem,
  UpgradeDeviceItemType,
} from "./analyticsItems";
export { openNativeWebView } from "./openNativeWebView";
export {
  analyticAddToCartPageUrl,
  analyticUpgradePageUrl,
  deviceUpgrade,
  getFriendlyName,
  getUrl,
  pageLoad,
  sendAnalytics,
} from "./pages";
export {
  analyticUpgradeEventCode,
  type NewDeviceReport,
  sendAnalyticForTheCurrentDeviceNextButton,
  sendAnalyticForTheNewDevice,
} from "./reports";

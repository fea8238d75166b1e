export { getItemsArrayChooseNewDevice } from "./analyticsItems";
export { openNativeWebView } from "./openNativeWebView";
export { pageLoad, useUpgradeWindow, windowLoadOf } from "./pages";
export {
  reportLegalLink,
  sendAnalyticForTheCurrentDeviceNextButton,
  sendAnalyticForTheNewDevice,
} from "./reports";

export { getItemsArrayChooseNewDevice } from "./analyticsItems";
export { openNativeWebView } from "./openNativeWebView";
export { pageLoad, sendAnalytics } from "./pages";
export { sendAnalyticForTheCurrentDeviceNextButton, sendAnalyticForTheNewDevice } from "./reports";

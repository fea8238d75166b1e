export { AppBrowser } from "./AppBrowser";
export { abTestWebViewLoader, pageLoadAbTestWebViewLoader } from "./abTestWebViewLoader";
export { createNavigationThrottle } from "./createNavigationThrottle";
export { fetchWithTimeout } from "./fetchWithTimeout";
export { InAppBrowserOptionsBuilder } from "./inAppBrowserOptions";
export { openOnSite, type WayToSite } from "./openOnSite";
export { getWebViewLoader, WebViewLoader } from "./WebViewLoader";
export { WEB_VIEW_AUTH_NATIVE_URL, WebViewAuthModule } from "./webViewAuthModule";

export {
  forgetWebViewRequest,
  WEB_VIEW_SCREEN_NAME,
  type WebViewRequest,
  webNavigation,
  webViewRequestOf,
} from "./webNavigation";

export type {
  WebViewError,
  WebViewHandle,
  WebViewMessage,
  WebViewNavigation,
  WebViewProps,
  WebViewRequest,
  WebViewSource,
} from "./types";
export { WebView } from "./WebView";

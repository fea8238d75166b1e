import type { StyleProp, ViewStyle } from "react-native";

export type WebViewSource =
  { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewRequest {
  url: string;
  /** False for a frame inside the page. */
  isTopFrame: boolean;
  /** Whether a click of the customer asked for it. */
  isClick: boolean;
  /** Whether the view is loading already when it asks. */
  loading: boolean;
  /** The page that asks; absent for the source itself. */
  mainDocumentUrl?: string;
}

export interface WebViewMessage {
  data: string;
  /** The page that sent it. */
  url: string;
}

export interface WebViewError {
  /** The page that did not come. On iPhones the one that is still in sight, and empty without one. */
  url: string;
  code: number;
  description: string;
}

export interface WebViewProps {
  source: WebViewSource;
  /** Runs in every page once it has loaded. */
  injectedJavaScript?: string;
  /** Asked before each load; answer false to stop it. */
  onShouldStartLoad?(request: WebViewRequest): boolean;
  /** What a page sends with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?(message: WebViewMessage): void;
  /** Where the view is. On iPhones it may still be on the way there. */
  onNavigation?(navigation: WebViewNavigation): void;
  onLoadStart?(navigation: WebViewNavigation): void;
  /** A load has ended, also one that was refused: the page that is there now, with an empty address for none. */
  onLoadEnd?(navigation: WebViewNavigation): void;
  onError?(error: WebViewError): void;
  onHttpError?(error: { url: string; statusCode: number }): void;
  /** The phone has taken a file out of the view. On Android it may be one of the page's own ("blob:"), which it can't read. */
  onDownload?(url: string): void;
  /** What Android says meanwhile, before the file's name. */
  downloadingMessage?: string;
  /** A page wants to open a window of its own. */
  onNewWindow?(url: string): void;
  /** For what others wrote, such as an e-mail. In a browser it could reach the app's storage, so it runs no scripts. */
  isUntrusted?: boolean;
  /** iPhones: a swipe from the edge goes through the view's own pages. The page around must leave it alone meanwhile. */
  turnsPagesBySwipe?: boolean;
  userAgent?: string;
  /** Lets a desktop browser look inside; never in store builds. */
  isDebuggable?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface WebViewHandle {
  injectJavaScript(script: string): void;
  goBack(): void;
  goForward(): void;
  reload(): void;
}

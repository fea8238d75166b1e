import { type Ref, useImperativeHandle, useRef } from "react";
import { WebView as NativeWebView } from "react-native-webview";
import type { WebViewHandle, WebViewProps } from "./types";

export function WebView({
  source,
  onShouldStartLoad,
  onMessage,
  onNavigation,
  onLoadStart,
  onLoadEnd,
  onError,
  onHttpError,
  onNewWindow,
  isUntrusted = false,
  isDebuggable = false,
  ref,
  ...others
}: WebViewProps & { ref?: Ref<WebViewHandle> }) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView
      {...others}
      ref={view}
      source={source}
      // Every address comes to the filter; otherwise the system would open unknown schemes by itself.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType, mainDocumentURL, loading }) =>
        onShouldStartLoad?.({
          url,
          // Android asks for the page itself alone, and does not say so.
          isTopFrame: isTopFrame ?? true,
          isClick: navigationType === "click",
          loading,
          mainDocumentUrl: mainDocumentURL,
        }) ?? true
      }
      onMessage={onMessage && (({ nativeEvent: { data, url } }) => onMessage({ data, url }))}
      onNavigationStateChange={onNavigation}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(nativeEvent)}
      onError={({ nativeEvent: { url, code, description } }) => onError?.({ url, code, description })}
      onHttpError={({ nativeEvent: { url, statusCode } }) => onHttpError?.({ url, statusCode })}
      setSupportMultipleWindows={Boolean(onNewWindow)}
      onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={isUntrusted}
      webviewDebuggingEnabled={isDebuggable}
    />
  );
}

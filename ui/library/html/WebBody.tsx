import { onBack } from "@quarvel/platform/app-state";
import {
  WebView,
  type WebViewHandle,
  type WebViewRequest,
  type WebViewSource,
} from "@quarvel/platform/web-view";
import { useEffect, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type WebBodyProps = {
  /** A text or an address. */
  webHTML: WebViewSource;
  webBodyStyle?: StyleProp<ViewStyle>;
  webViewStyle?: StyleProp<ViewStyle>;
  /** Whether a page may load what it asks for. */
  handleNavigation?: (request: WebViewRequest) => boolean;
  showsHorizontalScrollIndicator?: boolean;
};

/** A web page inside a screen. As long as it shows, Android's back button goes back in the page. */
export function WebBody({
  webHTML,
  webBodyStyle,
  webViewStyle,
  handleNavigation,
  showsHorizontalScrollIndicator,
}: WebBodyProps) {
  const webView = useRef<WebViewHandle>(null);
  useEffect(
    () =>
      onBack(() => {
        webView.current?.goBack();
        return true;
      }),
    [],
  );
  return (
    <View style={webBodyStyle}>
      <WebView
        ref={webView}
        source={webHTML}
        style={webViewStyle}
        showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
        onShouldStartLoad={(request) => !handleNavigation || !request.loading || handleNavigation(request)}
      />
    </View>
  );
}

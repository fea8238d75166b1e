import { isAndroid, osVersion } from "@quarvel/platform/device";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { WebView, type WebViewProps, type WebViewSource } from "@quarvel/platform/web-view";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { webViewTestId } from "./browserLayout";
import { ForeignHostBar } from "./ForeignHostBar";
import { LoadFailure } from "./LoadFailure";
import type { usePageWindow } from "./usePageWindow";

/** What the browser's page and the window over it have in common. */
export type OpenPage = Omit<
  ReturnType<typeof usePageWindow>,
  "open" | "close" | "address" | "setWebViewLink"
>;

/** Up to Android 9 the keyboard covers a page's lower fields. */
const isCoveredByKeyboard = isAndroid && Number.parseInt(osVersion(), 10) < 10;
const Surroundings = isCoveredByKeyboard ? KeyboardAvoider : View;

interface PageViewProps extends Omit<WebViewProps, "source"> {
  page: OpenPage;
  address: string | undefined;
  /** Nothing is drawn without one. */
  source: WebViewSource | undefined;
  /** It lies under a window, where nobody reads it. */
  isCovered?: boolean;
}

/** A web view with whose page it shows, and that it loads or has failed. */
export function PageView({ page, address, source, isCovered = false, ...events }: PageViewProps) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return (
    <View aria-hidden={isCovered} style={[StyleSheet.absoluteFill, { backgroundColor }]}>
      <ForeignHostBar url={page.shown.namedUrl || address} />
      {/* Nobody knows on which pages a card number or a password is typed. */}
      <HiddenFromReplay style={styles.page}>
        {source && (
          <Surroundings style={styles.page}>
            <WebView
              {...events}
              // A document has no address whose change would open it anew.
              key={page.tries}
              ref={page.webView}
              onError={({ url, code }) => page.stop(url, code)}
              onHttpError={({ url, statusCode }) => page.fail(url, statusCode)}
              onLoadEnd={page.onLoadEnd}
              source={source}
              style={styles.page}
              testID={webViewTestId}
              turnsPagesBySwipe={page.shown.canGoBack}
            />
          </Surroundings>
        )}
        {page.isLoading && (!source || "uri" in source) && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred]}>
            <LoadingIndicator />
          </View>
        )}
        {page.hasFailed && <LoadFailure onRetry={page.retry} isTrying={page.shown.state === "reloading"} />}
      </HiddenFromReplay>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
});

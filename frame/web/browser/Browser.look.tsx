/*
 * Sets the parts that surround a web page on one sheet, with no page and no browser state behind
 * them. Their props are fixed and their handlers do nothing; only the store and the safe area come
 * from providers.
 */
import { store } from "@quarvel/core/store";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { ForeignHostBar } from "./ForeignHostBar";
import { InAppBrowserNavbar } from "./InAppBrowserNavbar";
import { LoadFailure } from "./LoadFailure";
import { WebViewLoader } from "./WebViewLoader";
import { WebviewCloseButton } from "./WebviewCloseButton";
import { WebviewFloatingNavbar } from "./WebviewFloatingNavbar";

/**
 * SafeAreaProvider draws no children until it knows its insets; with these given it draws at once,
 * and the same on any device.
 */
const STILL = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const press = () => {};
/**
 * The two floating bars use opposite values, so each of their three buttons is seen once enabled
 * and once disabled.
 */
const button = (isEnabled: boolean) => ({ onPress: press, isEnabled });
const navigation = { goBack: press, goForward: press };

/** What stands around a page: both looks of the bars, the loader and the failure. */
export default function BrowserSheet() {
  // The close button is drawn on this colour to show it as it looks on the ribbon.
  const fixedBrandBlue = useColors("fixedBrandBlue");
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={STILL}>
        <View style={styles.sheet}>
          <View style={styles.floating}>
            <WebviewFloatingNavbar
              chatButton={{ ...button(true), hasUnreadMessage: true }}
              backButton={button(true)}
              forwardButton={button(false)}
            />
            <WebviewFloatingNavbar
              chatButton={button(false)}
              backButton={button(false)}
              forwardButton={button(true)}
            />
          </View>
          <View style={[styles.ribbon, { backgroundColor: fixedBrandBlue }]}>
            <WebviewCloseButton onClickCloseButton={press} />
          </View>
          <ForeignHostBar url="https://www.quarvel.example.sign-in-to-your-account.partner.example/" />
          <InAppBrowserNavbar {...navigation} canGoBack canGoForward={false} />
          <View style={styles.page}>
            <LoadFailure onRetry={press} />
          </View>
          <View style={styles.page}>
            <WebViewLoader />
          </View>
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * The page boxes need a height of their own, since LoadFailure is positioned absolutely and gives
 * its parent none.
 */
const styles = StyleSheet.create({
  sheet: { gap: Space.lg, alignItems: "stretch", padding: Space.md },
  floating: { alignItems: "center", gap: Space.md },
  ribbon: { alignItems: "flex-start" },
  page: { height: 320 },
});

import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { isIos } from "@quarvel/platform/device";
import type { ComponentProps } from "react";
import type Animated from "react-native-reanimated";

/** Styles that move the browser's bars. */
export type BarAnimation = ComponentProps<typeof Animated.View>["style"];

/** The title row of the older header, which begins under the status bar. */
export const TITLE_BAR_HEIGHT = 44;
/** The ribbon over the page, until it has been measured. The page takes all the height that is left. */
export const WEBVIEW_RIBBON_HEADER_HEIGHT = isIos ? 113 : 88;
/** How far the navigation bar travels to leave the page, where nothing lies over the page's end. */
export const WEBVIEW_NAV_BAR_MARGIN_BOTTOM = 93;
/** The longest that a link's own loader may cover the page. */
export const CUSTOM_LOADER_TIMEOUT_DURATION = 10_000;

export const webViewTestId = getGeneratedTestID("AppWebView");
export const inAppBrowserTestId = getGeneratedTestID("InAppBrowser");
export const webviewFloatingNavbarTestId = getGeneratedTestID("WebviewFloatingNavbar");
export const webviewChatButtonTestId = getGeneratedTestID("WebviewChatButton");
export const webviewBackButtonTestId = getGeneratedTestID("WebviewBackButton");
export const webviewForwardButtonTestId = getGeneratedTestID("WebviewForwardButton");
export const webviewRibbonHeaderTestId = getGeneratedTestID("WebviewRibbonHeader");

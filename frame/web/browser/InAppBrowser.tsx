import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import type { Navigation } from "@quarvel/core/utils/hooks";
import { ScrollDirection, useBackHandler } from "@quarvel/core/utils/hooks";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { getNativeMessageFromEvent } from "@quarvel/frame/web/messages";
import { webService } from "@quarvel/frame/web/service";
import { WebModules } from "@quarvel/frame/web/types";
import type { WebViewRequest } from "@quarvel/frame/web/web-navigation";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import {
  WebView,
  type WebViewHandle,
  type WebViewMessage,
  type WebViewNavigation,
} from "@quarvel/platform/web-view";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  inAppBrowserTestId,
  TITLE_BAR_HEIGHT,
  WEBVIEW_RIBBON_HEADER_HEIGHT,
  webViewTestId,
} from "./browserLayout";
import { asksForCamera, cameraFieldScript } from "./cameraField";
import { ForeignHostBar } from "./ForeignHostBar";
import { InAppBrowserHeader } from "./InAppBrowserHeader";
import { LoadFailure } from "./LoadFailure";
import { openWindow, shouldStartLoadWithRequest } from "./loadFilter";
import { pageScript } from "./pageScript";
import { useBrowserBars } from "./useBrowserBars";
import { useBrowserPage } from "./useBrowserPage";
import { useCustomLoader } from "./useCustomLoader";
import { useFloatingBarBottom, WebviewNavbar } from "./WebviewNavbar";

const NOWHERE = { canGoBack: false, canGoForward: false };
// Without its query: a hand-off carries its token there.
const openChat = (pageUrl: string) =>
  urlNavigationHandler.navigateToURL({
    urlToNavTo: NativeUrl.VOZIDI,
    pageParams: { referralUrl: withoutQuery(pageUrl) },
  });
const close = () => rootNavigation.goBack();

/** A web page, or a ready document, between the app's header and a small navigation bar. */
export function InAppBrowser({ link: givenLink, html, onClose, isWholeScreen }: WebViewRequest) {
  const colors = useColors();
  const isFocused = useIsFocused();
  const webView = useRef<WebViewHandle>(null);
  const container = useRef<View>(null);
  const page = useBrowserPage(givenLink, isFocused);
  const bars = useBrowserBars();
  const { shown } = page;
  const customLoader = useCustomLoader(page.link, page.state === "loading");
  const isOnRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const barBottom = useFloatingBarBottom();
  const top = usePageTop(isOnRibbon, bars.isHeaderShown);

  const source = useMemo(() => {
    if (page.address) return { uri: page.address };
    return html ? { html } : undefined;
  }, [page.address, html]);

  // Without an address there is no web view any more, nor a page that it could go back to.
  const { canGoBack, canGoForward } = source ? shown : NOWHERE;

  useEffect(() => {
    if (page.address) webLogger.reportWebviewUrl(withoutQuery(page.address));
  }, [page.address]);

  // The page is drawn anew when the customer comes back: at the place they had reached, with no second hand-off.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the focus counts
  useEffect(() => {
    if (!isFocused && page.address && /^https?:/.test(shown.url)) page.load(shown.url);
  }, [isFocused]);

  // The ribbon is drawn by the app's layout, which learns of it from the route.
  const navigation = useNavigation();
  useEffect(() => {
    if (!isOnRibbon || bars.isHeaderShown) return;
    const hide = (isHeaderHidden: boolean) => navigation.setParams({ isHeaderHidden } as never);
    hide(true);
    return () => {
      if (navigation.isFocused()) hide(false);
    };
  }, [isOnRibbon, navigation, bars.isHeaderShown]);

  const tellClosed = useEffectEvent(() => {
    webService.onWebViewClosed(page.link);
    onClose?.();
  });
  useEffect(() => {
    webService.onWebViewOpened();
    return () => tellClosed();
  }, []);

  function move(step: "goBack" | "goForward") {
    page.leaveFailure();
    webView.current?.[step]();
  }

  // The phone's back button goes through the pages first, like a browser's.
  useBackHandler(() => {
    if (!canGoBack) return false;
    move("goBack");
    return true;
  });
  // So does an iPhone's swipe: the web view takes it, and the screen only on the first page. The screens around this
  // one would take it, too, and close the whole flow.
  useLayoutEffect(() => {
    if (!isFocused || !canGoBack) return;
    const setSwipe = (gestureEnabled?: false) => {
      for (let screen: Navigation | undefined = navigation as Navigation; screen; screen = screen.getParent())
        screen.setOptions({ gestureEnabled } as never);
    };
    setSwipe(false);
    return () => setSwipe(undefined);
  }, [navigation, isFocused, canGoBack]);

  function onMessage(event: WebViewMessage) {
    try {
      const message = getNativeMessageFromEvent(event);
      if (!message || asksForCamera(message, event.url)) return;
      const isScroll = message.module === WebModules.WEBVIEW_SCROLL_ANIMATION;
      webService.webViewMessages.receive(message, {
        event,
        isOwnDocument: !page.address,
        webViewContainerRef: container,
        navigateBack: close,
        inject: (script) => webView.current?.injectJavaScript(script),
        optionalHandlers: {
          handleScroll: isScroll ? bars.followScroll : bars.showBars,
          setShowHeaderBorder: bars.setShowHeaderBorder,
          setWebViewLink: page.setWebViewLink,
        },
      });
    } catch (error) {
      webLogger.error(`On message fom WebView parsing failed, Cause : ${getErrorMessage(error)}`);
    }
  }

  const { key } = useRoute();
  const isBlank = !html && !shown.loadedUrl;
  const shownPage = {
    ...page,
    shownUrl: shown.url || page.address,
    // By then the page that the app has opened instead may lie over this one.
    close: isBlank ? () => rootNavigation.removeScreenFromState({ filterBy: { key } }) : undefined,
  };

  function onNavigation(navigation: WebViewNavigation) {
    if (navigation.url !== shown.url) bars.showBars(ScrollDirection.Initial);
    page.followNavigation(navigation);
  }

  return (
    <View
      ref={container}
      style={[styles.browser, { backgroundColor: colors.uiRibbonBackgroundWhite, paddingTop: top }]}
      testID={inAppBrowserTestId}
    >
      {/* First for the keyboard, too. It lies over the page. */}
      {!isOnRibbon && <InAppBrowserHeader {...bars} onClickCloseButton={close} />}
      <ForeignHostBar url={shown.namedUrl || page.address} />
      {/* Nobody knows on which pages a card number or a password is typed. */}
      <HiddenFromReplay style={styles.page}>
        {isFocused && source && (
          <WebView
            // A document has no address whose change would open it anew.
            key={page.tries}
            ref={webView}
            injectedJavaScript={
              webService.scriptsToInject + pageScript(isOnRibbon ? barBottom : undefined) + cameraFieldScript
            }
            isDebuggable={!appConfig.isStoreBuild}
            onError={({ url, code }) => page.fail(url, code)}
            onHttpError={({ url, statusCode }) => page.fail(url, statusCode)}
            onLoadEnd={page.onLoadEnd}
            onMessage={onMessage}
            onNavigation={onNavigation}
            onNewWindow={(url) => openWindow(url, shownPage)}
            onShouldStartLoad={(request) => shouldStartLoadWithRequest(request, shownPage)}
            source={source}
            style={styles.page}
            testID={webViewTestId}
            turnsPagesBySwipe={canGoBack}
          />
        )}
        {page.state === "loading" && !html && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred]}>
            <LoadingIndicator />
          </View>
        )}
        {page.state === "failed" && <LoadFailure onRetry={page.retry} />}
      </HiddenFromReplay>
      {!isWholeScreen && (
        <WebviewNavbar
          canGoBack={canGoBack}
          canGoForward={canGoForward}
          goBack={() => move("goBack")}
          goForward={() => move("goForward")}
          navbarAnimationStyle={bars.navbarAnimationStyle}
          onChatPress={() => openChat(shown.url || page.address || "about:blank")}
        />
      )}
      {customLoader}
    </View>
  );
}

/** Where the page begins: under the header, or under the status bar while the header is away. */
function usePageTop(isOnRibbon: boolean, isHeaderShown: boolean): number {
  const { top } = useSafeAreaInsets();
  const ribbonHeight = useScopedSelector(() => webService.getHeaderHeight());
  if (!isHeaderShown) return top;
  return isOnRibbon ? ribbonHeight || WEBVIEW_RIBBON_HEADER_HEIGHT : top + TITLE_BAR_HEIGHT;
}

const styles = StyleSheet.create({
  browser: { flex: 1 },
  page: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
});

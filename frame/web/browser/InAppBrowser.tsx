import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { webService } from "@quarvel/frame/web/service";
import type { WebViewRequest } from "@quarvel/frame/web/web-navigation";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { inAppBrowserTestId, TITLE_BAR_HEIGHT, WEBVIEW_RIBBON_HEADER_HEIGHT } from "./browserLayout";
import { closeInFront, useClosedFirst } from "./closeInFront";
import { InAppBrowserHeader } from "./InAppBrowserHeader";
import { PageView } from "./PageView";
import { useBrowserBars } from "./useBrowserBars";
import { useBrowserPage } from "./useBrowserPage";
import { useCustomLoader } from "./useCustomLoader";
import { useFileOfPage } from "./useFileOfPage";
import { usePageWindow } from "./usePageWindow";
import { useViewEvents } from "./useViewEvents";
import { useWayBack } from "./useWayBack";
import { WebviewNavbar } from "./WebviewNavbar";

// Without its query: a hand-off carries its token there.
const openChat = (pageUrl: string) =>
  urlNavigationHandler.navigateToURL({
    urlToNavTo: NativeUrl.VOZIDI,
    pageParams: { referralUrl: withoutQuery(pageUrl) },
  });

/** A web page, or a ready document, between the app's header and a small navigation bar. */
export function InAppBrowser({ link: givenLink, html, onClose, isWholeScreen }: WebViewRequest) {
  const colors = useColors();
  const isFocused = useIsFocused();
  const container = useRef<View>(null);
  const page = useBrowserPage(givenLink, isFocused);
  const popup = usePageWindow(isFocused);
  const isWindowOpen = Boolean(popup.address);
  const front = isWindowOpen ? popup : page;
  const bars = useBrowserBars();
  const customLoader = useCustomLoader(page.link, page.isLoading);
  const isOnRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const top = usePageTop(isOnRibbon, bars.isHeaderShown);

  const source = useMemo(() => {
    if (page.address) return { uri: page.address };
    return html ? { html } : undefined;
  }, [page.address, html]);

  // Without an address there is no web view any more, nor a page that it could go back to.
  const canGoBack = isWindowOpen || (Boolean(source) && page.canGoBack);
  const canGoForward = Boolean(source) && front.shown.canGoForward;

  useEffect(() => {
    if (page.address) webLogger.reportWebviewUrl(withoutQuery(page.address));
  }, [page.address]);

  // The page is drawn anew when the customer comes back: at the place they had reached, with no second hand-off.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the focus counts
  useEffect(() => {
    if (isFocused) return;
    page.onRemoved();
    if (page.address && /^https?:/.test(page.shown.url)) page.load(page.shown.url);
  }, [isFocused]);

  useRibbonHidden(isOnRibbon && !bars.isHeaderShown);

  const tellClosed = useEffectEvent(() => {
    webService.onWebViewClosed(page.link);
    onClose?.();
  });
  useEffect(() => {
    webService.onWebViewOpened();
    return () => tellClosed();
  }, []);

  useEffect(() => (isFocused ? () => webService.siteLeft$.next() : undefined), [isFocused]);

  useClosedFirst(isWindowOpen, popup.close);
  function goBack() {
    if (isWindowOpen && !popup.canGoBack) popup.close();
    else front.move("goBack");
  }

  useWayBack(isFocused, canGoBack, goBack);

  const { handOver, viewer } = useFileOfPage();
  const eventsOf = useViewEvents({ page, popup, bars, container, handOver });
  const { key } = useRoute();
  // By then the page that the app has opened instead may lie over this one.
  const closeScreen = () => rootNavigation.removeScreenFromState({ filterBy: { key } });

  return (
    <View
      ref={container}
      style={[styles.browser, { backgroundColor: colors.uiRibbonBackgroundWhite, paddingTop: top }]}
      testID={inAppBrowserTestId}
    >
      {/* First for the keyboard, too. It lies over the page. */}
      {!isOnRibbon && <InAppBrowserHeader {...bars} onClickCloseButton={closeInFront} />}
      <View style={styles.page}>
        <PageView
          {...eventsOf(page, html ? undefined : closeScreen)}
          page={page}
          address={page.address}
          source={isFocused ? source : undefined}
          isCovered={isWindowOpen}
        />
        {isWindowOpen && (
          <PageView
            {...eventsOf(popup, popup.close)}
            page={popup}
            address={popup.address}
            source={{ uri: popup.address }}
          />
        )}
      </View>
      {!isWholeScreen && (
        <WebviewNavbar
          canGoBack={canGoBack}
          canGoForward={canGoForward}
          goBack={goBack}
          goForward={() => front.move("goForward")}
          navbarAnimationStyle={bars.navbarAnimationStyle}
          onChatPress={() => openChat(front.shown.url || front.address || "about:blank")}
        />
      )}
      {customLoader}
      {viewer}
    </View>
  );
}

/** The ribbon is drawn by the app's layout, which learns from the route that it is away. */
function useRibbonHidden(isHidden: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isHidden) return;
    const hide = (isHeaderHidden: boolean) => navigation.setParams({ isHeaderHidden } as never);
    hide(true);
    return () => {
      if (navigation.isFocused()) hide(false);
    };
  }, [isHidden, navigation]);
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
});

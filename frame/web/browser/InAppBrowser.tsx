import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { useScopedSelector } from "@quarvel/core/store";
import { ScrollDirection } from "@quarvel/core/utils/hooks";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { type LoadRequest, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { getNativeMessageFromEvent } from "@quarvel/frame/web/messages";
import { webService } from "@quarvel/frame/web/service";
import { WebModules } from "@quarvel/frame/web/types";
import type { WebViewRequest } from "@quarvel/frame/web/web-navigation";
import type { WebViewMessage, WebViewNavigation } from "@quarvel/platform/web-view";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { inAppBrowserTestId, TITLE_BAR_HEIGHT, WEBVIEW_RIBBON_HEADER_HEIGHT } from "./browserLayout";
import { asksForCamera, cameraFieldScript } from "./cameraField";
import { closeInFront, useClosedFirst } from "./closeInFront";
import { InAppBrowserHeader } from "./InAppBrowserHeader";
import { openWindow, shouldStartLoadWithRequest } from "./loadFilter";
import { PageView } from "./PageView";
import { askForFile, fileIn, isPageFile, pageFilesScript } from "./pageFiles";
import { pageScript } from "./pageScript";
import { useBrowserBars } from "./useBrowserBars";
import { useBrowserPage } from "./useBrowserPage";
import { useCustomLoader } from "./useCustomLoader";
import { useFileOfPage } from "./useFileOfPage";
import { usePageWindow } from "./usePageWindow";
import { useWayBack } from "./useWayBack";
import { useFloatingBarBottom, WebviewNavbar } from "./WebviewNavbar";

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
  const barBottom = useFloatingBarBottom();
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
    if (!isFocused && page.address && /^https?:/.test(page.shown.url)) page.load(page.shown.url);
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

  // What lies under a window moves no bars, but has them back as they were.
  const pageScroll = useRef<ScrollDirection>(ScrollDirection.Initial);
  const showPageBars = useEffectEvent(() => bars.followScroll(pageScroll.current));
  useEffect(() => {
    if (!isWindowOpen) showPageBars();
  }, [isWindowOpen]);

  const { handOver, viewer } = useFileOfPage();

  function onMessage(event: WebViewMessage, from: typeof page | typeof popup) {
    const file = fileIn(event.data);
    if (file !== undefined) return file ? handOver(file, from.shown.namedUrl) : undefined;
    try {
      const message = getNativeMessageFromEvent(event);
      if (!message || asksForCamera(message, event.url)) return;
      const isScroll = message.module === WebModules.WEBVIEW_SCROLL_ANIMATION;
      if (isScroll && from === page) pageScroll.current = message.data?.scrollDirection as ScrollDirection;
      if (isScroll && from !== front) return;
      webService.webViewMessages.receive(message, {
        event,
        isOwnDocument: from === page && !page.address,
        webViewContainerRef: container,
        navigateBack: closeInFront,
        inject: (script) => from.webView.current?.injectJavaScript(script),
        optionalHandlers: {
          handleScroll: isScroll ? bars.followScroll : bars.showBars,
          setShowHeaderBorder: bars.setShowHeaderBorder,
          setWebViewLink: from.setWebViewLink,
        },
      });
    } catch (error) {
      webLogger.error(`On message fom WebView parsing failed, Cause : ${getErrorMessage(error)}`);
    }
  }

  const { key } = useRoute();
  // By then the page that the app has opened instead may lie over this one.
  const closeScreen = () => rootNavigation.removeScreenFromState({ filterBy: { key } });

  /** What both views do alike; each for itself. */
  function eventsOf(view: typeof page | typeof popup, close: (() => void) | undefined) {
    const { link } = page;
    const { address, load, shown } = view;
    const takeFile = (url: string) => askForFile(view.webView.current, url);
    const asked = () => ({
      link,
      address,
      load,
      takeFile,
      shownUrl: shown.url || address,
      close: view.isBlank() ? close : undefined,
    });
    return {
      onMessage: (event: WebViewMessage) => onMessage(event, view),
      onDownload(url: string) {
        if (isPageFile(url)) takeFile(url);
        else if (view.isBlank()) close?.();
      },
      downloadingMessage: translate("inAppBrowser.downloading"),
      onNavigation(navigation: WebViewNavigation) {
        if (navigation.url !== shown.url) {
          if (view === page) pageScroll.current = ScrollDirection.Initial;
          if (view === front) bars.showBars(ScrollDirection.Initial);
        }
        view.onNavigation(navigation);
      },
      onNewWindow: (url: string) => openWindow(url, { ...asked(), load: popup.open }),
      onShouldStartLoad: (request: LoadRequest) => shouldStartLoadWithRequest(request, asked()),
      injectedJavaScript: [
        webService.scriptsToInject,
        pageScript(isOnRibbon ? barBottom : undefined),
        pageFilesScript,
        cameraFieldScript,
      ].join("\n"),
      isDebuggable: !appConfig.isStoreBuild,
    };
  }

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

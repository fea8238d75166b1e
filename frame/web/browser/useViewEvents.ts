import { appConfig } from "@quarvel/core/config";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { ScrollDirection } from "@quarvel/core/utils/hooks";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { webLogger } from "@quarvel/frame/web/logger";
import { getNativeMessageFromEvent } from "@quarvel/frame/web/messages";
import { webService } from "@quarvel/frame/web/service";
import { WebModules } from "@quarvel/frame/web/types";
import type { WebViewMessage, WebViewNavigation, WebViewRequest } from "@quarvel/platform/web-view";
import { type RefObject, useEffect, useEffectEvent, useRef } from "react";
import type { View } from "react-native";
import { asksForCamera, cameraFieldScript } from "./cameraField";
import { closeInFront } from "./closeInFront";
import { openWindow, shouldStartLoadWithRequest } from "./loadFilter";
import { askForFile, fileIn, isPageFile, pageFilesScript } from "./pageFiles";
import { pageScript } from "./pageScript";
import type { useBrowserBars } from "./useBrowserBars";
import type { useBrowserPage } from "./useBrowserPage";
import type { useFileOfPage } from "./useFileOfPage";
import { CLOSE_WINDOW, type usePageWindow, windowScript } from "./usePageWindow";
import { useFloatingBarBottom } from "./WebviewNavbar";
import "./texts";

interface Browser {
  page: ReturnType<typeof useBrowserPage>;
  /** The window over the page, while it has an address. */
  popup: ReturnType<typeof usePageWindow>;
  bars: ReturnType<typeof useBrowserBars>;
  container: RefObject<View | null>;
  handOver: ReturnType<typeof useFileOfPage>["handOver"];
}

type OpenView = Browser["page"] | Browser["popup"];

/**
 * What the browser does as its web views tell of their pages. Answers the events of one view; `close` is for a page that
 * leads elsewhere before it has shown anything.
 */
export function useViewEvents({ page, popup, bars, container, handOver }: Browser) {
  const isWindowOpen = Boolean(popup.address);
  const front = isWindowOpen ? popup : page;
  const isOnRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_WEBVIEW");
  const barBottom = useFloatingBarBottom();

  // What lies under a window moves no bars, but has them back as they were.
  const pageScroll = useRef<ScrollDirection>(ScrollDirection.Initial);
  const showPageBars = useEffectEvent(() => bars.followScroll(pageScroll.current));
  useEffect(() => {
    if (!isWindowOpen) showPageBars();
  }, [isWindowOpen]);

  function onMessage(event: WebViewMessage, from: OpenView) {
    if (event.data === CLOSE_WINDOW) return from === popup ? popup.close() : undefined;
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

  return function eventsOf(view: OpenView, close: (() => void) | undefined) {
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
      onNewWindow: (url: string) => openWindow(url, { ...asked(), close: undefined, load: popup.open }),
      onShouldStartLoad(request: WebViewRequest) {
        if (request.isClick) view.onPress();
        return shouldStartLoadWithRequest(request, asked());
      },
      injectedJavaScript: [
        webService.scriptsToInject,
        view === popup ? windowScript : "",
        pageScript(isOnRibbon ? barBottom : undefined),
        pageFilesScript,
        cameraFieldScript,
      ].join("\n"),
      isDebuggable: !appConfig.isStoreBuild,
    };
  };
}

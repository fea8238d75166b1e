import { isAndroid, isIos } from "@quarvel/platform/device";
import { open } from "@quarvel/platform/links";
import { downloadOwnFile } from "@quarvel/platform/own-files";
import { share } from "@quarvel/platform/share";
import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from "react";
import { WebView as NativeWebView } from "react-native-webview";
import type { WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource } from "./types";
import { useRequests } from "./useRequests";

/** A page that ends more often than this fails by itself, and would be opened without end. */
const MOST_REOPENINGS_A_MINUTE = 5;
const MINUTE_MS = 60_000;

/** To win memory, the system ends pages, most of all in the background: they would stay blank. */
function useLastingPage(source: WebViewSource, onError: WebViewProps["onError"]) {
  const reached = useRef("");
  const reopenedAt = useRef<number[]>([]);
  const [ended, setEnded] = useState({ times: 0, start: "", url: "" });
  const start = "uri" in source ? source.uri : "";
  // Not from the start: a customer who was handed over would be so again.
  const place = ended.start === start ? ended.url : "";
  return {
    reached,
    key: ended.times,
    source: place ? { uri: place } : source,
    isOpenedAgain: (url: string) => url === ended.url,
    openAgain() {
      const now = Date.now();
      const lastMinute = reopenedAt.current.filter((time) => now - time < MINUTE_MS);
      if (lastMinute.length === MOST_REOPENINGS_A_MINUTE)
        return onError?.({
          url: isIos ? "" : reached.current || start,
          code: 0,
          description: "The page keeps ending",
        });
      reopenedAt.current = [...lastMinute, now];
      // The new view may have ended before it had a page.
      setEnded({ times: ended.times + 1, start, url: start && (reached.current || place) });
    },
  };
}

/**
 * What the view tells of its pages. Android tells of a page once it is there, and of a refused address as if that had
 * loaded. iPhones tell an address when it is asked for, and nothing if its load is given up.
 */
function useTold(reached: RefObject<string>, { onNavigation, onLoadEnd }: Partial<WebViewProps>) {
  const last = useRef<WebViewNavigation>(undefined);

  function tell(navigation: WebViewNavigation) {
    last.current = navigation;
    onNavigation?.(navigation);
  }

  return {
    began({ url }: WebViewNavigation) {
      if (isAndroid) reached.current = url;
    },
    navigated(navigation: WebViewNavigation) {
      if (isIos || navigation.url === reached.current) tell(navigation);
    },
    ended(navigation: WebViewNavigation) {
      if (isIos && !navigation.loading) reached.current = navigation.url;
      onLoadEnd?.(isAndroid ? { ...navigation, url: reached.current, loading: false } : navigation);
    },
    /** Nothing has come of a load: the page from before is still there. */
    givenUp() {
      if (!isIos || !reached.current || !last.current || last.current.url === reached.current) return;
      const page = { ...last.current, url: reached.current, loading: false };
      tell(page);
      onLoadEnd?.(page);
    },
  };
}

/** A file that iPhones do not show in its page, such as a bill to keep or an event for the calendar. */
async function handOver(url: string) {
  const file = await downloadOwnFile(url).catch(() => undefined);
  await (file ? share({ url: file }) : open(url));
}

/** Our change of Android's part of the library tells of each file by such a message. */
const DOWNLOAD = "quarvel-download:";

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
  onDownload,
  isUntrusted = false,
  isDebuggable = false,
  turnsPagesBySwipe = false,
  ref,
  ...others
}: WebViewProps & { ref?: Ref<WebViewHandle> }) {
  const view = useRef<NativeWebView>(null);
  const page = useLastingPage(source, onError);
  const requests = useRequests(view, "uri" in page.source ? page.source.uri : "", onShouldStartLoad);
  const told = useTold(page.reached, { onNavigation, onLoadEnd });

  function move(step: "goBack" | "goForward" | "reload") {
    requests.forget();
    view.current?.[step]();
  }
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    goBack: () => move("goBack"),
    goForward: () => move("goForward"),
    reload: () => move("reload"),
  }));

  return (
    <NativeWebView
      {...others}
      key={page.key}
      ref={view}
      source={page.source}
      onContentProcessDidTerminate={page.openAgain}
      onRenderProcessGone={page.openAgain}
      // Every address comes to the filter; otherwise the system would open unknown schemes by itself.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={(request) => {
        const isAllowed = page.isOpenedAgain(request.url) || requests.ask(request);
        if (!isAllowed && request.isTopFrame) told.givenUp();
        return isAllowed;
      }}
      onTouchStart={requests.onTouchStart}
      onMessage={
        onMessage &&
        (({ nativeEvent: { data, url } }) => {
          if (isAndroid && data.startsWith(DOWNLOAD)) onDownload?.(data.slice(DOWNLOAD.length));
          else onMessage({ data, url });
        })
      }
      onNavigationStateChange={told.navigated}
      onLoadStart={({ nativeEvent }) => {
        if (requests.isLeftAtStart(nativeEvent)) return;
        told.began(nativeEvent);
        onLoadStart?.(nativeEvent);
      }}
      onLoadEnd={({ nativeEvent }) => told.ended(nativeEvent)}
      onError={(event) => {
        const { url, code, description } = event.nativeEvent;
        const isLink = requests.isLink({ url, code });
        // Otherwise the library lays a page of its own over this one, which on iPhones is still there.
        if (isLink || onError) event.preventDefault();
        if (!isLink) onError?.({ url, code, description });
      }}
      onFileDownload={async ({ nativeEvent: { downloadUrl } }) => {
        told.givenUp();
        await handOver(downloadUrl).catch(() => undefined);
        onDownload?.(downloadUrl);
      }}
      onHttpError={({ nativeEvent: { url, statusCode } }) => onHttpError?.({ url, statusCode })}
      setSupportMultipleWindows={Boolean(onNewWindow)}
      onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
      allowsBackForwardNavigationGestures={turnsPagesBySwipe}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      // Unsaid, Android tells every page where the customer is.
      geolocationEnabled={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={isUntrusted}
      webviewDebuggingEnabled={isDebuggable}
    />
  );
}

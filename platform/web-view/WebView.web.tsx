import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { type FrameMessage, framedHtml } from "./framedHtml";
import type { WebViewHandle, WebViewNavigation, WebViewProps, WebViewRequest } from "./types";

type PageWindow = Window & {
  ReactNativeWebView?: { postMessage(text: string): void };
  navigation?: Navigation;
};

/** The page's window if it is of our own origin; browsers let nobody look into others. */
function ownPage(frame: HTMLIFrameElement | null): PageWindow | undefined {
  try {
    return frame?.contentWindow?.location.href ? (frame.contentWindow as PageWindow) : undefined;
  } catch {
    return undefined;
  }
}

const isHostReached = () =>
  fetch(location.origin, { method: "HEAD", cache: "no-store" }).then(
    () => true,
    () => false,
  );

function run(page: PageWindow, script: string) {
  const element = page.document.createElement("script");
  element.textContent = script;
  page.document.head.append(element);
  element.remove();
}

/** A link that was let through replaces the text, as in the phone's web view. */
function leaveText(frame: HTMLIFrameElement | null, url: string) {
  if (!frame || !/^https?:/.test(url)) return;
  frame.removeAttribute("srcdoc");
  frame.src = url;
}

/** Asks the app, which lets a page go anywhere if it does not answer. */
const mayLoad = ({ onShouldStartLoad }: Partial<WebViewProps>, request: Omit<WebViewRequest, "isTopFrame">) =>
  onShouldStartLoad?.({ ...request, isTopFrame: true }) !== false;

/** What the frame may do. To steer the window around it is never among that. */
function sandboxOf(address: string | undefined, isUntrusted: boolean): string | undefined {
  if (isUntrusted) return "allow-same-origin allow-popups";
  // A text from the server must not reach the app's cookies and storage.
  if (address === undefined) return "allow-scripts allow-forms allow-popups";
  // Browsers show no PDF in a confined frame, and ours lead nowhere.
  const isOwnFile = address.startsWith(`${location.origin}/`) && /^[^?#]*\.pdf([?#]|$)/.test(address);
  if (isOwnFile || address.startsWith(`blob:${location.origin}/`)) return undefined;
  return "allow-scripts allow-forms allow-popups allow-same-origin allow-modals allow-downloads";
}

/**
 * A frame in place of the phone's web view. Pages of our own origin are watched and answered like there;
 * pages of other hosts can only send messages.
 */
export function WebView({
  source,
  injectedJavaScript,
  style,
  testID,
  accessibilityLabel,
  isUntrusted = false,
  ref,
  ...events
}: WebViewProps & { ref?: Ref<WebViewHandle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** Where the frame was last sent: a page of another host does not say where it is. */
  const destination = useRef("about:blank");
  const latest = useRef(events);
  latest.current = events;
  const address = "uri" in source ? source.uri : undefined;
  const html =
    "html" in source
      ? framedHtml(source.html, { baseUrl: source.baseUrl, after: injectedJavaScript })
      : undefined;

  useImperativeHandle(ref, () => ({
    injectJavaScript(script) {
      const page = ownPage(frame.current);
      if (page && !html) run(page, script);
      else frame.current?.contentWindow?.postMessage({ quarvelScript: script }, "*");
    },
    goBack: () => ownPage(frame.current)?.navigation?.back(),
    goForward: () => ownPage(frame.current)?.navigation?.forward(),
    reload() {
      const page = ownPage(frame.current);
      if (page && !html) page.location.reload();
      else if (frame.current && address) frame.current.src = address;
    },
  }));

  useEffect(() => {
    function listen({ source: sender, origin, data }: MessageEvent<FrameMessage | string>) {
      if (!sender || sender !== frame.current?.contentWindow) return;
      // A page that has replaced the text is shut off like it and has no origin: it must not pass for the text.
      if (html && !frame.current.hasAttribute("srcdoc")) return;
      const url = ownPage(frame.current)?.location.href ?? (html ? "about:blank" : origin);
      if (typeof data === "string") latest.current.onMessage?.({ data, url });
      if (!html || typeof data !== "object" || data === null) return;
      if ("quarvelMessage" in data) latest.current.onMessage?.({ data: data.quarvelMessage, url });
      if ("quarvelLink" in data) {
        const request = { url: data.quarvelLink, isClick: true, loading: true, mainDocumentUrl: url };
        if (!mayLoad(latest.current, request)) return;
        destination.current = data.quarvelLink;
        leaveText(frame.current, data.quarvelLink);
      }
    }
    window.addEventListener("message", listen);
    return () => window.removeEventListener("message", listen);
  }, [html]);

  useEffect(() => {
    destination.current = address ?? "about:blank";
    latest.current.onLoadStart?.(stateOf(undefined, destination.current, true));
  }, [address]);

  function loaded() {
    // Without scripts a text may share our origin, so that the app sees which links are pressed.
    const page = html && !isUntrusted ? undefined : ownPage(frame.current);
    if (page) watch(page);
    else if (!html && destination.current.startsWith(`${location.origin}/`))
      tellIfUnreached(destination.current);
    const state = stateOf(page, destination.current, false);
    latest.current.onNavigation?.(state);
    latest.current.onLoadEnd?.(state);
  }

  /** A page of ours that cannot be looked into is the browser's error page, unless it has led to another host. */
  async function tellIfUnreached(url: string) {
    if (!isUntrusted && (await isHostReached())) return;
    latest.current.onError?.({ url, code: 0, description: "The page could not be reached" });
  }

  /** Without scripts a page goes nowhere but by its links. */
  function followLink(click: MouseEvent) {
    const link = (click.target as Element).closest<HTMLAnchorElement>("a[href], area[href]");
    if (!link) return;
    const href = link.getAttribute("href") ?? "";
    if (href.startsWith("#")) {
      // A text has no address: the browser would take the app's, and load the app into the frame.
      click.preventDefault();
      const [id, page] = [decodeURIComponent(href.slice(1)), link.ownerDocument];
      return (page.getElementById(id) ?? page.getElementsByName(id)[0])?.scrollIntoView();
    }
    const request = { url: link.href, isClick: true, loading: false, mainDocumentUrl: address };
    if (!mayLoad(latest.current, request)) click.preventDefault();
  }

  /** On phones the app hears of these links, too. Pages of others may refuse to stand in a frame. */
  function openOwnWindow(click: MouseEvent, page: PageWindow) {
    const link = (click.target as Element).closest<HTMLAnchorElement>('a[href][target="_blank"]');
    if (!link || click.defaultPrevented || link.origin !== location.origin) return;
    click.preventDefault();
    page.open(link.href);
  }

  function watch(page: PageWindow) {
    const [entry] = page.performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
    const statusCode = entry?.responseStatus ?? 200;
    if (statusCode >= 400) latest.current.onHttpError?.({ url: page.location.href, statusCode });

    if (isUntrusted) return page.document.addEventListener("click", followLink);

    page.ReactNativeWebView ??= {
      postMessage: (data) => latest.current.onMessage?.({ data: String(data), url: page.location.href }),
    };
    page.open = (url) => {
      const target = new URL(String(url), page.location.href).href;
      if (latest.current.onNewWindow) latest.current.onNewWindow(target);
      else page.location.assign(target);
      return null;
    };
    page.document.addEventListener("click", (click) => openOwnWindow(click, page));
    page.navigation?.addEventListener("navigate", (event) => {
      if (event.hashChange || !event.cancelable) return;
      const { url } = event.destination;
      const request = {
        url,
        isClick: event.userInitiated,
        loading: true,
        mainDocumentUrl: page.location.href,
      };
      if (!mayLoad(latest.current, request)) return event.preventDefault();
      destination.current = url;
      latest.current.onLoadStart?.(stateOf(page, url, true));
    });
    // A step that a script makes without a load.
    page.navigation?.addEventListener("currententrychange", () =>
      latest.current.onNavigation?.(stateOf(page, "", false)),
    );
    if (injectedJavaScript) run(page, injectedJavaScript);
  }

  return (
    <View style={[{ flex: 1, overflow: "hidden" }, style]} testID={testID}>
      <iframe
        ref={frame}
        sandbox={sandboxOf(address, isUntrusted)}
        src={address}
        srcDoc={html}
        title={accessibilityLabel ?? "Web page"}
        onLoad={loaded}
        style={{
          flex: 1,
          width: "100%",
          height: "100%",
          border: 0,
          background: "Canvas",
        }}
      />
    </View>
  );
}

function stateOf(page: PageWindow | undefined, address: string, loading: boolean): WebViewNavigation {
  return {
    url: loading ? address : (page?.location.href ?? address),
    title: page?.document.title ?? "",
    loading,
    canGoBack: page?.navigation?.canGoBack ?? false,
    canGoForward: page?.navigation?.canGoForward ?? false,
  };
}

/*
 * Stands in for the native web view by loading pages into jsdom and telling the app about them
 * through the usual callbacks. A load fetches the address with the phone's cookies, follows
 * redirects by hand, runs the page and adds its window to openPages. Messages from the page go
 * back to the app through onMessage. Each view has at most one page in openPages, which it takes
 * out when it loads another or unmounts.
 */
import type { DOMWindow } from "jsdom";
import { createElement, type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from "react";
import { Platform } from "react-native";
import { complain } from "./complaints";
import { phoneJar } from "./cookieManager";
import { phoneFetch } from "./network";
import { outside } from "./outside";

type Listener = (event: { nativeEvent: object; preventDefault?(): void }) => void;

interface WebViewProps {
  source: { uri?: string; headers?: Record<string, string>; html?: string; baseUrl?: string };
  injectedJavaScript?: string;
  onMessage?: Listener;
  onLoadStart?: Listener;
  onLoadEnd?: Listener;
  onError?: Listener;
  onNavigationStateChange?(navigation: object): void;
  onShouldStartLoadWithRequest?(request: object): boolean;
  onContentProcessDidTerminate?: Listener;
  onRenderProcessGone?: Listener;
  style?: unknown;
  ref?: Ref<unknown>;
}

/** The pages that web views show now, the newest last. */
export const openPages: DOMWindow[] = [];

/** The steps that the app has told web views to take, the newest last. */
export const steps: string[] = [];

/** Loads its source with the phone's cookies and runs the page's scripts. It follows no links. */
export function WebView(props: WebViewProps) {
  const latest = useRef(props);
  // Renewed on each render, because the loading effect restarts only for a new uri or html.
  // Callbacks that come late thus reach the newest props.
  latest.current = props;
  const page = useRef<DOMWindow>(undefined);
  const { uri, html } = props.source;

  useImperativeHandle(props.ref, () => ({
    // Before the first page has loaded there is no window, and the script is dropped.
    injectJavaScript: (script: string) => page.current?.eval(script),
    ...Object.fromEntries(
      ["goBack", "goForward", "reload", "stopLoading"].map((step) => [step, () => steps.push(step)]),
    ),
  }));

  useEffect(() => () => leave(page), []);

  useEffect(() => {
    // Turns false when the source changes or the view unmounts, so a download that ends afterwards
    // opens no page and reports no error.
    let isShown = true;
    const view = () => latest.current;
    const { headers, baseUrl = "about:blank" } = view().source;
    const at = (url: string, loading: boolean) => ({ url, loading, title: "", canGoBack: false });

    async function load() {
      const start = (nativeEvent: object) => {
        view().onLoadStart?.({ nativeEvent });
        view().onNavigationStateChange?.(nativeEvent);
      };
      // iPhones tell what is asked for, Android the page that has come.
      const tellsRequests = Platform.OS === "ios";
      if (tellsRequests) start(at(uri ?? baseUrl, true));
      const [url, text] = uri ? await download(uri, headers) : [baseUrl, html ?? ""];
      if (!isShown) return;
      // For a redirect from A to B, iPhones hear of a start twice, for A before the download and
      // for B here. Android hears once, for B.
      if (!tellsRequests || (uri && url !== uri)) start(at(url, true));
      // The old window goes before the new one is added, so the view never has two entries in the
      // list.
      leave(page);
      page.current = run(url, text, view);
      openPages.push(page.current);
      view().onLoadEnd?.({ nativeEvent: at(url, false) });
      view().onNavigationStateChange?.(at(url, false));
    }
    load().catch((error) => {
      if (!isShown) return;
      // iPhones name the page that is still in sight, Android the failed one, whose end it tells first.
      const url = Platform.OS === "ios" ? (page.current?.location.href ?? "") : (uri ?? baseUrl);
      // Android therefore gets onLoadEnd, onError and onLoadEnd again, in this order, while
      // iPhones get only the last two.
      if (Platform.OS === "android") view().onLoadEnd?.({ nativeEvent: at(url, false) });
      const nativeEvent = { ...at(url, false), code: -1009, description: String(error) };
      view().onError?.({ nativeEvent, preventDefault() {} });
      view().onLoadEnd?.({ nativeEvent });
    });

    return () => {
      isShown = false;
    };
  }, [uri, html]);

  const { source: _source, ref: _ref, ...rest } = props;
  return createElement("RNCWebView", rest);
}

function leave(page: RefObject<DOMWindow | undefined>) {
  // Closing the window also ends the page's timers, which would otherwise run on after its view is
  // gone. With no page open this does nothing, so it may be called twice.
  if (page.current) openPages.splice(openPages.indexOf(page.current), 1)[0]?.close();
  page.current = undefined;
}

async function fetchWithCookies(url: string, init?: RequestInit): Promise<Response> {
  const cookie = Object.entries(await phoneJar.get(url)).map((pair) => pair.join("="));
  const headers = { ...init?.headers, cookie: cookie.join("; ") };
  // Redirects are not followed by fetch itself, because the cookies of each answer must be stored
  // before the next request reads the jar.
  const answer = await phoneFetch(url, { ...init, headers, redirect: "manual" });
  for (const line of answer.headers.getSetCookie()) await phoneJar.setFromResponse(url, line);
  return answer;
}

async function download(url: string, headers?: Record<string, string>): Promise<[url: string, html: string]> {
  if (!/^[a-z]+:/.test(url)) complain(`A web view cannot load the relative address "${url}"`);
  const answer = await fetchWithCookies(url, { headers });
  const next = answer.headers.get("location");
  // A relative location is resolved against the address that sent it. The result carries the last
  // address, by which load notices a redirect. The given headers go with the first request alone.
  return next ? download(new URL(next, url).href) : [url, await answer.text()];
}

function run(url: string, html: string, view: () => WebViewProps): DOMWindow {
  const { JSDOM, VirtualConsole } = outside.loadJsdom();
  const { window } = new JSDOM(html, {
    url,
    runScripts: "dangerously",
    virtualConsole: new VirtualConsole(),
    // Runs before the HTML is parsed, so the page's own inline scripts already find the bridge to
    // the app and the fetch with the phone's cookies.
    beforeParse(page) {
      Object.assign(page, {
        ReactNativeWebView: {
          postMessage: (data: string) => view().onMessage?.({ nativeEvent: { data, url } }),
        },
        fetch: (path: string, init?: RequestInit) => fetchWithCookies(new URL(path, url).href, init),
        // The library's own does not say where a message comes from.
        postMessage: (data: unknown) =>
          page.dispatchEvent(new page.MessageEvent("message", { data, origin: page.location.origin })),
      });
    },
  });
  // The constructor has parsed the HTML by now, so the injected script finds the page's elements
  // and runs after its inline scripts.
  window.eval(view().injectedJavaScript ?? "");
  return window;
}

import { type RefObject, useRef } from "react";
import type { WebView } from "react-native-webview";
import type { ShouldStartLoadRequest } from "react-native-webview/lib/WebViewTypes";
import type { WebViewProps } from "./types";

/** An address that is asked for this soon after a touch comes from a pressed link. */
const TOUCH_MS = 1000;

/** Android's code for a link that only another app, or this one, can open. */
const UNKNOWN_SCHEME = -10;

/**
 * What the page asks to load. Android does not say whether a link was pressed, and it waits a quarter of a second for
 * an answer: on a busy phone it then loads what the app is about to refuse.
 */
export function useRequests(
  view: RefObject<WebView | null>,
  start: string,
  mayLoad: WebViewProps["onShouldStartLoad"],
) {
  const hasStarted = useRef(false);
  const touchedAt = useRef(0);
  const refused = useRef("");

  function ask({ url, isTopFrame, navigationType, ...page }: Partial<ShouldStartLoadRequest>): boolean {
    // Android asks for the page itself alone, and does not say so.
    const isPage = isTopFrame ?? true;
    const wasJustTouched = Date.now() - touchedAt.current < TOUCH_MS;
    const isAllowed =
      mayLoad?.({
        url: url ?? "",
        isTopFrame: isPage,
        isClick: navigationType ? navigationType === "click" : isPage && wasJustTouched,
        loading: page.loading ?? false,
        mainDocumentUrl: page.mainDocumentURL,
      }) ?? true;
    // Where a pressed link leads on to was not pressed.
    if (isAllowed) touchedAt.current = 0;
    refused.current = isAllowed ? "" : (url ?? "");
    return isAllowed;
  }

  function leave() {
    view.current?.stopLoading();
    view.current?.goBack();
  }

  return {
    ask,
    onTouchStart() {
      // Before the first page there is nothing to press.
      if (hasStarted.current) touchedAt.current = Date.now();
    },
    /** The app itself goes through the pages: one that was refused as a link may be among them. */
    forget() {
      refused.current = "";
    },
    /** True for a page that was refused too late: it is left again. */
    isLeftAtStart({ url, loading }: { url: string; loading: boolean }): boolean {
      hasStarted.current = true;
      // What was touched is gone, unless the page has only changed its own address.
      if (loading) touchedAt.current = 0;
      if (url !== refused.current || url === start) return false;
      leave();
      return true;
    },
    /** True for a link to an app that the web view has taken for a page. */
    isLink({ url, code }: { url: string; code: number }): boolean {
      if (code !== UNKNOWN_SCHEME || url === start) return false;
      if (url !== refused.current) ask({ url });
      leave();
      return true;
    },
  };
}

import { isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import { parseWebAddress } from "@quarvel/core/utils/urls";
import { isCarrierAddress } from "@quarvel/frame/web/address";
import { isAndroid, isIos, isWeb } from "@quarvel/platform/device";
import type { WebViewHandle, WebViewNavigation } from "@quarvel/platform/web-view";
import { useRef, useState } from "react";

const NEW_VIEW = {
  /** Where the view is, or is being led. */
  url: "",
  canGoBack: false,
  canGoForward: false,
  /** The last page that was there as a whole; empty before the first. */
  loadedUrl: "",
  loadedBefore: "",
  /** Whose page it is for the customer: a foreign one stays named until another page is there. */
  namedUrl: "",
  /**
   * "failed": there is nothing to go back to. "stopped": the connection was lost on the way from one page to the next.
   * "covered": so it was, but iPhones still have the first, with all that was typed there. "reloading" and, after a long
   * wait, "overdue": the message stays until a page has come.
   */
  state: "loading" as "loading" | "shown" | "failed" | "stopped" | "covered" | "reloading" | "overdue",
};

/** Documents of the app's own have no address. */
const isForeign = (url: string) => Boolean(parseWebAddress(url)) && !isCarrierAddress(url);

const RELOAD_MS = 15_000;

type Shown = typeof NEW_VIEW;

const FAILURES: Shown["state"][] = ["failed", "stopped", "covered", "reloading", "overdue"];

/**
 * The site refuses by a page of its own, which tells more than ours, as does one about maintenance. Without a session, or
 * after a wait in vain, another try signs the site in anew.
 */
const saysWhy = (status: number) =>
  status === 503 || (isClientErrorStatusCode(status) && ![401, 408].includes(status));

/** One web view: what it has told of its page, and how far that has come. Each page that doesn't come is also reported. */
export function useView(report: (url: string, reason: number) => void) {
  const webView = useRef<WebViewHandle>(null);
  const [shown, setShown] = useState(NEW_VIEW);
  /** Known at once: a page may lead on as soon as it is there. */
  const hasPage = useRef(false);
  const change = (next: (before: Shown) => Partial<Shown>) =>
    setShown((before) => ({ ...before, ...next(before) }));
  const hasFailed = FAILURES.includes(shown.state);
  const isPageBeneath = shown.state === "covered";

  const leaveFailure = () =>
    change(({ state }) => (FAILURES.includes(state) ? { state: isPageBeneath ? "shown" : "loading" } : {}));

  return {
    webView,
    shown,
    hasFailed,
    isPageBeneath,
    canGoBack: shown.canGoBack || isPageBeneath,
    begin: () => change(() => ({ state: "loading" })),
    isBlank: () => !hasPage.current,
    /** Who presses something does see a page, though it may not have loaded as a whole. */
    onPress() {
      hasPage.current = true;
    },
    /** The next one has to load its page first, which may only lead on. */
    onRemoved() {
      hasPage.current = false;
    },
    forget() {
      hasPage.current = false;
      setShown(NEW_VIEW);
    },
    /** There is no address to load. */
    failUnbuilt: () => change(() => ({ state: "failed" })),
    /** The site has answered with an error. */
    fail(url: string, status: number) {
      report(url, status);
      if (!saysWhy(status)) change(() => ({ state: "failed" }));
    },
    /** A page did not come for want of a connection. */
    stop(url: string, code: number) {
      report(url, code);
      // A letter's tracking page is in sight, too, and white: it only leads on.
      const isInSight = isIos && url !== "" && hasPage.current;
      change(({ loadedUrl, loadedBefore }) => {
        if (isInSight) return { state: "covered", url, namedUrl: url };
        // Android tells of the failed page's end first, as if it had come.
        const last = isAndroid && loadedUrl === url ? loadedBefore : loadedUrl;
        return { loadedUrl: last, state: last && !isWeb ? "stopped" : "failed" };
      });
    },
    leaveFailure,
    /** Another try from the page that the customer has reached; false where there is none. */
    retryHere(): boolean {
      if (!hasFailed || shown.state === "failed") return false;
      if (isPageBeneath) leaveFailure();
      else {
        change(() => ({ state: "reloading" }));
        // While an iPhone's view still loads, it can't begin anew, and would name the page, if that fails, as one in sight.
        if (!isIos || shown.state === "stopped") webView.current?.reload();
        // Android doesn't send a form again, and says nothing of it.
        setTimeout(
          () => change(({ state }) => (state === "reloading" ? { state: "overdue" } : {})),
          RELOAD_MS,
        );
      }
      return true;
    },
    move(step: "goBack" | "goForward") {
      leaveFailure();
      if (step === "goForward" || !isPageBeneath) webView.current?.[step]();
    },
    onNavigation: ({ url, canGoBack, canGoForward }: WebViewNavigation) =>
      change(({ namedUrl }) => ({
        ...{ url, canGoBack, canGoForward },
        // iPhones tell of what is only asked for: so a page could take the name of any other site.
        namedUrl: isForeign(namedUrl) && (isIos || isCarrierAddress(url)) ? namedUrl : url,
      })),
    onLoadEnd({ url, loading }: WebViewNavigation) {
      hasPage.current ||= url !== "" && !loading;
      change((before) => {
        if (["failed", "stopped", "covered"].includes(before.state)) return {};
        if (!url || loading) return { state: "shown" };
        const loadedBefore = url === before.loadedUrl ? before.loadedBefore : before.loadedUrl;
        return { state: "shown", namedUrl: url, loadedUrl: url, loadedBefore };
      });
    },
  };
}

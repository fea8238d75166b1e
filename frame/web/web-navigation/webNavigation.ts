import { sessionValue } from "@quarvel/core/session";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { opensService } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";

/** The route of the in-app browser, in every stack that holds it. */
export const WEB_VIEW_SCREEN_NAME = "InAppBrowser";

export interface WebViewRequest {
  link?: LinkDescriptor;
  /** A whole HTML document to show instead of an address. */
  html?: string;
  /** Called when the browser closes. */
  onClose?: () => void;
  /** For a step to finish or to leave: without tabs and navigation bar, nothing leads past it. */
  isWholeScreen?: boolean;
  /** A link's `appBrowserProps`. */
  [property: string]: unknown;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    InAppBrowser: { requestId: string };
  }
}

type NativeOpener = (link: LinkDescriptor) => Promise<boolean>;

// Kept out of the route's parameters: the browser build writes those into its address bar, and navigation
// listeners log them, while links and documents may carry what nobody else should read.
const requests = new Map<string, WebViewRequest>();
let lastRequest = 0;
let openNatively: NativeOpener = async () => false;

/** What a page is asked for by, until it has slid over the one that asked. */
const opening = sessionValue<{ what: string; requestId?: string } | undefined>(() => undefined);
const PAGE_CHANGE_MS = 700;

const whatOf = ({ link = {}, html }: WebViewRequest) =>
  JSON.stringify([link.url, link.action, link.queryParams, html]);

/** Two presses can come before the page is there. A page that has been closed may be opened again at once. */
function isBeingOpened(request: WebViewRequest): boolean {
  const page = opening.value;
  return page?.what === whatOf(request) && (!page.requestId || requests.has(page.requestId));
}

export const webNavigation = {
  /** Opens the in-app browser on a link or a ready document. */
  async navigateToWebView(request: WebViewRequest): Promise<void> {
    const { link } = request;
    if (link && opensService(link)) return webLogger.error("A link to a service opens no page");
    if (isBeingOpened(request)) return;
    const page: typeof opening.value = { what: whatOf(request) };
    opening.value = page;
    try {
      if (link?.checkNavigationToNativeFirst && !link.forceWeb && (await openNatively(link))) return;
      page.requestId = String(++lastRequest);
      requests.set(page.requestId, request);
      const params = { requestId: page.requestId, shouldHideTabBar: request.isWholeScreen };
      if (link?.replaceScreenInStack) rootNavigation.replace(WEB_VIEW_SCREEN_NAME, params);
      // Pushed: a page that leads to another one is still there when that is closed.
      else rootNavigation.push(WEB_VIEW_SCREEN_NAME, params);
    } finally {
      setTimeout(() => {
        if (opening.value === page) opening.value = undefined;
      }, PAGE_CHANGE_MS);
    }
  },

  /** Link handling stands above this room and lends its look-up of native screens. */
  setNativeOpener(opener: NativeOpener) {
    openNatively = opener;
  },
};

export function webViewRequestOf(requestId: string | undefined): WebViewRequest | undefined {
  return requestId ? requests.get(requestId) : undefined;
}

export function forgetWebViewRequest(requestId: string | undefined) {
  if (requestId) requests.delete(requestId);
}

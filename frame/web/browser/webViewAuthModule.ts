import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { absoluteAddressOf, isCarrierAddress, withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { RedirectionType, redirectionTypeNamed } from "@quarvel/frame/web/types";

export const WEB_VIEW_AUTH_NATIVE_URL = "native://webviewauth";

/** Opens a web page for the signed-in customer from a native link that carries its address. */
export const WebViewAuthModule = {
  init(): void {
    urlNavigationHandler.registerUrlNavigationConsumer(WebViewAuthModule, WEB_VIEW_AUTH_NATIVE_URL);
  },

  onUrlNavigate({ pageParams = {}, inFocus, originalUrl, isDeepLink }: LinkDescriptor): void {
    const { url, redirectionType, queryParams } = pageParams;
    if (typeof url !== "string" || !url) {
      webLogger.info("webViewAuthModule: missing url param, skipping navigation");
      return;
    }
    const kind = redirectionTypeNamed(String(redirectionType ?? "").toUpperCase()) ?? RedirectionType.BRENLOW;
    const page = absoluteAddressOf(url, kind);
    // Anybody can write such a link, and the app's browser looks like the carrier's.
    if (!isCarrierAddress(page)) {
      webLogger.error(
        `webViewAuthModule: ${withoutQuery(url)} is no page of the carrier, skipping navigation`,
      );
      return;
    }
    urlNavigationHandler.navigateToURI({
      type: LinkType.URL,
      url: page,
      requiresAuth: true,
      redirectionType: kind,
      alwaysUseFirstTimeUrl: false,
      queryParams: typeof queryParams === "string" ? queryParams : undefined,
      inFocus,
      originalUrl,
      isDeepLink,
      replaceScreenInStack: false,
    });
  },
};

import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import {
  forgetWebViewRequest,
  type WebViewRequest,
  webViewRequestOf,
} from "@quarvel/frame/web/web-navigation";
import { useEffect, useState } from "react";
import { InAppBrowser } from "./InAppBrowser";

interface AppBrowserProps extends WebViewRequest {
  route?: { params?: WebViewRequest & { requestId?: string } };
}

/** The in-app browser as a screen. It takes its page from its properties, its route, or the request it was opened by. */
export function AppBrowser({ route, ...props }: AppBrowserProps) {
  const { requestId, ...params } = route?.params ?? {};
  const [request] = useState(() => ({ ...props, ...params, ...webViewRequestOf(requestId) }));
  const hasPage = Boolean(request.link || request.html);

  useEffect(() => {
    // A browser tab that was loaded anew knows the screen but no longer what it showed.
    if (!hasPage) leave();
    return () => forgetWebViewRequest(requestId);
  }, [hasPage, requestId]);

  return hasPage ? <InAppBrowser {...request} /> : null;
}

function leave() {
  if (rootNavigation.canGoBack()) rootNavigation.goBack();
  else rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);
}

import { until } from "@quarvel/core/utils/pure";
import { leadsToService } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { withoutQuery } from "@quarvel/frame/web/address";
import { webLogger } from "@quarvel/frame/web/logger";
import { webService } from "@quarvel/frame/web/service";
import { useEffect, useEffectEvent, useState } from "react";
import { withCertificate } from "./pageFiles";
import { useView } from "./useView";

export const CLOSE_WINDOW = "quarvel-close-window";

/** For the page's own "Close window", which web views leave without an answer. */
export const windowScript = `window.close = function () { window.ReactNativeWebView.postMessage("${CLOSE_WINDOW}"); };`;

/**
 * The window that a page has opened, such as its terms. It lies over the page, which keeps all that was typed there. When
 * another screen comes in front it goes.
 */
export function usePageWindow(isFocused: boolean) {
  const [opened, setOpened] = useState({ address: "", tries: 0 });
  const view = useView(reportFailure);

  function open(address: string) {
    if (leadsToService(address)) return webLogger.error("A window opens no service");
    view.forget();
    setOpened(({ tries }) => ({ address: withCertificate(address), tries: tries + 1 }));
  }
  const close = () => {
    view.forget();
    setOpened(({ tries }) => ({ address: "", tries }));
  };
  const closeBehind = useEffectEvent(close);
  useEffect(() => {
    if (!isFocused) closeBehind();
  }, [isFocused]);

  return {
    ...view,
    ...opened,
    isLoading: view.shown.state === "loading",
    open,
    close,
    retry() {
      if (!view.retryHere()) open(opened.address);
    },
    load: open,
    /** The window's page leads on to another one of the site. */
    async setWebViewLink(link: LinkDescriptor) {
      const [, address] = await until(webService.buildUrl({ ...link }, true));
      if (address) open(address);
      else view.failUnbuilt();
    },
  };
}

function reportFailure(url: string, reason: number) {
  webLogger.error(`Window failed (${reason}): ${withoutQuery(url)}`);
}

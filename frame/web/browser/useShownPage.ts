import { isCarrierAddress } from "@quarvel/frame/web/address";
import type { WebViewNavigation } from "@quarvel/platform/web-view";
import { useState } from "react";

const NONE = {
  /** Where the view is, or is being led. */
  url: "",
  canGoBack: false,
  canGoForward: false,
  /** The last page that was there as a whole; empty before the first. */
  loadedUrl: "",
  /** Whose page it is for the customer: a foreign one stays named until a page of the carrier is there. */
  namedUrl: "",
};

/** What a web view has told of its page. */
export function useShownPage() {
  const [shown, setShown] = useState(NONE);
  return {
    shown,
    forgetShown: () => setShown(NONE),
    followNavigation: ({ url, canGoBack, canGoForward }: WebViewNavigation) =>
      setShown((before) => ({
        ...before,
        ...{ url, canGoBack, canGoForward },
        namedUrl: before.namedUrl && isCarrierAddress(url) ? before.namedUrl : url,
      })),
    followLoad({ url, loading }: WebViewNavigation) {
      if (url && !loading) setShown((before) => ({ ...before, loadedUrl: url, namedUrl: url }));
    },
  };
}

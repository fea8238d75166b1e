import { AnalyticsManager, type PageLoad } from "@quarvel/core/analytics";
import { useEffect, useRef } from "react";

/** Reports the page once, as soon as an answer has brought its record. */
export function usePageLoad(pageLoad: PageLoad | undefined) {
  const isSent = useRef(false);
  useEffect(() => {
    if (!pageLoad || isSent.current) return;
    isSent.current = true;
    AnalyticsManager.sendRNPageLoad(pageLoad);
  }, [pageLoad]);
}

import { AnalyticsManager, type Impression } from "@quarvel/core/analytics";
import { useEffect, useState } from "react";

/** Reports each page of a swiper when it is first in view. */
export function useImpressionOnce(page: string | number | undefined, impression: Impression | undefined) {
  const [reported] = useState(() => new Set<typeof page>());
  useEffect(() => {
    if (!impression || reported.has(page)) return;
    reported.add(page);
    AnalyticsManager.sendRNImpression(impression);
  }, [page, impression, reported]);
}

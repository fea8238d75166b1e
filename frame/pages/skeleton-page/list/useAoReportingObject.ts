import { PRODUCTS } from "@quarvel/core/analytics";
import { smartMerge } from "@quarvel/core/utils/pure";
import { useMemo } from "react";

const FEED_IMPRESSION = {
  impr_events: { [PRODUCTS]: ";impression;;;event353=1;eVar243=~~~~~Tamrel~true~InitialFeedLazyLoading~~" },
};

/** Adds to what a page reports that its cards load as the customer scrolls. */
export const useAoReportingObject = <Report extends object>(report: Report | undefined) =>
  useMemo(() => report && smartMerge(report, FEED_IMPRESSION), [report]);

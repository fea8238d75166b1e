import { lastRefusal, lastReturn, useAfterReturn } from "@quarvel/core/store";
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { useEffect, useState } from "react";

interface Query {
  isUninitialized: boolean;
  isFetching: boolean;
  startedTimeStamp?: number;
  refetch(): unknown;
}

/**
 * Asks a query again after a return: at once where the customer looks, elsewhere when they come there. Pages stay open
 * for days, and would show what they have asked first. What they show stays until the answer is there. Some pages don't
 * want that: they ask again only when the back end has refused what they offer.
 */
export function useFreshInFront(query: Query, isWanted = true): void {
  const lastNews = isWanted ? lastReturn : lastRefusal;
  const [newsAt, setNewsAt] = useState(lastNews);
  useAfterReturn(() => setNewsAt(lastNews()));
  // Cards and pages share answers: another one may have asked since.
  const isOld = !query.isUninitialized && (query.startedTimeStamp ?? newsAt) < newsAt;
  // While a request is under way a second one is refused. Nor does a clock that was put back make every answer old.
  const canAsk = !query.isFetching && newsAt <= Date.now();
  const isDue = useReadAtFocus((navigation) => isOld && canAsk && (navigation?.isFocused() ?? true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each return
  useEffect(() => {
    if (isDue) query.refetch();
  }, [isDue]);
}

import { lastReturn, useAfterReturn } from "@quarvel/core/store";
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
 * for days, and would show what they have asked first. What they show stays until the answer is there.
 */
export function useFreshInFront(query: Query, isWanted = true): void {
  const [returnedAt, setReturnedAt] = useState(lastReturn);
  useAfterReturn(() => setReturnedAt(lastReturn()));
  // Cards and pages share answers: another one may have asked since.
  const isOld = isWanted && !query.isUninitialized && (query.startedTimeStamp ?? returnedAt) < returnedAt;
  // While a request is under way a second one is refused. Nor does a clock that was put back make every answer old.
  const canAsk = !query.isFetching && returnedAt <= Date.now();
  const isDue = useReadAtFocus((navigation) => isOld && canAsk && (navigation?.isFocused() ?? true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each return
  useEffect(() => {
    if (isDue) query.refetch();
  }, [isDue]);
}

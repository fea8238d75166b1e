import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback } from "react";
import { removeItemFromList } from "./changeTopic";
import { useLazyGetBlockedIntentsListQuery } from "./state";

/** The rejected topics as a sheet shows them. */
export function useRejectedCalls() {
  const [getTopics, { data, isFetching }] = useLazyGetBlockedIntentsListQuery();

  const load = useCallback(() => until(getTopics().unwrap()), [getTopics]);

  /** Reads the list again in any case: after a lost answer it alone knows whether the topic has left. */
  const remove = useCallback(
    async (...change: Parameters<typeof removeItemFromList>): Promise<ServiceResult<unknown, unknown>> => {
      const outcome = await removeItemFromList(...change);
      const [, list] = await load();
      const hasLeft = list?.rejectedIntents.includes(change[0]) === false;
      return hasLeft ? [undefined, list] : outcome;
    },
    [load],
  );

  return { topics: data, isFetching, load, remove };
}

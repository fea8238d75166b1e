import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { useCallback } from "react";
import { removeItemFromList } from "./changeTopic";
import { useLazyGetBlockedIntentsListQuery } from "./state";

/** The rejected topics as a sheet shows them. */
export function useRejectedCalls() {
  const [getTopics, { data, isFetching }] = useLazyGetBlockedIntentsListQuery();

  const load = useCallback(() => until(getTopics().unwrap()), [getTopics]);

  /** The list is read again in any case: topics may have changed elsewhere. */
  const remove = useCallback(
    async (...change: Parameters<typeof removeItemFromList>): Promise<ServiceResult<unknown, unknown>> => {
      const outcome = await removeItemFromList(...change);
      await load();
      return outcome;
    },
    [load],
  );

  return { topics: data, isFetching, load, remove };
}

import { useAppSelector } from "@quarvel/core/store";
import {
  abortThreadHistoryAPICall,
  fetchThreadsHistory,
  getThreadsHistoryDefaultPageSize,
  resetThreadsHistory,
  selectConversationId,
  selectThreadsHistoryHasError,
  selectThreadsHistoryIsLoading,
  selectThreadsHistoryItems,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { loginModule } from "@quarvel/frame/login/module";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useId, useState } from "react";

/** Doorway, overlay and the list of all chats share one history. It is that of whoever asked last. */
let lastAsker: string | undefined;

/** The signed-in customer's earlier chats, fetched whenever their screen comes to the front. */
export function useConversationHistory(isAll = false) {
  const items = useAppSelector(selectThreadsHistoryItems);
  const isLoading = useAppSelector(selectThreadsHistoryIsLoading);
  const hasError = useAppSelector(selectThreadsHistoryHasError);
  const openId = useAppSelector(selectConversationId);
  const [hasAsked, setHasAsked] = useState(false);
  const asker = useId();

  const handleRetry = useCallback(() => {
    lastAsker = asker;
    setHasAsked(true);
    void fetchThreadsHistory({ userId: loginModule.getCredentials().userId ?? "", isAll });
  }, [asker, isAll]);

  useFocusEffect(handleRetry);
  useEffect(
    () => () => {
      if (lastAsker !== asker) return;
      abortThreadHistoryAPICall();
      vozidiDispatch(resetThreadsHistory());
    },
    [asker],
  );

  // The chat that is open is not among the earlier ones.
  const pageSize = getThreadsHistoryDefaultPageSize();
  const historyItems = isAll ? items : items.filter(({ asyncId }) => asyncId !== openId).slice(0, pageSize);
  const view = viewOf(isLoading || !hasAsked, hasError, historyItems.length);
  return { historyItems, view, mayHaveMore: !isAll && items.length >= pageSize, handleRetry };
}

function viewOf(isLoading: boolean, hasError: boolean, count: number) {
  if (hasError) return "failed";
  if (count > 0) return "content";
  return isLoading ? "loading" : "empty";
}
